/*
 * Names the result page's elements for lookup by id; the icon and buttons also carry the testId of
 * the outcome shown.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';

const SCREEN = 'OperationResult';

export const OperationResultIDs = {
  message: ElementIDs.text(SCREEN, 'message'),
  description: ElementIDs.text(SCREEN, 'description'),
  icon: (testId: string) => ElementIDs.icon(SCREEN, testId),
  mainButton: (testId: string) => ElementIDs.button(SCREEN, `main_${testId}`),
  secondaryButton: (testId: string) => ElementIDs.button(SCREEN, `secondary_${testId}`),
};
