export enum QRReportPurchaseStep {
  CHECK_INFO = 1,
  PAYMENT_OPTION,
  SUMMARY,
}

export enum CheckReportPurchaseStep {
  PAYMENT_OPTION = 1,
  SUMMARY,
}

export enum CheckReportPurchaseForOtherStep {
  CHECK_MEMBER = 1,
  PAYMENT_OPTION,
  SUMMARY,
}

/** In the order in which they are walked. */
export type StepTable<Step> = readonly [StepEntry<Step>, ...StepEntry<Step>[]];
type StepEntry<Step> = { key: Step; subTitle: string };

const CHOOSE_PAYMENT = 'Lütfen ödeme yöntemi seçiniz';
const CONFIRM = 'Lütfen bilgilerini kontrol ederek işleminizi onaylayın';

export const KKCK_PURCHASE_STEPS: StepTable<QRReportPurchaseStep> = [
  {
    key: QRReportPurchaseStep.CHECK_INFO,
    subTitle: 'Lütfen Karekodlu Çek Raporunu almak istediğiniz çek bilgilerini kontrol edin',
  },
  { key: QRReportPurchaseStep.PAYMENT_OPTION, subTitle: CHOOSE_PAYMENT },
  { key: QRReportPurchaseStep.SUMMARY, subTitle: CONFIRM },
];

export const CHECK_REPORT_PURCHASE_STEPS: StepTable<CheckReportPurchaseStep> = [
  { key: CheckReportPurchaseStep.PAYMENT_OPTION, subTitle: CHOOSE_PAYMENT },
  { key: CheckReportPurchaseStep.SUMMARY, subTitle: CONFIRM },
];

export const CHECK_REPORT_PURCHASE_FOR_OTHER_STEPS: StepTable<CheckReportPurchaseForOtherStep> = [
  { key: CheckReportPurchaseForOtherStep.CHECK_MEMBER, subTitle: '' },
  { key: CheckReportPurchaseForOtherStep.PAYMENT_OPTION, subTitle: CHOOSE_PAYMENT },
  { key: CheckReportPurchaseForOtherStep.SUMMARY, subTitle: CONFIRM },
];
