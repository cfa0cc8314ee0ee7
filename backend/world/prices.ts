import { PRODUCT_TYPE } from '@/features/reports/products';

export interface SingleReport {
  name: string;
  packageCode: string;
  /** In lira. */
  price: number;
}

/** The reports that are sold one by one, by product id. */
export const SINGLE_REPORTS: Partial<Record<string, SingleReport>> = {
  [PRODUCT_TYPE.veltoraCreditScore]: { name: 'Veltora Kredi Notu', packageCode: 'SAHSI_SOLO_SKOR', price: 69.9 },
  [PRODUCT_TYPE.riskReport]: { name: 'Risk Raporu', packageCode: 'SAHSI_SOLO_RISK_SKOR', price: 124.9 },
};
