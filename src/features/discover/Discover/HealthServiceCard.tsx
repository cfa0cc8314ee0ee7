/*
 * Draws a health service as a wide card, with title, description and a pill on the left and a
 * picture on the right. The pill is plain decoration, as the press is handled by the whole card.
 * The styles reserve the height of a full description, so the card keeps its size when the text
 * arrives.
 */
import { View, StyleSheet } from 'react-native';

import type { ImageKey } from '@/components/Picture/Images';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { comingSoonPageContent } from '@/features/auth/comingSoonPageContent';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface HealthServiceCardProps {
  testID?: string;
  title: string;
  description?: string;
  image: ImageKey;
  /** A dot before the description. */
  showIndicator?: boolean;
  /**
   * Without a handler the card opens the coming-soon page.
   */
  onPress?: () => void;
}

/**
 * Sets both the cut-off of the text and the height reserved for it, which must agree or the card
 * would change size with its text.
 */
const DESCRIPTION_LINES = 3;

const openComingSoon = () => navigate(ScreenNames.GenericSuccess, comingSoonPageContent('Keşfet'));

/** One touch target, pill and all. It keeps room for the whole description, which may come later. */
export function HealthServiceCard(props: HealthServiceCardProps) {
  // The default handler applies when onPress is left out or undefined. Whatever is not named here,
  // such as testID, goes on to the touchable.
  const { title, description, image, showIndicator, onPress = openComingSoon, ...ids } = props;
  const styles = useThemedStyle(healthServiceCardStyle);
  const { t } = useAppTranslation();

  // The handler is called through an arrow so that it does not receive the press event.
  return (
    <TouchableOpacity {...ids} activeOpacity={0.8} onPress={() => onPress()} style={styles.card}>
      <View style={styles.texts}>
        <Text font="SpaceGroteskSemiBold" variant="lg" numberOfLines={2}>
          {title}
        </Text>
        <View style={styles.descriptionRow}>
          {showIndicator && <View style={styles.indicator} />}
          <Text color="body500" numberOfLines={DESCRIPTION_LINES} style={styles.description}>
            {description}
          </Text>
        </View>
        <View style={styles.pill}>
          <Text font="DMSansMedium" variant="xs" color="secondaryText">
            {t('discover.financialhealth.seedetail.button')}
          </Text>
        </View>
      </View>
      <Picture name={image} style={styles.picture} />
    </TouchableOpacity>
  );
}

/**
 * The reserved height is three lines of fontScale(20), the same value as the line height, so
 * change both together. At a scale of 1 that makes 60. The dot is 8 high with 6 above it, which
 * centres it in a first line of 20. The texts take the width that the picture leaves.
 */
const healthServiceCardStyle = (
  { colors, radius }: AppTheme,
  { spacing, fontScale, responsiveWidth }: ResponsiveHelpers,
) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(12),
      padding: spacing(16),
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
    texts: { flex: 1, gap: spacing(8) },
    descriptionRow: { flexDirection: 'row', gap: spacing(8), minHeight: DESCRIPTION_LINES * fontScale(20) },
    description: { flex: 1, lineHeight: fontScale(20) },
    indicator: { width: 8, height: 8, marginTop: fontScale(6), borderRadius: 4, backgroundColor: colors.orange },
    pill: {
      alignSelf: 'flex-start',
      paddingHorizontal: spacing(16),
      paddingVertical: spacing(8),
      borderRadius: radius.xl,
      backgroundColor: colors.primary,
    },
    picture: { width: responsiveWidth(80), aspectRatio: 1 },
  });
