/*
 * Shows one academy article, found by the key and index in the route, with its title in the header
 * and its text, date, picture and HTML below. The article is looked up again at each render, so a
 * change of language swaps the text in place. When nothing matches, a message takes the place of
 * the body.
 */
import { View, StyleSheet } from 'react-native';

import { Cover } from '@/components/Cover/Cover';
import { DataEmptyMessage } from '@/components/DataEmptyMessage/DataEmptyMessage';
import { HtmlText } from '@/components/HtmlText/HtmlText';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { storageUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { AcademyContentItem } from '../academyArticles';
import { useVeltoraAcademyCms } from '../useVeltoraAcademyCms';

export function VeltoraAcademyDetail({ route }: ScreenProps<'VeltoraAcademyDetail'>) {
  const { t } = useAppTranslation();
  // The index settles which article is meant when several share a key: with two of key `q1` at
  // places 0 and 1, index 1 gives the second, while a missing or unmatched index gives the first.
  // An unknown key gives undefined, which leads to the not-found message.
  const article = useVeltoraAcademyCms().getContentByKey(route.params?.id, route.params?.index);

  // A link can put another article on this page: the key makes it start at the top.
  return (
    <ScreenWrapper
      key={article?.index}
      screenName={ScreenNames.VeltoraAcademyDetail}
      headerProps={{ title: article?.title }}
    >
      {article ? <Article article={article} /> : <DataEmptyMessage id="article" text={t('veltoraacademy.notfound')} />}
    </ScreenWrapper>
  );
}

/**
 * `detail` falls back to an empty string so that `HtmlText` still gets a string for an article
 * without a body.
 */
function Article({ article: { desc, date, image, detail = '' } }: { article: AcademyContentItem }) {
  const styles = useThemedStyle(veltoraAcademyDetailStyle);

  // With no control in it, a keyboard could not scroll the page.
  return (
    <View tabIndex={0} style={styles.page}>
      <View style={styles.lead}>
        <Text variant="md" style={styles.summary}>
          {desc}
        </Text>
        <Text color="body500">{date}</Text>
      </View>
      <Cover uri={image && storageUri(image)} />
      <HtmlText html={detail} />
    </View>
  );
}

const veltoraAcademyDetailStyle = (_: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { gap: spacing(24), paddingHorizontal: spacing(24), paddingTop: spacing(8), paddingBottom: spacing(40) },
    lead: { gap: spacing(8) },
    summary: { lineHeight: fontScale(24) },
  });
