/*
 * Builds the academy screen's card identifiers from a position counted from 0, so the first
 * category is named categoryCard0.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

export const VeltoraAcademyIDs = {
  cards: {
    inlineVeltoraAcademyCard: (index: number) =>
      ElementIDs.card(ScreenNames.VeltoraAcademy, `inlineVeltoraAcademyCard${index}`),
    categoryCard: (index: number) => ElementIDs.card(ScreenNames.VeltoraAcademy, `categoryCard${index}`),
  },
};
