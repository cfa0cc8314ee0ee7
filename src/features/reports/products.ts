/** Which report is being bought. */
export type ScreenVariant = 'veltoraCreditScore' | 'riskReport' | 'qrReport' | 'checkReport';

export const DEFAULT_VARIANT = 'veltoraCreditScore';

/** The server's product numbers. Payment calls take them as text, the same-day check as a number. */
const PRODUCT_TYPE = {
  veltoraCreditScore: '9',
  riskReport: '3',
  qrReport: '20',
  checkReport: '7',
  checkReportForOther: '8',
  purchaseForOtherQrReport: '21',
  purchaseForOtherRiskRaporu: '4',
  purchaseForOtherVeltoraKrediNotu: '11',
} as const;

/** `default` is about the member, `thirdParty` about somebody else. */
type BySubject = Record<'default' | 'thirdParty', string>;

interface ReportProduct extends BySubject {
  /** What a summary calls the report. */
  name: string;
  /** Under which it is sold when a payment option names none. */
  packageCode: string;
  /** The product type of its tab among the past reports. */
  urunTipi: number;
  analyticsLabel: BySubject;
}

export const PRODUCT_TYPE_MAP: Record<ScreenVariant, ReportProduct> = {
  veltoraCreditScore: {
    default: PRODUCT_TYPE.veltoraCreditScore,
    thirdParty: PRODUCT_TYPE.purchaseForOtherVeltoraKrediNotu,
    name: 'Veltora Kredi Notu',
    packageCode: 'SAHSI_SOLO_SKOR',
    urunTipi: 3,
    analyticsLabel: { default: 'Veltora Kredi Notu', thirdParty: 'Diğer Kişi Veltora Kredi Notu' },
  },
  riskReport: {
    default: PRODUCT_TYPE.riskReport,
    thirdParty: PRODUCT_TYPE.purchaseForOtherRiskRaporu,
    name: 'Risk Raporu',
    packageCode: 'SAHSI_SOLO_RISK_SKOR',
    urunTipi: 1,
    analyticsLabel: { default: 'Şahsi Risk Raporu', thirdParty: 'Diğer Kişi Risk Raporu' },
  },
  qrReport: {
    default: PRODUCT_TYPE.qrReport,
    thirdParty: PRODUCT_TYPE.purchaseForOtherQrReport,
    name: 'Karekodlu Çek Raporu',
    packageCode: 'SAHSI_SOLO_ENDEKS_QR',
    urunTipi: 4,
    analyticsLabel: { default: 'Karekodlu Çek Raporu', thirdParty: 'Diğer Kişi Karekodlu Çek Raporu' },
  },
  checkReport: {
    default: PRODUCT_TYPE.checkReport,
    thirdParty: PRODUCT_TYPE.checkReportForOther,
    name: 'Çek Raporu',
    packageCode: 'SAHSI_SOLO_CEK_ENDEKS',
    urunTipi: 2,
    analyticsLabel: { default: 'Çek Raporu', thirdParty: 'Diğer Kişi Çek Raporu' },
  },
};

export const productIdOf = (variant: ScreenVariant, isThirdPartyPurchase = false) =>
  PRODUCT_TYPE_MAP[variant][isThirdPartyPurchase ? 'thirdParty' : 'default'];

/** The same as a number, as packages and the same-day check have it. */
export const productNumberOf = (variant: ScreenVariant, isThirdPartyPurchase = false) =>
  Number(productIdOf(variant, isThirdPartyPurchase));

/** How analytics events name the product. */
export const productLabelOf = (variant: ScreenVariant, isThirdPartyPurchase = false) =>
  PRODUCT_TYPE_MAP[variant].analyticsLabel[isThirdPartyPurchase ? 'thirdParty' : 'default'];
