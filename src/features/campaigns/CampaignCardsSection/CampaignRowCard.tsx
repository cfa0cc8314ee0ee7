/*
 * Draws one campaign of the dashboard's section as a pressable cover, title and short text. It
 * leaves the destination to its parent, through `onPress`.
 */
import { Cover } from '@/components/Cover/Cover';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';

import type { Campaign } from '../readCampaigns';
import { CampaignsRowStyle } from './campaignsRowStyle';

interface CampaignRowCardProps {
  campaign: Campaign;
  /**
   * The place in the row, counted from 0. It makes the test id, so the id stays with the place and
   * not with the campaign.
   */
  position: number;
  onPress: () => void;
}

export function CampaignRowCard({ campaign: { title, spot, imgUrl }, position, onPress }: CampaignRowCardProps) {
  const styles = useThemedStyle(CampaignsRowStyle);
  // Takes the test id alone, since the card is announced by its title.
  const { testID } = ElementIDs.card(useScreenPart(), `campaignCard_${position}`);

  return (
    <TouchableOpacity testID={testID} accessibilityLabel={title} activeOpacity={0.8} onPress={onPress}>
      <Cover uri={imgUrl} style={styles.cover} />
      <Text font="SpaceGroteskSemiBold" variant="md" numberOfLines={1}>
        {title}
      </Text>
      <Text color="body500" numberOfLines={4} style={styles.spot}>
        {spot}
      </Text>
    </TouchableOpacity>
  );
}
