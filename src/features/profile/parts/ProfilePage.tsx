/*
 * Holds the frame of a profile page and two texts that sit in it, an intro and a heading. One
 * style sheet serves all three, because the margins of the texts correct the gap that the page
 * puts between its children.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Explanation } from '@/components/Explanation/Explanation';
import { Text, type TextProps } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

/** The margins that all pages of the profile share, with even gaps between its children. */
export function ProfilePage({ style, ...props }: ViewProps) {
  // The caller's style comes last and wins: `FormPage` removes the bottom padding this way.
  return <View {...props} style={[useThemedStyle(profilePageStyle).page, style]} />;
}

/** Says what a page is for. */
export function PageIntro(props: TextProps) {
  return <Explanation style={useThemedStyle(profilePageStyle).intro} {...props} />;
}

/**
 * A `style` in `props` replaces the heading's margin instead of adding to it.
 */
export function PageHeading(props: TextProps) {
  const styles = useThemedStyle(profilePageStyle);
  return <Text role="heading" font="DMSansMedium" variant="md" style={styles.heading} {...props} />;
}

/**
 * Margins add to the gap of 16: the intro ends up 8 below its predecessor, the heading 24.
 */
const profilePageStyle = (_theme: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { flexGrow: 1, gap: spacing(16), paddingHorizontal: spacing(24), paddingVertical: spacing(16) },
    intro: { marginTop: -spacing(8) },
    heading: { marginTop: spacing(8) },
  });
