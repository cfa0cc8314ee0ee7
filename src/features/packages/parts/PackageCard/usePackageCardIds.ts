/*
 * Builds the element ids of one sale card from the screen and the card's title.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';

import { normalizeTitle } from '../../packageTexts';

export type PackageCardIds = ReturnType<typeof usePackageCardIds>;

/** The cards of a list tell their parts apart by their titles. */
export function usePackageCardIds(title?: string) {
  const screen = useScreenPart();
  // Cards without a title all get `package_price`, so two of them on one screen would share their
  // ids.
  const uniqueId = `${title ? normalizeTitle(title) : 'package'}_price`;
  return {
    card: ElementIDs.button(screen, `packageCard_${uniqueId}`),
    // The name comes first: `discount` on an untitled card gives `discountBadge_package_price`.
    badge: (name: string) => ElementIDs.container(screen, `${name}Badge_${uniqueId}`),
    text: (name: string) => ElementIDs.text(screen, `${name}_${uniqueId}`),
  };
}
