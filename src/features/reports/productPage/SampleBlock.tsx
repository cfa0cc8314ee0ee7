/*
 * Sets a heading, a sentence and the caller's sample cards in a block, either on a picture or on a
 * plain view.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

interface SampleBlockProps {
  title: string;
  /**
   * When it is missing, an empty text element still stands between the title and the samples.
   */
  description?: string;
  /** On the plain card colour, without the arcs. */
  isPlain?: boolean;
  ids?: Partial<Record<'block' | 'title' | 'description', ElementIdProps>>;
  children: ReactNode;
}

/** One thing that a report shows: its name, a sentence, and sample cards. */
export function SampleBlock({ title, description, isPlain, ids, children }: SampleBlockProps) {
  const styles = useThemedStyle(sampleBlockStyle);
  // Built once for both frames, so the two looks can't drift apart in content.
  const content = (
    <>
      <Text role="heading" font="SpaceGroteskSemiBold" variant="lg" {...ids?.title}>
        {title}
      </Text>
      <Text color="body500" style={styles.description} {...ids?.description}>
        {description}
      </Text>
      <View style={styles.samples}>{children}</View>
    </>
  );

  // Both frames take the same style and ids; only the background differs. They are different
  // component types, though, so changing `isPlain` on a mounted block makes React mount the
  // children anew, and their state is lost.
  return isPlain ? (
    <View style={styles.block} {...ids?.block}>
      {content}
    </View>
  ) : (
    <Picture name="bottomBlueCardMask_2" style={styles.block} {...ids?.block}>
      {content}
    </Picture>
  );
}

const sampleBlockStyle = ({ colors, radius }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    block: { padding: spacing(16), borderRadius: radius.sm, backgroundColor: colors.background },
    description: { marginTop: spacing(4), lineHeight: fontScale(20) },
    samples: { marginTop: spacing(20), gap: spacing(8) },
  });
