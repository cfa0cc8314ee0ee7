/*
 * Names the Discover screen's cards and its see-all button for element identifiers; the alert
 * card, for example, becomes healthServiceCard_alertService.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

export const DiscoverIDs = {
  cards: {
    healthServiceCard: (name: string) => ElementIDs.card(ScreenNames.Discover, `healthServiceCard_${name}`),
    veltoraAcademyCard: (index: number) => ElementIDs.card(ScreenNames.Discover, `veltoraAcademyCard_${index}`),
  },
  buttons: { allVeltoraAcademy: ElementIDs.button(ScreenNames.Discover, 'seeAllVeltoraAcademy') },
};
