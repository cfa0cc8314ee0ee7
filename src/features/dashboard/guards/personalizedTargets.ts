import { comingSoonPageContent } from '@/features/auth/comingSoonPageContent';
import { navigate } from '@/navigation/navigationService';
import { RESTRICTED_COMMERCIAL_ROLE_IDS } from '@/navigation/roles';
import { isScreenName, ScreenNames } from '@/navigation/screenNames';
import { LoginType } from '@/store/authSection';
import type { RootState } from '@/store/sections';

import type { DashboardComponentsResponse } from '../dashboardTypes';

type Member = Pick<RootState['auth'], 'memberType' | 'roleId'>;

export const firstTargetOf = (components?: DashboardComponentsResponse) =>
  components?.birinciSayfaAdi || ScreenNames.RiskReportTutorial;

/** The server names the risk report's product page alike for both kinds of member. */
function openNamedPage(name: string, { memberType }: Member) {
  const isCommercialPage = name === ScreenNames.RiskReportTutorial && memberType !== LoginType.Individual;
  if (isCommercialPage) navigate(ScreenNames.CommercialRiskReportTutorial);
  else if (isScreenName(name)) navigate(name);
}

/** Opens the first page that the server has chosen for the member, which is usually their latest report. */
export function openFirstTarget(components: DashboardComponentsResponse | undefined, member: Member) {
  const target = firstTargetOf(components);
  const { referansNo: referenceNo, sahsiRapor } = components?.talepDetay ?? {};
  if (target === ScreenNames.CreditScoreDetail) return navigate(target, { referenceNo, back: true });
  if (target !== ScreenNames.RiskReportDetail) return openNamedPage(target, member);

  const isRestricted = sahsiRapor && RESTRICTED_COMMERCIAL_ROLE_IDS.some(roleId => roleId === member.roleId);
  if (isRestricted) return navigate(ScreenNames.CommercialRiskReportTutorial, { referenceNo });
  navigate(member.memberType === LoginType.Individual ? target : ScreenNames.CommercialRiskReportDetail, {
    referenceNo,
  });
}

/** Without a second page, its button announces what is coming under `title`. */
export function openSecondTarget(components: DashboardComponentsResponse | undefined, member: Member, title: string) {
  const target = components?.ikinciSayfaAdi;
  if (!target) return navigate(ScreenNames.GenericSuccess, comingSoonPageContent(title));
  if (target === ScreenNames.CreditScoreDetail) return navigate(target, { back: true });
  openNamedPage(target, member);
}
