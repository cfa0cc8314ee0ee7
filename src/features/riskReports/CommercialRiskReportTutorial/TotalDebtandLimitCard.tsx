/*
 * Draws a card with a headline ratio, the debt behind it and a progress bar. Whether a total limit
 * is given decides the middle row: debt and limit side by side, or the debt alone as a line of
 * label and value. The amounts and the ratio arrive as finished text and are shown as they are.
 */
import { StyleSheet, View } from 'react-native';

import { CardFigure } from '@/components/CardFigure/CardFigure';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import type { ImageKey } from '@/components/Picture/Images';
import { Picture } from '@/components/Picture/Picture';
import { ProgressBar } from '@/components/ProgressBar/ProgressBar';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface TotalDebtandLimitCardProps {
  bgVariant: ImageKey;
  title: string;
  /**
   * Not derived from progressValue: the caller keeps the two in step, as with '%55' and 55.
   */
  ratio: string;
  totalDebt: string;
  /**
   * When this is left out or empty, the card falls back to the single line for the debt.
   */
  totalLimit?: string;
  progressValue: number;
  /** The stem of its identifiers. */
  accessibilityLabel: string;
}

/** A company's debt as a share of its limit. */
export function TotalDebtandLimitCard(props: TotalDebtandLimitCardProps) {
  const { bgVariant, title, ratio, totalDebt, totalLimit, progressValue, accessibilityLabel } = props;
  const styles = useThemedStyle(totalDebtandLimitCardStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  // Makes the pair of identifiers for one figure. With the stem 'credit_debts', the names 'title'
  // and 'ratio' become 'credit_debts_title' and 'credit_debts_ratio'.
  const idsOf = (label: string, value: string) => ({
    label: ElementIDs.text(screen, `${accessibilityLabel}_${label}`),
    value: ElementIDs.text(screen, `${accessibilityLabel}_${value}`),
  });
  // Made ahead of the branches because both use it, so the debt keeps the same identifiers with or
  // without a limit.
  const debtIds = idsOf('totalDebt_title', 'debt_value');

  return (
    <Picture name={bgVariant} style={styles.card}>
      <View style={styles.row}>
        <CardFigure isHeadline label={title} value={ratio} ids={idsOf('title', 'ratio')} />
      </View>
      {totalLimit ? (
        <View style={styles.row}>
          <CardFigure label={t('common.totaldebt')} value={totalDebt} ids={debtIds} />
          <CardFigure
            label={t('common.totallimit')}
            value={totalLimit}
            ids={idsOf('totalLimit_title', 'limit_value')}
          />
        </View>
      ) : (
        <View style={styles.row}>
          <Text variant="xs" color="secondaryText" style={styles.label} {...debtIds.label}>
            {`${t('common.totaldebt')}:`}
          </Text>
          <Text font="DMSansSemiBold" variant="xs" color="secondaryText" {...debtIds.value}>
            {totalDebt}
          </Text>
        </View>
      )}
      <ProgressBar progress={progressValue} />
    </Picture>
  );
}

/**
 * The row style serves all three layouts of a row; the faded label belongs to the single-line form
 * alone, where label and value are plain texts and not a CardFigure.
 */
const totalDebtandLimitCardStyle = ({ radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    card: { gap: spacing(10), padding: spacing(16), borderRadius: radius.sm },
    row: { flexDirection: 'row', gap: spacing(6) },
    label: { opacity: 0.8 },
  });
