import { RESTRICTED_COMMERCIAL_ROLE_IDS } from '@/navigation/roles';
import type { Destination } from '@/navigation/routeParams';
import { LoginType } from '@/store/authSection';
import type { RootState } from '@/store/sections';

export const CREDIT_SCORE_SOLUTION = 'veltoracreditnote';

interface Visitor {
  auth: Pick<RootState['auth'], 'isAuthenticated' | 'memberType' | 'roleId'>;
  operation: RootState['operation'];
}

const isRestricted = ({ auth }: Visitor) => RESTRICTED_COMMERCIAL_ROLE_IDS.some(roleId => roleId === auth.roleId);

function reportOrPage(
  report: { referansNo: string } | undefined | false,
  detail: 'CreditScoreDetail' | 'CommercialRiskReportDetail' | 'QRCodeCheckReportDetail' | 'CheckReportDetail',
  productPage: Destination,
): Destination {
  return report && report.referansNo
    ? { name: detail, params: { referenceNo: report.referansNo, back: true } }
    : productPage;
}

/** The first whose word occurs in a card's key holds, so "qrcodecheckreport" must stand before "checkreport". */
const SOLUTIONS: [word: string, targetFor: (visitor: Visitor) => Destination][] = [
  [
    CREDIT_SCORE_SOLUTION,
    ({ operation }) => reportOrPage(operation.veltoraCreditNote, 'CreditScoreDetail', { name: 'CreditScoreTutorial' }),
  ],
  [
    'commercialriskreport',
    visitor => {
      // A person's latest risk report is not a commercial one.
      const mayOpen = visitor.auth.memberType !== LoginType.Individual && !isRestricted(visitor);
      return reportOrPage(mayOpen && visitor.operation.riskReport, 'CommercialRiskReportDetail', {
        name: 'CommercialRiskReportTutorial',
      });
    },
  ],
  [
    'qrcodecheckreport',
    ({ operation }) =>
      reportOrPage(operation.qrCodeCheckReport, 'QRCodeCheckReportDetail', { name: 'QRCodeCheckReportTutorial' }),
  ],
  [
    'checkreport',
    visitor =>
      reportOrPage(!isRestricted(visitor) && visitor.operation.checkReport, 'CheckReportDetail', {
        name: 'CheckReportTutorial',
      }),
  ],
  [
    'checkregistrationsystem',
    ({ auth }) => ({ name: auth.isAuthenticated ? 'CheckRegistrationSystem' : 'CheckRegistrationNonLoginSteps' }),
  ],
];

/** Where the card with this content key leads; nowhere for a product that this version does not know. */
export const solutionTargetOf = (key: string, visitor: Visitor) =>
  SOLUTIONS.find(([word]) => key.includes(word))?.[1](visitor);
