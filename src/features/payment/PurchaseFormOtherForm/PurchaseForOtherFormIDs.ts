/*
 * Builds the element identifiers of the party form. Each ends in the variant, because the risk
 * report and the credit score share one screen part and would otherwise get equal identifiers.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import type { ScreenVariant } from '@/features/reports/products';

import { OTHER_PARTY_TEXTS } from './otherPartyTexts';

export function PurchaseForOtherFormIDs(variant: ScreenVariant) {
  const { screen } = OTHER_PARTY_TEXTS[variant];
  return {
    tabContainer: ElementIDs.container(screen, `tab_tabContainer_${variant}`),
    descriptionText: ElementIDs.text(screen, `description_descriptionText_${variant}`),
    continueButton: ElementIDs.button(screen, `continue_continueButton_${variant}`),
  };
}
