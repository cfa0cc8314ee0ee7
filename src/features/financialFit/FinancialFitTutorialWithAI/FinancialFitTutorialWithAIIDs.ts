/*
 * Builds the element IDs of the sample page. The screen name goes into each, so a name need only
 * be unique on this page: `button('buy')` becomes `financial_fit_tutorial_with_a_i_btn_buy`.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

export const FinancialFitTutorialWithAIIDs = {
  text: (name: string) => ElementIDs.text(ScreenNames.FinancialFitTutorialWithAI, name),
  button: (name: string) => ElementIDs.button(ScreenNames.FinancialFitTutorialWithAI, name),
  list: (name: string) => ElementIDs.list(ScreenNames.FinancialFitTutorialWithAI, name),
};
