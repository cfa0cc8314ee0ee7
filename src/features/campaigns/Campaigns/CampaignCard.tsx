/*
 * Draws a campaign in the full list and opens its detail when pressed. An ended one stays visible
 * but is faded and cannot be pressed.
 */
import { Cover } from '@/components/Cover/Cover';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity, type TouchableOpacityProps } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

import type { Campaign } from '../readCampaigns';
import { CampaignsIDs } from './CampaignsIDs';
import { campaignsStyle } from './campaignsStyle';

/**
 * The remaining props are spread last, so a caller can replace the card's own press, style or
 * disabled state. A style given this way replaces the fading too, as the two are not merged.
 */
export function CampaignCard({ campaign, ...cardProps }: { campaign: Campaign } & TouchableOpacityProps) {
  const styles = useThemedStyle(campaignsStyle);
  // The index travels with the slug to the detail screen, which needs both when slugs repeat.
  const { slug, index, title, spot, endDate, coverImgUrl, active } = campaign;

  return (
    <TouchableOpacity
      {...CampaignsIDs.card(slug)}
      disabled={!active}
      activeOpacity={0.8}
      onPress={() => navigate(ScreenNames.CampaignDetail, { campaignId: slug, index })}
      style={[styles.card, !active && styles.ended]}
      {...cardProps}
    >
      <Cover {...CampaignsIDs.card(`${slug}-image`)} uri={coverImgUrl} style={styles.cover} />
      <Text {...CampaignsIDs.card(`${slug}-title`)} font="SpaceGroteskSemiBold" variant="lg">
        {title}
      </Text>
      <Text {...CampaignsIDs.card(`${slug}-description`)} numberOfLines={3} style={styles.spot}>
        {spot}
      </Text>
      <Text {...CampaignsIDs.card(`${slug}-endDate`)} variant="xs" color="disabledText">
        {endDate}
      </Text>
    </TouchableOpacity>
  );
}
