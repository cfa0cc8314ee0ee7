import { useResponsive } from '@/components/theme/useResponsive';
import { CampaignCardsSection } from '@/features/campaigns/CampaignCardsSection/CampaignCardsSection';
import { FinancialCompassSlider } from '@/features/financialCompass/parts/FinancialCompassSlider/FinancialCompassSlider';
import { useFinancialCompassSlider } from '@/features/financialCompass/parts/FinancialCompassSlider/useFinancialCompassSlider';
import { DashboardPackages } from '@/features/packages/DashboardPackages/DashboardPackages';
import { NonLoginDashboardPackages } from '@/features/packages/NonLoginDashboardPackages/NonLoginDashboardPackages';
import { Packages } from '@/features/packages/Packages/Packages';
import { UnreadPackages } from '@/features/packages/parts/UnreadPackages';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppSelector } from '@/store/hooks';

import { FINANCIAL_COMPASS_CARD } from '../constants/financialCompassCard';
import { SECTION_GAP } from '../DashboardFrame/dashboardFrameStyle';
import { AfterFirstLoad } from '../parts/AfterFirstLoad';
import { CashCheckSummaryCard } from '../parts/CashCheckSummaryCard/CashCheckSummaryCard';
import { FinancialCompassCard } from '../parts/FinancialCompassCard/FinancialCompassCard';
import { LastTransactionSection } from '../parts/LastTransactionSection/LastTransactionSection';
import type { DashboardController } from '../useDashboard';
import { LastFailedLogin } from './LastFailedLogin';
import { SectionsPlaceholder } from './SectionsPlaceholder';

interface MemberSectionsProps {
  dashboard: DashboardController;
  isCommercial: boolean;
}

/** What the sheet holds for a member, from its top. */
export function MemberSections({ dashboard, isCommercial }: MemberSectionsProps) {
  const { limits, packages, chequeSummary, movements } = dashboard;
  const { spacing } = useResponsive();
  const ownsPackages = useAppSelector(state => state.ownedPackages.isPackagesExist);
  const { FINANCIAL_COMPASS_SLIDER, isFinancialCompassPresent } = useFinancialCompassSlider({
    commercialLimitProp: limits.lastValue,
    screenVariant: ScreenNames.Dashboard,
    showCommercialLimit: !isCommercial && Boolean(limits.lastValue?.limit),
  });

  const unreadPackages = packages.kind === 'failed' ? <UnreadPackages read={packages} /> : undefined;
  const slider = (
    <FinancialCompassSlider
      {...FINANCIAL_COMPASS_SLIDER}
      screenVariant={ScreenNames.Dashboard}
      isCommercialDashboard={isCommercial}
      hideInfoIcon
    />
  );

  return (
    <AfterFirstLoad placeholder={<SectionsPlaceholder />} style={{ gap: spacing(SECTION_GAP) }}>
      {isCommercial ? (
        <>
          {limits.kind !== 'denied' && limits.lastValue?.cash.limit ? slider : null}
          <CashCheckSummaryCard read={chequeSummary} />
          {unreadPackages ?? <DashboardPackages hasCommercialPackageEmpty={dashboard.hasCommercialPackageEmpty} />}
        </>
      ) : (
        <>
          {isFinancialCompassPresent ? slider : <FinancialCompassCard {...FINANCIAL_COMPASS_CARD} />}
          {ownsPackages ? <Packages isVisiblePackagesFooter={false} /> : (unreadPackages ?? <NonLoginDashboardPackages />)}
          <LastTransactionSection read={movements} />
        </>
      )}
      <CampaignCardsSection />
      <LastFailedLogin />
    </AfterFirstLoad>
  );
}
