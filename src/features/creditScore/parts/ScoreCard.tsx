import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { GradientProgressCard } from '@/components/GradientProgressCard/GradientProgressCard';
import { Icon } from '@/components/Icon/Icon';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import { useResponsive, type ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import type { Numeric } from '@/features/reports/reportTypes';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CREDIT_SCORE_DETAIL_STRINGS as STRINGS } from '../creditScoreStrings';
import { getScoreText, getScoreTitle } from '../scoreZones';
import { ScoreFigure } from './ScoreFigure';
import { ScoreScaleSheet } from './ScoreScaleSheet';

interface ScoreCardProps {
  score: number;
  /** How the card writes it, where that is not as a number. */
  written?: Numeric | null;
  /** How far the gauge is filled. */
  percentage: number;
  /** Unfolds below the gauge. */
  accordionContent?: ReactNode;
}

const HEIGHT = 182;

/** A report's score on its gauge, with the sheet that explains the scale. */
export function ScoreCard({ score, written, ...gauge }: ScoreCardProps) {
  const styles = useThemedStyle(scoreCardStyle);
  const { responsiveHeight } = useResponsive();
  const { t } = useAppTranslation();
  const scaleSheet = useSheet();

  const content = (
    <Picture name="cardArcs" style={styles.content}>
      <View style={styles.line}>
        <Text font="SpaceGroteskMedium" variant="md" color="secondaryText">
          {t(getScoreTitle(score)) || STRINGS.SCORE_ZONE_TITLE}
        </Text>
        <TouchableOpacity aria-label={t('score.ranges')} hitSlop={13} onPress={() => scaleSheet.open()}>
          <Icon name="info" size={18} tintColor="secondaryText" />
        </TouchableOpacity>
      </View>
      <ScoreFigure score={written ?? score} style={styles.figure} />
      <Text variant="xs" color="secondaryText" numberOfLines={3} style={styles.advice}>
        {t(getScoreText(score)) || STRINGS.SCORE_ZONE_DESCRIPTION}
      </Text>
    </Picture>
  );

  return (
    <>
      <GradientProgressCard
        {...gauge}
        dividerCount={4}
        cardHeight={responsiveHeight(HEIGHT)}
        cardContent={content}
        style={Boolean(gauge.accordionContent) && styles.withToggle}
      />
      <ScoreScaleSheet sheet={scaleSheet}>
        <ScoreFigure score={score} />
      </ScoreScaleSheet>
    </>
  );
}

const scoreCardStyle = (_: AppTheme, { spacing, fontScale, responsiveWidth, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    // Less at the top, where the first line has room above its letters. The texts end where the marker begins.
    content: { height: responsiveHeight(HEIGHT), padding: spacing(16), paddingTop: spacing(12) },
    // The toggle hangs over the card's lower edge.
    withToggle: { marginBottom: spacing(16) },
    line: { flexDirection: 'row', alignItems: 'center', gap: spacing(6) },
    figure: { fontSize: fontScale(42), lineHeight: fontScale(42) },
    advice: { maxWidth: responsiveWidth(280), lineHeight: fontScale(16), opacity: 0.85 },
  });
