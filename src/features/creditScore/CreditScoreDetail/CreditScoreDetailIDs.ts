/*
 * Derives the element IDs of the credit score page from its screen name, so that they all share
 * it.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { packageCardIdsOn } from '@/features/packages/ReportPackages/packageCardIdsOn';
import { ScreenNames } from '@/navigation/screenNames';

const SCREEN = ScreenNames.CreditScoreDetail;

export const CreditScoreDetailIDs = {
  Modals: { warning: ElementIDs.modal(SCREEN, 'warning') },
  packageCards: packageCardIdsOn(SCREEN),
};
