/*
 * Draws the card for a total debt or a total limit. The kind picks colours, texts and a sign from
 * LOOKS, and the finding decides between figures and an explanatory text. The sign turns the
 * good-or-bad change into a direction, which both the arrow in Trend and the remark below it
 * follow.
 */
import { View } from 'react-native';

import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { formatCurrency, LIRA_SUFFIX } from '@/services/format';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { ThresholdFinding } from '../alertFindings';
import { alertServiceStyle } from './alertServiceStyle';
import { Trend } from './Trend';

/** A change above 0 is good news on both cards: the debt has fallen, or the limit has risen. Only a rise has a remark. */
const LOOKS = {
  debt: {
    ground: 'grayGradient',
    ink: 'primaryText',
    title: 'common.totaldebt',
    emptyEntry: 'alertservice.totaldebt.title',
    remark: 'alertservice.explanation.9',
    signOfRise: -1,
  },
  limit: {
    ground: 'navyGradient',
    ink: 'secondaryText',
    title: 'alertservice.explanation.7',
    emptyEntry: 'alertservice.explanation.7',
    remark: 'alertservice.explanation.10',
    signOfRise: 1,
  },
} as const;

interface AmountCardProps {
  /**
   * Tied to the keys of LOOKS, so a new kind needs its entry there first.
   */
  kind: keyof typeof LOOKS;
  /**
   * Absent when nothing was found; the card then shows the title and description of its
   * emptyEntry.
   */
  finding?: ThresholdFinding;
  /** Beside the other card. */
  isCompact: boolean;
}

/**
 * A missing amount becomes "-", while one that formats to nothing is shown as 0 with the suffix.
 */
const inLiras = (amount?: number) => (amount === undefined ? '-' : `${formatCurrency(amount) || 0}${LIRA_SUFFIX}`);

export function AmountCard({ kind, finding, isCompact }: AmountCardProps) {
  const styles = useThemedStyle(alertServiceStyle);
  const { t, c } = useAppTranslation();
  const { ground, ink, title, emptyEntry, remark, signOfRise } = LOOKS[kind];
  const change = finding?.change ?? 0;
  // For a debt, a change of 5 has sign 1 against a signOfRise of -1: it has fallen, so the arrow
  // points down in the good colour and no remark appears. A change of -5 matches: arrow up,
  // warning colour, and a remark with "%5". A change of 0 matches neither kind, and Trend is left
  // out too.
  const hasRisen = Math.sign(change) === signOfRise;

  return (
    <Picture name={ground} style={styles.amountCard}>
      <Text font="DMSansMedium" variant={isCompact ? 'sm' : 'md'} color={ink}>
        {t(finding ? title : emptyEntry)}
      </Text>
      {finding ? (
        <View style={isCompact ? styles.figuresStacked : styles.figuresInLine}>
          <Text
            font="SpaceGroteskSemiBold"
            variant={isCompact ? 'md' : 'lg'}
            color={ink}
            numberOfLines={1}
            adjustsFontSizeToFit
          >
            {inLiras(finding.threshold) + (isCompact ? '' : ' /')}
          </Text>
          {change !== 0 && <Trend figure={inLiras(finding.current)} isGood={change > 0} {...{ hasRisen, isCompact }} />}
        </View>
      ) : (
        <Text variant="xs" color={ink} style={styles.remark}>
          {c(emptyEntry).desc}
        </Text>
      )}
      {hasRisen && (
        <Text variant={isCompact ? 'xs' : 'sm'} color={ink} style={styles.remark}>
          {t(remark, { value: `%${Math.abs(change).toLocaleString('tr-TR', { maximumFractionDigits: 2 })}` })}
        </Text>
      )}
    </Picture>
  );
}
