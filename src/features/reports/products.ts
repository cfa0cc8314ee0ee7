/** Which report is being bought. */
export type ScreenVariant = 'veltoraCreditScore' | 'riskReport' | 'qrReport' | 'checkReport';

export const DEFAULT_VARIANT = 'veltoraCreditScore';

/** The server's product numbers. Payment calls take them as text, the same-day check as a number. */
export const PRODUCT_TYPE = {
  veltoraCreditScore: '9',
  riskReport: '3',
  qrReport: '20',
  checkReport: '7',
  checkReportForOther: '8',
  purchaseForOtherQrReport: '21',
  purchaseForOtherRiskRaporu: '4',
  purchaseForOtherVeltoraKrediNotu: '11',
} as const;

const PRODUCT_TYPE_MAP: Record<ScreenVariant, { default: string; thirdParty: string }> = {
  veltoraCreditScore: {
    default: PRODUCT_TYPE.veltoraCreditScore,
    thirdParty: PRODUCT_TYPE.purchaseForOtherVeltoraKrediNotu,
  },
  riskReport: { default: PRODUCT_TYPE.riskReport, thirdParty: PRODUCT_TYPE.purchaseForOtherRiskRaporu },
  qrReport: { default: PRODUCT_TYPE.qrReport, thirdParty: PRODUCT_TYPE.purchaseForOtherQrReport },
  checkReport: { default: PRODUCT_TYPE.checkReport, thirdParty: PRODUCT_TYPE.checkReportForOther },
};

/** What a summary calls the report, and the package code under which it is sold when a payment option names none. */
export const REPORT_PRODUCTS: Record<ScreenVariant, { name: string; packageCode: string }> = {
  veltoraCreditScore: { name: 'Veltora Kredi Notu', packageCode: 'SAHSI_SOLO_SKOR' },
  riskReport: { name: 'Risk Raporu', packageCode: 'SAHSI_SOLO_RISK_SKOR' },
  qrReport: { name: 'Karekodlu Çek Raporu', packageCode: 'SAHSI_SOLO_ENDEKS_QR' },
  checkReport: { name: 'Çek Raporu', packageCode: 'SAHSI_SOLO_CEK_ENDEKS' },
};

const ANALYTICS_LABELS: typeof PRODUCT_TYPE_MAP = {
  veltoraCreditScore: { default: 'Veltora Kredi Notu', thirdParty: 'Diğer Kişi Veltora Kredi Notu' },
  riskReport: { default: 'Şahsi Risk Raporu', thirdParty: 'Diğer Kişi Risk Raporu' },
  qrReport: { default: 'Karekodlu Çek Raporu', thirdParty: 'Diğer Kişi Karekodlu Çek Raporu' },
  checkReport: { default: 'Çek Raporu', thirdParty: 'Diğer Kişi Çek Raporu' },
};

export const productIdOf = (variant: ScreenVariant, isThirdPartyPurchase = false) =>
  PRODUCT_TYPE_MAP[variant][isThirdPartyPurchase ? 'thirdParty' : 'default'];

/** The same as a number, as packages and the same-day check have it. */
export const productNumberOf = (variant: ScreenVariant, isThirdPartyPurchase = false) =>
  Number(productIdOf(variant, isThirdPartyPurchase));

/** How analytics events name the product. */
export const productLabelOf = (variant: ScreenVariant, isThirdPartyPurchase = false) =>
  ANALYTICS_LABELS[variant][isThirdPartyPurchase ? 'thirdParty' : 'default'];
