/*
 * Keeps, for three reports, what the purchase flow has to know: the number for the same-day check,
 * the warning's text and the navigation behind each answer. `useNewReport` reads a row and calls
 * its functions once a sheet has closed. No row sets `buyAgain`, so buying after the warning takes
 * the same road as `buyForSelf` unless a page adds its own.
 */
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

import { productNumberOf, type ScreenVariant } from '../products';
import { sameDayWarning } from './SameDayReportModal';

/** What is asked before a report is bought, and where each answer leads. */
export interface NewReportWay {
  /**
   * Chooses the analytics label of the two choices; it doesn't steer the navigation, which each
   * function below spells out for itself.
   */
  variant: ScreenVariant;
  /** For the same-day check. */
  productId: number | undefined;
  sameDayText: string;
  buyForSelf: () => void;
  /** After the warning; `buyForSelf` unless told. */
  buyAgain?: () => void;
  buyForOther: () => void;
  showLastReport: () => void;
}

const { CreditScorePaymentMethod, PastReports, PurchaseForSomeoneElse } = ScreenNames;

/** A page that differs in one point spreads its report's row: `{ ...NEW_REPORT_WAYS.creditScore, productId }`. */
export const NEW_REPORT_WAYS = {
  creditScore: {
    variant: 'veltoraCreditScore',
    productId: productNumberOf('veltoraCreditScore'),
    sameDayText: sameDayWarning('Veltora Kredi Notu'),
    buyForSelf: () =>
      navigate(CreditScorePaymentMethod, { screenVariant: 'veltoraCreditScore', routeAuthKey: 'kendim' }),
    buyForOther: () => navigate(PurchaseForSomeoneElse, { screenVariant: 'veltoraCreditScore', routeAuthKey: 'diger' }),
    // `urunTipi` is the report's tab among the past reports, not its product number: the credit
    // score is tab 3 but product 9, while product 3 is the risk report.
    showLastReport: () => navigate(PastReports, { urunTipi: 3 }),
  },
  riskReport: {
    variant: 'riskReport',
    productId: productNumberOf('riskReport'),
    sameDayText: sameDayWarning('Veltora Risk Raporu'),
    buyForSelf: () => navigate(CreditScorePaymentMethod, { screenVariant: 'riskReport', routeAuthKey: 'self-risk' }),
    buyForOther: () => navigate(PurchaseForSomeoneElse, { screenVariant: 'riskReport' }),
    showLastReport: () => navigate(PastReports, { urunTipi: 1 }),
  },
  checkReport: {
    variant: 'checkReport',
    productId: productNumberOf('checkReport'),
    sameDayText:
      'Almak istediğiniz rapordaki finansal veriler, bugün içinde oluşturulan Çek Raporu ile aynıdır. Yine de devam etmek istiyor musunuz?',
    // Goes to a page of its own, so no `screenVariant` is passed.
    buyForSelf: () => navigate(ScreenNames.CheckReportPurchase),
    buyForOther: () => navigate(ScreenNames.CheckReportPurchaseForOther),
    showLastReport: () => navigate(PastReports, { urunTipi: 2 }),
  },
} satisfies Record<string, NewReportWay>;
