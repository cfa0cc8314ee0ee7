import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import { FooterButtons } from './mainButton';

interface PageFooterProps {
  testID?: string;
  /**
   * `pinned` stays in sight under the scrolling content, as the frame's `stickyFooterComponent`. `inline` is the last
   * child of a form, within the form's side margins: it sinks to the foot of a short page and scrolls with a long one.
   */
  variant?: 'pinned' | 'inline';
  children: ReactNode;
}

/** Holds a page's main button, which comes first, and what stands with it. */
export function PageFooter({ variant = 'pinned', children, ...ids }: PageFooterProps) {
  const styles = useThemedStyle(pageFooterStyle);

  return (
    <View style={[styles.footer, styles[variant]]} {...ids}>
      <FooterButtons>{children}</FooterButtons>
    </View>
  );
}

const pageFooterStyle = ({ colors }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    footer: { gap: spacing(8), paddingBottom: spacing(16) },
    pinned: {
      paddingTop: spacing(12),
      paddingHorizontal: spacing(24),
      borderTopWidth: 1,
      borderTopColor: colors.borderColor,
      backgroundColor: colors.background,
    },
    inline: { marginTop: 'auto', paddingTop: spacing(16) },
  });
