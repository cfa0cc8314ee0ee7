import { FINANCIAL_FIT_TAB } from '@/features/financialFit/openPastFitReports';
import type { HistoryRow } from '@/features/reports/history/historyQuery';
import type { Destination } from '@/navigation/routeParams';

export const FINANCIAL_FIT = String(FINANCIAL_FIT_TAB);

export interface ProductTab {
  /** The product type, as the server knows it. */
  key: string;
  title: string;
  testKey: string;
  buttonTitle: string;
  productPage: (isCommercial: boolean) => Destination;
  reportOf: (row: HistoryRow) => Destination;
}

const NEW_REPORT = 'Yeni Rapor Al';
const back = true;
/** The page guard tells a past report from a new one by it. */
const routeAuthKey = 'gecmis';

export const PRODUCT_TABS: [ProductTab, ...ProductTab[]] = [
  {
    key: '3',
    title: 'Veltora Kredi Notu',
    testKey: 'vks',
    buttonTitle: 'Kredi Notu Sorgula',
    productPage: () => ({ name: 'CreditScoreTutorial', params: { screenVariant: 'veltoraCreditScore' } }),
    reportOf: ({ referenceNo }) => ({ name: 'CreditScoreDetail', params: { referenceNo, routeAuthKey, back } }),
  },
  {
    key: '1',
    title: 'Risk Raporu',
    testKey: 'risk',
    buttonTitle: NEW_REPORT,
    productPage: isCommercial => ({ name: isCommercial ? 'CommercialRiskReportTutorial' : 'RiskReportTutorial' }),
    reportOf: ({ referenceNo, isCommercial }) => ({
      name: isCommercial ? 'CommercialRiskReportDetail' : 'RiskReportDetail',
      params: { referenceNo, routeAuthKey, back },
    }),
  },
  {
    key: '2',
    title: 'Çek Raporu',
    testKey: 'cek',
    buttonTitle: NEW_REPORT,
    productPage: () => ({ name: 'CheckReportTutorial', params: { screenVariant: 'checkReportTutorial' } }),
    reportOf: ({ referenceNo }) => ({ name: 'CheckReportDetail', params: { referenceNo, routeAuthKey, back } }),
  },
  {
    key: '4',
    title: 'Karekodlu Çek Raporu',
    testKey: 'karekod',
    buttonTitle: NEW_REPORT,
    productPage: () => ({ name: 'QRCodeCheckReportTutorial', params: { screenVariant: 'qRCodeCheckReportTutorial' } }),
    reportOf: ({ referenceNo }) => ({ name: 'QRCodeCheckReportDetail', params: { referenceNo, back } }),
  },
  {
    key: FINANCIAL_FIT,
    title: 'Revurazo Rud',
    testKey: 'financal',
    buttonTitle: NEW_REPORT,
    productPage: () => ({ name: 'FinancialFitTutorial' }),
    reportOf: ({ referenceNo, requestId }) => ({
      name: 'FinancialFitPdfScreen',
      params: { referenceNo, talepId: requestId },
    }),
  },
];
