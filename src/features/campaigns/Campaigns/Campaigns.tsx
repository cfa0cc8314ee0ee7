/*
 * Shows all campaigns, ended ones included, in a scrolling list under a heading. The heading
 * belongs to the list and scrolls away with the cards. With no campaigns a message takes their
 * place and the heading stays.
 */
import { DataEmptyMessage } from '@/components/DataEmptyMessage/DataEmptyMessage';
import { List } from '@/components/List/List';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { useCmsCampaigns } from '../useCmsCampaigns';
import { CampaignCard } from './CampaignCard';
import { CampaignsIDs } from './CampaignsIDs';
import { campaignsStyle } from './campaignsStyle';

export function Campaigns() {
  const styles = useThemedStyle(campaignsStyle);
  const { t } = useAppTranslation();
  // Without options the hook also gives the ended campaigns, unlike on the dashboard. Slugs can
  // repeat among them, so the list's keys join slug and index to stay unique.
  const { campaigns } = useCmsCampaigns();

  return (
    <ScreenWrapper screenName={ScreenNames.Campaigns}>
      <List
        data={campaigns}
        keyExtractor={({ slug, index }) => `${slug}-${index}`}
        renderItem={({ item }) => <CampaignCard campaign={item} />}
        ListHeaderComponent={
          <Text {...CampaignsIDs.title} role="heading" font="SpaceGroteskSemiBold" variant="xl" style={styles.title}>
            {t('campaigns.title')}
          </Text>
        }
        ListEmptyComponent={<DataEmptyMessage id="campaigns" text={t('campaigns.none')} />}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      />
    </ScreenWrapper>
  );
}
