/*
 * Draws a gradient card that carries a heading, a description and the labels of the scale's two
 * ends, with the progress hidden. The content is built first and handed as one element to
 * GradientProgressCard, which supplies the card around it. No score enters here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { GradientProgressCard } from '@/components/GradientProgressCard/GradientProgressCard';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import { useResponsive, type ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { Numeric } from '@/features/reports/reportTypes';
import { MAX_CREDIT_POINT } from '@/features/reports/scoreScale';

interface ScaleCardProps {
  /** The heading. */
  children: ReactNode;
  description?: string;
  /**
   * Changes the label at the right end alone; the left one is fixed at 0.
   */
  max?: Numeric;
  /**
   * The default is the number ScoreCard passes, so both gauges are divided alike.
   */
  dividerCount?: number;
  ids?: Partial<Record<'description' | 'min' | 'max', ElementIdProps>>;
}

/** The gauge without a position: it explains the scale, and names its two ends. */
export function ScaleCard({ children, description, max = MAX_CREDIT_POINT, dividerCount = 4, ids }: ScaleCardProps) {
  const styles = useThemedStyle(scaleCardStyle);
  const { responsiveHeight } = useResponsive();

  // The description's Text stays in place even without a description. A long one is cut after
  // three lines, which limits how far it can push the ends down in a card of set height.
  const content = (
    <Picture name="cardArcs" style={styles.content}>
      {children}
      <Text variant="xs" color="secondaryText" numberOfLines={3} style={styles.description} {...ids?.description}>
        {description}
      </Text>
      <View style={styles.ends}>
        <Text variant="xs" color="#A5ACBF" {...ids?.min}>
          0
        </Text>
        <Text variant="xs" color="#A5ACBF" {...ids?.max}>
          {max}
        </Text>
      </View>
    </Picture>
  );

  return (
    <GradientProgressCard
      hideProgress
      dividerCount={dividerCount}
      cardHeight={responsiveHeight(182)}
      cardContent={content}
    />
  );
}

/**
 * marginTop 'auto' takes up the free height and so pushes the ends to the bottom, which needs the
 * content to fill the card through flex: 1. paddingBottom overrides the general padding on that
 * side.
 */
const scaleCardStyle = (_: AppTheme, { spacing, fontScale, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    content: { flex: 1, padding: spacing(16), paddingBottom: responsiveHeight(22) },
    description: { marginTop: spacing(6), lineHeight: fontScale(17), opacity: 0.85 },
    ends: { marginTop: 'auto', flexDirection: 'row', justifyContent: 'space-between' },
  });
