/*
 * Builds element ids that carry the screen's name and the product variant, so a credit score and a
 * risk report get different ids.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import type { ScreenVariant } from '@/features/reports/products';
import { ScreenNames } from '@/navigation/screenNames';

const SCREEN = ScreenNames.CreditScorePaymentMethod;

export const CreditScorePaymentMethodIDs = {
  descriptionTitle: (variant: ScreenVariant) => ElementIDs.text(SCREEN, `${variant}_descriptionTitle`),
  button: (variant: ScreenVariant) => ElementIDs.button(SCREEN, `${variant}_button`),
};
