import { PRODUCT_TYPE_MAP } from '@/features/reports/products';

const { default: myself, thirdParty } = PRODUCT_TYPE_MAP.veltoraCreditScore;

/** By whom the report is about. Numbers, as packages and the same-day check have them; payment calls send text. */
export const CREDIT_SCORE_PRODUCT = { myself: Number(myself), someoneElse: Number(thirdParty) };
