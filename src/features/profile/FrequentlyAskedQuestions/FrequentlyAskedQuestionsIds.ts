/*
 * Keeps the element identifiers of the question page in one place, so that whoever draws an
 * element and whoever looks for it agree. Repeated elements get theirs from a function.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

const screen = ScreenNames.FrequentlyAskedQuestions;

export const FrequentlyAskedQuestionsIds = {
  searchInput: ElementIDs.input(screen, 'searchInput'),
  filterButton: ElementIDs.button(screen, 'filterButton'),
  filterModal: ElementIDs.modal(screen, 'filterModal'),
  list: ElementIDs.container(screen, 'faqListContainer'),
  categoryList: ElementIDs.container(screen, 'categoryListContainer'),
  category: (title: string) => ElementIDs.list(screen, `categories_${title}`),
  // The number is the question's place among all questions, so a search does not change it.
  item: (id: number) => ElementIDs.container(screen, `faqListItemContainer_${id}`),
  question: (id: number) => ElementIDs.card(screen, `questionItem_${id}`),
  answer: (id: number) => ElementIDs.card(screen, `answerItem_${id}`),
};
