import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

import type { ScreenVariant } from '../products';

const SCREEN = ScreenNames.CreditScorePaymentMethod;

export const CreditScorePaymentMethodIDs = {
  descriptionTitle: (variant: ScreenVariant) => ElementIDs.text(SCREEN, `${variant}_descriptionTitle`),
  button: (variant: ScreenVariant) => ElementIDs.button(SCREEN, `${variant}_button`),
};
