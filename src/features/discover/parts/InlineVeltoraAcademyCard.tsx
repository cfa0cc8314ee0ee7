/*
 * Draws a pressable row with a title and a description on the left and a square picture on the
 * right. The caller says what a press does; a row without a handler leads to the coming-soon page.
 */
import { View, StyleSheet } from 'react-native';

import { Cover } from '@/components/Cover/Cover';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { comingSoonPageContent } from '@/features/auth/comingSoonPageContent';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

interface InlineVeltoraAcademyCardProps {
  testID?: string;
  title?: string;
  description?: string;
  /** The picture's whole address. */
  image?: string;
  onPress?: () => void;
}

const openComingSoon = () => navigate(ScreenNames.GenericSuccess, comingSoonPageContent('Veltora Akademi'));

/** An article as a row of a list. */
export function InlineVeltoraAcademyCard(props: InlineVeltoraAcademyCardProps) {
  // The default applies when `onPress` is left out or undefined. What remains in `ids`, such as
  // `testID`, goes to the touchable, ahead of the row's own props so that those win.
  const { title, description, image, onPress = openComingSoon, ...ids } = props;
  const styles = useThemedStyle(inlineVeltoraAcademyCardStyle);

  // The handler is wrapped so that it is called without the press event.
  return (
    <TouchableOpacity {...ids} activeOpacity={0.8} onPress={() => onPress()} style={styles.card}>
      <View style={styles.texts}>
        <Text font="SpaceGroteskSemiBold" variant="md" numberOfLines={2}>
          {title}
        </Text>
        <Text color="body500" numberOfLines={2}>
          {description}
        </Text>
      </View>
      <Cover uri={image} style={styles.picture} />
    </TouchableOpacity>
  );
}

/**
 * The texts take the width that the picture leaves. Title and description are cut at two lines
 * each, which bounds the row's height.
 */
const inlineVeltoraAcademyCardStyle = ({ colors, radius }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      gap: spacing(16),
      padding: spacing(16),
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
    texts: { flex: 1, justifyContent: 'space-between', gap: spacing(8) },
    picture: { alignSelf: 'center', width: responsiveWidth(84), aspectRatio: 1 },
  });
