/*
 * Draws one academy article as a card with a cover, a title and a short summary, and opens the
 * article when pressed. The card has a set width and reserved text height, so cards in a row line
 * up.
 */
import { View, StyleSheet } from 'react-native';

import { Cover } from '@/components/Cover/Cover';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { storageUri } from '@/services/pictureUris';

import type { AcademyContentItem } from '../academyArticles';
import { openArticle } from '../openArticle';

const SUMMARY_LINES = 3;

/** An article in the sideways row. */
export function VeltoraAcademyCard({ item, ...ids }: { item: AcademyContentItem; testID?: string }) {
  const styles = useThemedStyle(veltoraAcademyCardStyle);

  // The image path becomes a storage address only if there is one; otherwise the cover gets the
  // empty value as it is.
  return (
    <TouchableOpacity {...ids} activeOpacity={0.8} onPress={() => openArticle(item)} style={styles.card}>
      <Cover uri={item.image && storageUri(item.image)} style={styles.cover} />
      <View style={styles.texts}>
        <Text font="SpaceGroteskSemiBold" variant="md" numberOfLines={1}>
          {item.title}
        </Text>
        <Text color="body500" numberOfLines={SUMMARY_LINES} style={styles.summary}>
          {item.desc}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The summary keeps room for three lines even when shorter, and the title is held to one. The
 * cover's lower corners are square where it meets the text.
 */
const veltoraAcademyCardStyle = (
  { colors, radius }: AppTheme,
  { spacing, fontScale, responsiveWidth }: ResponsiveHelpers,
) =>
  StyleSheet.create({
    card: { width: responsiveWidth(296), borderRadius: radius.sm, backgroundColor: colors.background },
    cover: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
    texts: { gap: spacing(4), padding: spacing(16) },
    summary: { minHeight: SUMMARY_LINES * fontScale(20), lineHeight: fontScale(20) },
  });
