/*
 * Makes the campaign list's element ids, all under the same screen name.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

export const CampaignsIDs = {
  title: ElementIDs.text(ScreenNames.Campaigns, 'title'),
  // Also takes a slug with a suffix, for the parts of a card.
  card: (slug: string) => ElementIDs.card(ScreenNames.Campaigns, slug),
};
