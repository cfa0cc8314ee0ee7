import { productIdOf } from '@/features/reports/products';

import { PaymentOptionCode } from '../paymentCodes';
import type { ReportOrder } from '../paymentRoutes';
import type { PaymentSelection } from '../paymentTypes';

type Subject = Pick<ReportOrder, 'screenVariant' | 'purchaseForOther' | 'kkckCheckInfo'>;

/** The price is asked for, and the sale made, with this one product. A cheque brings its own. */
export const orderedProductId = ({ screenVariant, purchaseForOther, kkckCheckInfo }: Subject) =>
  kkckCheckInfo?.productId ?? productIdOf(screenVariant, purchaseForOther?.isThirdPartyPurchase);

/** A package counts only where the member has chosen to pay from it. */
export const payingPackage = ({ selectedPaymentMethod, selectedPackageForPayment }: PaymentSelection) =>
  selectedPaymentMethod.paymentOption === PaymentOptionCode.PACKAGE ? selectedPackageForPayment : undefined;
