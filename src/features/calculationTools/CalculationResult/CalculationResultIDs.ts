import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

const SCREEN = ScreenNames.CalculationResult;

export const CalculationResultIDs = {
  iconButton: ElementIDs.button(SCREEN, 'share'),
  toCalculators: ElementIDs.button(SCREEN, 'calculators'),
  progressBar: ElementIDs.text(SCREEN, 'progressBar_value'),
  /** Of a row by its element key, of a small card by its icon. */
  label: (name: string) => ElementIDs.text(SCREEN, `${name}_label`),
  value: (name: string) => ElementIDs.text(SCREEN, `${name}_value`),
  disclaimer: ElementIDs.text(SCREEN, 'disclaimer'),
  financialCard: {
    title: ElementIDs.text(SCREEN, 'financial'),
    item: (name: string) => ElementIDs.text(SCREEN, name),
    button: (name: string) => ElementIDs.button(SCREEN, name),
  },
};
