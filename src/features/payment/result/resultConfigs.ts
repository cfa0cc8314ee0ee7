import { PRODUCT_TYPE_MAP, type ScreenVariant } from '@/features/reports/products';
import { reset, resetStackWithTab, resetTo } from '@/navigation/navigationService';
import type { Destination, ParamsFor } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { clearError } from '@/store/errorSection';
import type { AppStore } from '@/store/store';

export interface ResultAction {
  label: string;
  run: (store: AppStore) => void;
}

/** What the result page says and offers. */
export interface PaymentResultConfig {
  /** The stem of the page's element identifiers. */
  testId: string;
  message: string;
  mainButton: ResultAction;
  secondaryButton?: ResultAction;
}

type PersonalReport = 'riskReport' | 'veltoraCreditScore';
type ChequeReportParams = ParamsFor<'CheckReportDetail' | 'QRCodeCheckReportDetail'>;
type Configs = Record<ScreenVariant, PaymentResultConfig>;
/** Nobody buys a QR-coded cheque report for someone else. */
type ThirdPartyConfigs = Omit<Configs, 'qrReport'>;

const openOverOperations = (route: Destination) => resetStackWithTab(ScreenNames.Operations, [route]);
const storedReport = (store: AppStore) => store.getState().creditScoreReport.report;

export const TO_OPERATIONS: ResultAction = { label: 'İşlemler', run: () => resetStackWithTab(ScreenNames.Operations) };
export const TO_DASHBOARD: ResultAction = { label: 'Ana Sayfa', run: () => resetStackWithTab(ScreenNames.Dashboard) };

/** Past reports are shown by product: under another one's tab, the report would seem not to have been bought. */
export const pastReportsOf = (variant: ScreenVariant): Destination => ({
  name: ScreenNames.PastReports,
  params: { urunTipi: PRODUCT_TYPE_MAP[variant].urunTipi },
});

/** A company's report has one page, whichever product was bought. */
function handleRiskReportView(store: AppStore, variant: PersonalReport) {
  const { individual, masked, referenceNo } = storedReport(store) ?? {};
  if (!referenceNo) return openOverOperations(pastReportsOf(variant));
  const personalPage = variant === 'riskReport' ? ScreenNames.RiskReportDetail : ScreenNames.CreditScoreDetail;
  // A role that is denied its own report may still read the one that it has bought about somebody else.
  const forOther = masked && ({ routeAuthKey: 'diger' } as const);
  openOverOperations(
    individual
      ? { name: personalPage, params: { referenceNo, ...forOther } }
      : {
          name: ScreenNames.CommercialRiskReportDetail,
          params: { referenceNo, routeAuthKey: masked ? 'diger' : 'kendim' },
        },
  );
}

const viewReport = (label: string, variant: PersonalReport): ResultAction => ({
  label,
  run: store => handleRiskReportView(store, variant),
});

const VIEW_RISK_REPORT = viewReport('Raporu Görüntüle', 'riskReport');

const CHEQUE_REPORT_PAGES = { checkReport: 'CheckReportDetail', qrReport: 'QRCodeCheckReportDetail' } as const;

const viewChequeReport = (variant: 'checkReport' | 'qrReport', params?: ChequeReportParams): ResultAction => ({
  label: 'Raporu Görüntüle',
  run(store) {
    const referenceNo = storedReport(store)?.referenceNo;
    if (referenceNo) reset(CHEQUE_REPORT_PAGES[variant], { referenceNo, ...params });
    else openOverOperations(pastReportsOf(variant));
  },
});

const screenVariantConfigs: Configs = {
  veltoraCreditScore: {
    testId: 'veltora_credit_score',
    message: 'Kredi Notunuz Oluşturuldu',
    mainButton: viewReport('Notunu Görüntüle', 'veltoraCreditScore'),
  },
  riskReport: {
    testId: 'risk_report',
    message: 'Risk Raporunuz Oluşturuldu',
    mainButton: VIEW_RISK_REPORT,
    secondaryButton: { label: 'Paketleri İncele', run: () => openOverOperations({ name: ScreenNames.Packages }) },
  },
  qrReport: {
    testId: 'qr_report',
    message: 'Karekodlu Çek Raporunuz Oluşturuldu',
    mainButton: viewChequeReport('qrReport'),
  },
  checkReport: {
    testId: 'check_report',
    message: 'Çek Raporunuz Oluşturuldu',
    mainButton: viewChequeReport('checkReport', { routeAuthKey: 'kendim' }),
  },
};

const screenVariantThirdPartyConfigs: ThirdPartyConfigs = {
  veltoraCreditScore: {
    testId: 'veltora_credit_score_third_party',
    message: 'Kredi Notu Oluşturuldu',
    mainButton: viewReport('Notu Görüntüle', 'veltoraCreditScore'),
    secondaryButton: TO_OPERATIONS,
  },
  riskReport: {
    testId: 'risk_report_third_party',
    message: 'Risk Raporu Oluşturuldu',
    mainButton: VIEW_RISK_REPORT,
    secondaryButton: TO_OPERATIONS,
  },
  checkReport: {
    testId: 'check_third_report',
    message: 'Çek Raporunuz Oluşturuldu',
    mainButton: viewChequeReport('checkReport', { routeAuthKey: 'diger' }),
  },
};

const failure = (testId: string, firstStep: Destination): PaymentResultConfig => ({
  testId,
  message: 'İşleminiz Başarısız',
  mainButton: {
    label: 'Tekrar Dene',
    run(store) {
      store.dispatch(clearError());
      resetTo(firstStep);
    },
  },
  secondaryButton: TO_OPERATIONS,
});

const screenVariantConfigsError: Configs = {
  veltoraCreditScore: failure('veltora_credit_score', {
    name: ScreenNames.CreditScorePaymentMethod,
    params: { screenVariant: 'veltoraCreditScore' },
  }),
  riskReport: failure('risk_report', {
    name: ScreenNames.CreditScorePaymentMethod,
    params: { screenVariant: 'riskReport' },
  }),
  qrReport: failure('qr_report', {
    name: ScreenNames.QRCodeScanner,
    params: { transactionType: 'QR_REPORT_PURCHASE' },
  }),
  checkReport: failure('check_report', { name: ScreenNames.CheckReportPurchase }),
};

const screenVariantThirdPartyConfigsError: ThirdPartyConfigs = {
  veltoraCreditScore: failure('veltora_credit_score', {
    name: ScreenNames.PurchaseForSomeoneElse,
    params: { screenVariant: 'veltoraCreditScore', routeAuthKey: 'diger' },
  }),
  riskReport: failure('risk_report', {
    name: ScreenNames.PurchaseForSomeoneElse,
    params: { screenVariant: 'riskReport' },
  }),
  checkReport: failure('check_report', { name: ScreenNames.CheckReportPurchaseForOther }),
};

const CONFIGS = {
  success: { own: screenVariantConfigs, thirdParty: screenVariantThirdPartyConfigs },
  error: { own: screenVariantConfigsError, thirdParty: screenVariantThirdPartyConfigsError },
};

export function resultConfigOf(status: keyof typeof CONFIGS, variant: ScreenVariant, isThirdPartyPurchase = false) {
  const { own, thirdParty } = CONFIGS[status];
  return isThirdPartyPurchase && variant !== 'qrReport' ? thirdParty[variant] : own[variant];
}
