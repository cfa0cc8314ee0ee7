import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

import type { ScreenVariant } from '../products';

const SCREEN = ScreenNames.CreditScoreInformation;

export const CreditScoreInformationIDs = {
  descriptionTitle: (variant: ScreenVariant) => ElementIDs.text(SCREEN, `${variant}_descriptionTitle`),
  creditScoreReportButton: (variant: ScreenVariant) => ElementIDs.button(SCREEN, `${variant}_button`),
};
