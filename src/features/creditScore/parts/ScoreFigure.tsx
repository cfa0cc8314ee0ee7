/*
 * Draws a score with its maximum nested in the same text, in smaller type. Caller props come last,
 * so they can restyle the outer text, while the maximum sets its own font, size and colour.
 */
import { Text, type TextProps } from '@/components/Text/Text';
import type { Numeric } from '@/features/reports/reportTypes';
import { MAX_CREDIT_POINT } from '@/features/reports/scoreScale';

interface ScoreFigureProps extends TextProps {
  score: Numeric;
  max?: Numeric;
}

/** "1542 / 1900", for a dark card. */
export function ScoreFigure({ score, max = MAX_CREDIT_POINT, ...textProps }: ScoreFigureProps) {
  return (
    <Text font="SpaceGroteskSemiBold" variant="xxl" color="secondaryText" {...textProps}>
      {score}
      <Text font="SpaceGroteskRegular" variant="md" color="spunPearl">{` / ${max}`}</Text>
    </Text>
  );
}
