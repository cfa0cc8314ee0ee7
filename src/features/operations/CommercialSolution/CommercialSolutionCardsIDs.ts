/*
 * Builds the element identifiers of the solution cards; a card's position is part of its own, so
 * siblings differ.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';

const NAME = 'CommercialSolutionCards';

export const CommercialSolutionCardsIDs = {
  container: ElementIDs.container(NAME, 'View'),
  card: (index: number) => ElementIDs.card(NAME, `commercialSolutionCardsCard_${index}`),
  seeAll: ElementIDs.button(NAME, 'seeAllCommercialSolutionCardss'),
};
