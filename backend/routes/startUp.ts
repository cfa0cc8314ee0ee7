/*
 * Supplies the dashboard's first display from the member's own fields and newest report. Approving
 * the agreement clears agreementDue, which the user info route reads, so the sheet is no longer
 * reported as due.
 */
import type { AgreementRequest, AgreementResponse, UserInfoResponse } from '@/features/auth/authTypes';
import type { DashboardComponentsResponse } from '@/features/dashboard/dashboardTypes';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted } from '../envelope';
import { AGREEMENTS } from '../world/agreements';
import { CREDIT_SCORE, newestReport } from '../world/reports';

const { Auth, Dashboard } = Endpoints;

/** What the dashboard asks at its first display: which sheets are due, and where its buttons lead. */
export function startUpRoutes(api: Api) {
  api.member<object, UserInfoResponse>(Auth.UserInfo, ({ member }) => ({
    ...accepted,
    showAgreement: member.agreementDue ?? false,
  }));

  // The text is built without a package code. A type that AGREEMENTS lacks gives undefined
  // content, not an error.
  api.member<AgreementRequest, AgreementResponse>(Auth.UserAgreement, ({ body }) => ({
    ...accepted,
    agreementContent: AGREEMENTS[body.agreementType]?.(),
  }));

  api.member(Auth.ApproveUserAgreement, ({ member }) => {
    member.agreementDue = false;
    // Appending keeps the list oldest first, as its declaration demands.
    member.membershipApprovals.push(new Date());
    return accepted;
  });

  api.member<object, DashboardComponentsResponse>(Dashboard.DashboardComponents, ({ member }) => {
    const report = newestReport(member);
    // Without a report this falls to 'RiskReportDetail', but the answer then names the tutorial
    // and leaves talepDetay undefined.
    const reportScreen = report?.productId === CREDIT_SCORE ? 'CreditScoreDetail' : 'RiskReportDetail';
    return {
      ...accepted,
      birinciSayfaAdi: report ? reportScreen : 'RiskReportTutorial',
      birinciButonId: 'homepage.viewcreditscore.button',
      ikinciSayfaAdi: '',
      ikinciButonId: '',
      talepDetay: report && { referansNo: report.referenceNo, sahsiRapor: !member.company },
      ucretsizDashboardBaslangicGoster: member.trialNotice === 'start',
      ucretsizDashboardBitisGoster: member.trialNotice === 'end',
    };
  });
}
