/*
 * Shows one campaign, found by the slug and index in the route, or a message when there is none.
 * `CampaignDetail` does the search and `CampaignPage` draws what it found: the text, the cover,
 * two tabs and a button in the footer. The button depends on the campaign's type and on whether
 * the member is logged in. The open tab is the page's only state.
 */
import { useState } from 'react';
import { View, StyleSheet } from 'react-native';

import { Button } from '@/components/Button/Button';
import { Cover } from '@/components/Cover/Cover';
import { DataEmptyMessage } from '@/components/DataEmptyMessage/DataEmptyMessage';
import { ElementIDs, fixedID } from '@/components/elementIds/elementIds';
import { HtmlText } from '@/components/HtmlText/HtmlText';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Tab } from '@/components/Tab/Tab';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import type { Campaign } from '../readCampaigns';
import { useCmsCampaigns } from '../useCmsCampaigns';
import { CAMPAIGN_ACTIONS } from './campaignActions';

/**
 * The order matters: the page shows the content for tab 0 and the conditions for the other.
 */
const CAMPAIGN_DETAILS_TABS = [
  { key: 'content', title: 'campaigns.tab.content', testKey: 'campaign' },
  { key: 'conditions', title: 'campaigns.tab.conditions', testKey: 'conditions' },
];

export function CampaignDetail({ route }: ScreenProps<'CampaignDetail'>) {
  const { t } = useAppTranslation();
  const { campaignId, index } = route.params ?? {};
  // Ended campaigns are searched too, so a link to one still opens.
  const matches = useCmsCampaigns().campaigns.filter(({ slug }) => slug === campaignId);
  // Several campaigns can share a slug. The index picks the one that was pressed; without an
  // index, or with one that fits none of them, the first is shown.
  const campaign = matches.find(match => match.index === index) ?? matches[0];

  // The key makes a new page when the index changes, so another campaign starts on its first tab
  // again.
  if (campaign) return <CampaignPage key={campaign.index} campaign={campaign} />;
  return (
    <ScreenWrapper screenName={ScreenNames.CampaignDetail}>
      <DataEmptyMessage id="campaign" text={t('campaigns.notfound')} />
    </ScreenWrapper>
  );
}

function CampaignPage({ campaign }: { campaign: Campaign }) {
  const styles = useThemedStyle(campaignDetailStyle);
  // A guest gets the login button whatever the campaign's type.
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const [activeTab, setActiveTab] = useState(0);
  const { slug, title, spot, endDate, coverImgUrl, content, conditions, type } = campaign;
  // The slug is part of each id, so the ids differ from campaign to campaign.
  const idsOf = (part: string) => ElementIDs.card(ScreenNames.CampaignDetail, `${slug}-${part}`);

  return (
    <ScreenWrapper
      screenName={ScreenNames.CampaignDetail}
      headerProps={{ title }}
      stickyFooterComponent={
        <PageFooter>
          <Button
            {...fixedID('campaigndetails_button_navigate')}
            {...CAMPAIGN_ACTIONS[isAuthenticated ? type : 'guest']}
          />
        </PageFooter>
      }
    >
      <View style={styles.page}>
        <View style={styles.lead}>
          <Text {...idsOf('description')} variant="md" numberOfLines={3} style={styles.spot}>
            {spot}
          </Text>
          <Text {...idsOf('endDate')} color="disabledText">
            {endDate}
          </Text>
        </View>
        <Cover {...idsOf('image')} uri={coverImgUrl} />
        <Tab tabs={CAMPAIGN_DETAILS_TABS} activeTab={activeTab} onChangeTab={setActiveTab} />
        <HtmlText html={activeTab === 0 ? content : conditions} />
      </View>
    </ScreenWrapper>
  );
}

/**
 * The gap separates the blocks of the page, and the smaller one inside `lead` keeps the text and
 * the end date together.
 */
const campaignDetailStyle = (_: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { gap: spacing(24), padding: spacing(24), paddingTop: spacing(8) },
    lead: { gap: spacing(8) },
    spot: { lineHeight: fontScale(24) },
  });
