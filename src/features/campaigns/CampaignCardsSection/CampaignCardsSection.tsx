/*
 * Shows the running campaigns in one of three ways, by their number. With none the section is
 * absent, with one it is a single card, and with two or more it is a strip of cards with a link to
 * see them all. Titles come from the content, with Turkish texts for when it has none.
 */
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { Strip } from '@/components/Strip/Strip';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { useCmsCampaigns } from '../useCmsCampaigns';
import { CampaignRowCard } from './CampaignRowCard';
import { CampaignsRowStyle } from './campaignsRowStyle';

const openCampaigns = () => navigate(ScreenNames.Campaigns);

/** The running campaigns, as a section of the dashboard. Every press leads to the campaigns tab. */
export function CampaignCardsSection() {
  const styles = useThemedStyle(CampaignsRowStyle);
  const { responsiveWidth, spacing } = useResponsive();
  const { c } = useAppTranslation();
  const screen = useScreenPart();
  const { campaigns } = useCmsCampaigns({ includeInactive: false });
  const [first, second] = campaigns;
  // This comes after the hooks, which must run in the same order on every render, also when the
  // campaigns arrive later.
  if (!first) return null;

  // Used by the strip alone; a single card is not given a width.
  const width = responsiveWidth(264);
  const gap = spacing(12);
  const seeAll = c('common.seeAll').value || 'Tümünü Gör';
  // Undefined for a single campaign, which leaves the header without a link. With five, the label
  // ends in "(5)", while a screen reader gets the number without brackets.
  const link = second && {
    label: `${seeAll} (${campaigns.length})`,
    buttonIds: { ...ElementIDs.button(screen, 'seeAllCampaigns'), accessibilityLabel: `${seeAll} ${campaigns.length}` },
    onPress: openCampaigns,
  };

  return (
    <View style={styles.section}>
      <SectionHeader title={c('campaigns.title').value || 'Kampanyalar'} link={link} />
      {second ? (
        <Strip
          data={campaigns}
          gap={gap}
          cardWidth={width}
          restsAt="margin"
          keyExtractor={({ key, index }) => `${key}-${index}`}
          renderItem={({ item, index }) => <CampaignRowCard campaign={item} position={index} onPress={openCampaigns} />}
        />
      ) : (
        <CampaignRowCard campaign={first} position={0} onPress={openCampaigns} />
      )}
    </View>
  );
}
