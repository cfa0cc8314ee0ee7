import { PRODUCT_TYPE_MAP, productNumberOf, type ScreenVariant } from '@/features/reports/products';

export interface SingleReport {
  name: string;
  packageCode: string;
  /** In lira. */
  price: number;
}

/** Of one kind of report, whomever it is about. */
export const productIdsOf = (variant: ScreenVariant) => [productNumberOf(variant), productNumberOf(variant, true)];

/** About oneself, and about somebody else. */
const PRICES: Record<ScreenVariant, [number, number]> = {
  veltoraCreditScore: [69.9, 79.9],
  riskReport: [124.9, 149.9],
  checkReport: [94.9, 109.9],
  qrReport: [54.9, 54.9],
};

/** The reports that are sold one by one, by product id. */
export const SINGLE_REPORTS: Partial<Record<string, SingleReport>> = Object.fromEntries(
  Object.entries(PRICES).flatMap(([variant, [ownPrice, otherPrice]]) => {
    const { name, packageCode, ...ids } = PRODUCT_TYPE_MAP[variant as ScreenVariant];
    const otherCode = packageCode.replace('SAHSI', 'DIGER');
    return [
      [ids.default, { name, packageCode, price: ownPrice }],
      [ids.thirdParty, { name: `${name} (Diğer Kişi)`, packageCode: otherCode, price: otherPrice }],
    ];
  }),
);
