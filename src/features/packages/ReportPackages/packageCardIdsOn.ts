/*
 * Builds, for one screen, the functions that turn a package id into identifiers for its card's
 * title, unit price and price, so that id 7 gives packageCardTitle_7.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import type { ScreenName } from '@/navigation/screenNames';

import type { PackageCardIds } from '../parts/DynamicPackageCard';

/** The identifiers of the cards on offer under a report. */
export const packageCardIdsOn = (screen: ScreenName): PackageCardIds => ({
  getPackageCardTitle: id => ElementIDs.text(screen, `packageCardTitle_${id}`),
  getPackageCardUnitPrice: id => ElementIDs.text(screen, `packageCardUnitPrice_${id}`),
  getPackageCardPrice: id => ElementIDs.text(screen, `packageCardPrice_${id}`),
});
