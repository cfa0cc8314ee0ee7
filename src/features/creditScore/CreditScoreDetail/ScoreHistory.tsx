/*
 * Turns a report's trend list into a chart with a remark on a rise or a fall. The points and the
 * change are worked out separately from the same list: the points decide whether anything is
 * shown, the change decides the remark.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ReportDetail } from '@/features/reports/reportTypes';

import { CREDIT_SCORE_DETAIL_STRINGS as STRINGS } from '../creditScoreStrings';
import { TrendChart } from '../parts/TrendChart';
import { calculateMonthlyChange, getCurrentMonthIndex, transformTrendDataToChart } from '../scoreTrend';
import { creditScoreDetailStyle } from './creditScoreDetailStyle';

const RISE = {
  icon: 'roundArrowUp',
  color: 'successDark',
  text: STRINGS.INCREASING_SCORE_HISTORY_DESCRIPTION,
} as const;
const FALL = { icon: 'roundArrowDown', color: 'error', text: STRINGS.DECREASING_SCORE_HISTORY_DESCRIPTION } as const;

/** Nothing for a report with fewer than two scores: a history is never made up. */
export function ScoreHistory({ report }: { report: ReportDetail }) {
  const styles = useThemedStyle(creditScoreDetailStyle);
  // Taken once at mounting, so that later renders keep selecting by the same date.
  const [today] = useState(() => new Date());
  const trend = report.creditReportBean?.creditPointAreaBean?.trendDataList;
  const points = transformTrendDataToChart(trend);
  // Has to stay below the hooks, which must run in every render.
  if (points.length < 2) return null;

  const change = calculateMonthlyChange(trend);
  // For an unchanged score this choice has no effect, since the remark needs a value above 0. The
  // value carries no sign: 1200 to 1100 must give a positive one, or the fall would go
  // unmentioned.
  const remark = change.isIncreasing ? RISE : FALL;

  return (
    <TrendChart title={STRINGS.SCORE_HISTORY_TITLE} points={points} selectedIndex={getCurrentMonthIndex(points, today)}>
      {change.value > 0 && (
        <View style={styles.line}>
          <Icon name={remark.icon} size={16} tintColor={remark.color} />
          <Text color="body500">{remark.text}</Text>
        </View>
      )}
    </TrendChart>
  );
}
