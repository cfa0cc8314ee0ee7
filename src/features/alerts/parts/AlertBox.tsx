/*
 * Stacks a section title and the given children in one padded column on a picture background.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Picture } from '@/components/Picture/Picture';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

/** The titled card that holds a list of alerts. */
export function AlertBox({ title, children }: { title: string; children: ReactNode }) {
  const styles = useThemedStyle(alertBoxStyle);

  return (
    <Picture name="bottomBlueCardMask" style={styles.box}>
      <SectionHeader title={title} />
      {children}
    </Picture>
  );
}

/**
 * The gap applies between the title and the first child as well as between the children, so
 * callers need no margins of their own.
 */
const alertBoxStyle = ({ radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({ box: { gap: spacing(12), padding: spacing(16), borderRadius: radius.sm } });
