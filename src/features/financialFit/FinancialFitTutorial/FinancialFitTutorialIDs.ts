/*
 * Gathers the element IDs of the tutorial page and its parts, all built for the same screen name.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

const text = (key: string) => ElementIDs.text(ScreenNames.FinancialFitTutorial, `financial_fit_tutorial_${key}`);
/**
 * Takes the key as it stands, whereas `text` puts "financial_fit_tutorial_" in front; a button
 * that needs the prefix has to spell it out.
 */
const button = (key: string) => ElementIDs.button(ScreenNames.FinancialFitTutorial, key);

export const FinancialFitTutorialIDs = {
  introduction: text('title'),
  blockTitle: text('ai_assisted_title'),
  blockText: text('ai_assisted_content'),
  view: button('financial_fit_tutorial_view'),
  /** The advisor's button bears it too. */
  buy: button('buy_button'),
  howToRow: text('modal_button_content'),
  howToTitle: text('modal_button_title'),
  howToArrow: button('financial_fit_tutorial_modal_button'),
  suggestionsTitle: text('advice_list_content'),
  suggestionsCount: text('advice_list_count'),
  // Numbered from 0, so the first suggestion ends in "_0".
  suggestion: (index: number) => text(`advice_list_content_${index}`),
  showMore: button('show_more_button'),
  tipsHeading: text('credit_note_title'),
  tipPages: ElementIDs.list(ScreenNames.FinancialFitTutorial, 'tips'),
  tipTitle: text('credit_note_list_title'),
  // The index keeps the advice lines of a tip apart; the title's ID has no number.
  tipAdvice: (index: number) => text(`credit_note_list_content_${index}`),
  nextTip: button('financial_fit_tutorial_next_button'),
};
