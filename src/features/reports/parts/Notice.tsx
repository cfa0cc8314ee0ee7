/*
 * Draws a card with an icon in a disc on the left and, beside it, a text with the caller's
 * children beneath.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

interface NoticeProps {
  text?: string | null;
  /** In the place of the warning sign. */
  icon?: ReactNode;
  /** Stands under the text: a button. */
  children?: ReactNode;
  ids?: Partial<Record<'icon' | 'text', ElementIdProps>>;
}

/** A remark among a report's cards. Unlike an `AlertMessage` it tells of no fault. */
export function Notice({ text, icon, children, ids }: NoticeProps) {
  const styles = useThemedStyle(noticeStyle);

  // A caller's `icon` changes two things: it takes the place of the warning sign, and the disc
  // turns from `primary` to `body600`. `ids.icon` reaches the built-in sign alone, so an icon from
  // outside has to bring its own ids.
  return (
    <View style={styles.card}>
      <IconDisc size={40} color={icon ? 'body600' : 'primary'} style={styles.disc}>
        {icon ?? <Icon name="warning" size={24} color="none" tintColor="secondaryText" {...ids?.icon} />}
      </IconDisc>
      <View style={styles.body}>
        <Text font="DMSansMedium" style={styles.text} {...ids?.text}>
          {text}
        </Text>
        {children}
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives the body the width that the disc leaves, so a long text wraps inside the card.
 * The disc keeps to the top when the text grows taller than it.
 */
const noticeStyle = ({ colors, radius }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      gap: spacing(12),
      padding: spacing(16),
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
    disc: { alignSelf: 'flex-start' },
    body: { flex: 1, alignItems: 'flex-start', justifyContent: 'center', gap: spacing(12) },
    text: { lineHeight: fontScale(20) },
  });
