/*
 * Draws the credit score as a progress card with its scale written underneath. ScoreCard builds
 * the content first and hands it to the gradient card; with a finding the content is ScoreFigures,
 * without one a description. The progress follows the current score, while the large figure is the
 * threshold.
 */
import { View } from 'react-native';

import { GradientProgressCard } from '@/components/GradientProgressCard/GradientProgressCard';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { calculatePercentageFromScore, MAX_CREDIT_POINT } from '@/features/reports/scoreScale';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { ThresholdFinding } from '../alertFindings';
import { alertServiceStyle } from './alertServiceStyle';
import { Trend } from './Trend';

export function ScoreCard({ finding }: { finding?: ThresholdFinding }) {
  const styles = useThemedStyle(alertServiceStyle);
  const { spacing } = useResponsive();
  const { t, c } = useAppTranslation();

  const content = (
    <View style={styles.scoreContent}>
      <Text font="DMSansMedium" variant="md" color="secondaryText">
        {t('alertservice.creditscore.title')}
      </Text>
      {finding ? (
        <ScoreFigures {...finding} />
      ) : (
        <Text variant="xs" color="secondaryText">
          {c('alertservice.creditscore.title').desc}
        </Text>
      )}
    </View>
  );

  // Progress is hidden only when the current score is undefined, so a score of 0 still draws it.
  // The two labels below are the ends of the scale, 0 and MAX_CREDIT_POINT.
  return (
    <View>
      <GradientProgressCard
        style={styles.scoreCard}
        cardHeight={spacing(164)}
        dividerCount={4}
        hideProgress={finding?.current === undefined}
        percentage={calculatePercentageFromScore(finding?.current)}
        cardContent={content}
      />
      <View style={styles.scale}>
        {[0, MAX_CREDIT_POINT].map(end => (
          <Text key={end} variant="xs" color="body500">
            {String(end)}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * A threshold of 0 is printed as "0"; only a missing one becomes "-".
 */
function ScoreFigures({ threshold, current, change }: ThresholdFinding) {
  const styles = useThemedStyle(alertServiceStyle);
  const { t } = useAppTranslation();
  // Three states: a change of 12 gives true, -12 gives false, and 0 or a missing change gives
  // undefined, for which Trend draws no arrow and a neutral colour. A higher score is good news,
  // so the same value also serves as isGood.
  const hasRisen = change ? change > 0 : undefined;

  return (
    <View style={styles.scoreFigures}>
      <Text font="SpaceGroteskSemiBold" variant="xxl" color="secondaryText">
        {String(threshold ?? '-')}
      </Text>
      {Boolean(current) && <Trend figure={String(current)} hasRisen={hasRisen} isGood={hasRisen} />}
      {hasRisen && (
        <Text variant="xs" color="body450" align="right" style={styles.fill}>
          {t('alertservice.explanation.8')}
        </Text>
      )}
    </View>
  );
}
