/*
 * Builds the element ids of the confirmation step around the variant, so that a credit score and a
 * risk report have distinct ones.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import type { ScreenVariant } from '@/features/reports/products';
import { ScreenNames } from '@/navigation/screenNames';

const SCREEN = ScreenNames.CreditScoreInformation;

export const CreditScoreInformationIDs = {
  descriptionTitle: (variant: ScreenVariant) => ElementIDs.text(SCREEN, `${variant}_descriptionTitle`),
  creditScoreReportButton: (variant: ScreenVariant) => ElementIDs.button(SCREEN, `${variant}_button`),
};
