/*
 * Draws the monthly scores as a line chart inside the score card, with a remark above it when the
 * score has changed. The trend is used twice: calculateMonthlyChange yields the remark, and
 * scoredMonths yields the points. RiskScore renders this only for a trend with more than one
 * scored month.
 */
import { LineChart } from '@/components/LineChart/LineChart';
import { Text } from '@/components/Text/Text';
import { Palette } from '@/components/theme/palette';
import { useResponsive } from '@/components/theme/useResponsive';
import { calculateMonthlyChange, scoredMonths } from '@/features/creditScore/scoreTrend';
import type { CreditScoreTrendPoint } from '@/features/reports/reportTypes';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

const RISE = { heading: 'Tebrikler!', line: 'Kredi notunuz yükseldi.' };
const FALL = { heading: 'Dikkat!', line: 'Kredi notunuz düştü.' };

/** What the score card unfolds: the months, and a word on the last change. */
export function ScoreTrend({ trend }: { trend: CreditScoreTrendPoint[] }) {
  const { spacing, responsiveHeight } = useResponsive();
  const { lang } = useAppTranslation();
  const change = calculateMonthlyChange(trend);
  // FALL stands for everything that is not a rise, an unchanged score included. The change.value >
  // 0 check below keeps the remark hidden when the change is zero.
  const remark = change.isIncreasing ? RISE : FALL;
  // Date counts months from zero, hence the minus one: month 3 becomes index 2, which is March.
  // Languages other than Turkish get English month names.
  const data = scoredMonths(trend).map(({ year, month, score }) => ({
    ay: new Date(Number(year), Number(month) - 1).toLocaleDateString(lang === 'tr' ? 'tr' : 'en', { month: 'long' }),
    yil: Number(year),
    score: Number(score),
  }));

  return (
    <LineChart
      dataProps={{ data, defaultMonthIndex: 5 }}
      styleProps={{
        chartBgColor: Palette.TRANSPARENT,
        lineColor: Palette.WHITE,
        // Over the card's whole width, which six names of months need.
        customChartStyle: { marginHorizontal: -responsiveHeight(16), paddingBottom: spacing(28) },
        topContentStyle: { paddingHorizontal: spacing(16) },
      }}
      topContentChildren={
        change.value > 0 && (
          <>
            <Text font="SpaceGroteskSemiBold" variant="lg" color="secondaryText">
              {remark.heading}
            </Text>
            <Text color="secondaryText">{remark.line}</Text>
          </>
        )
      }
    />
  );
}
