/*
 * Builds the list page's element identifiers from one screen name; cards differ by the index
 * passed in, buttons by fixed names.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

const SCREEN = ScreenNames.VeltoraAcademyContent;

export const VeltoraAcademyContentIDs = {
  cards: { inlineVeltoraAcademyCard: (index: number) => ElementIDs.card(SCREEN, `inlineVeltoraAcademyCard${index}`) },
  buttons: { filter: ElementIDs.button(SCREEN, 'filter'), sort: ElementIDs.button(SCREEN, 'sort') },
};
