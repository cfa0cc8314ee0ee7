/*
 * Draws a card over a background picture with a limit as its headline, an optional bank count
 * beside it, and below them the debt and a progress bar. The amounts arrive as finished strings
 * and are shown as they are. The percentage comes separately, so the caller must keep it in step
 * with the two amounts.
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

import type { Numeric } from '../reportTypes';

/**
 * Apart from the picture, the title and the identifier stem, everything may be missing. Without a
 * bank count, or with an empty one, the tag and its border are left out, while the debt line and
 * the bar stay.
 */
export interface CashorNonCashLimitCardProps {
  bgVariant: ImageKey;
  title: string;
  bankCount?: string;
  totalDebt?: string;
  totalLimit?: string;
  /** The debt as a percentage of the limit. */
  progressValue?: Numeric;
  /** The stem of its identifiers. */
  accessibilityLabel: string;
}

/** A limit, and how much of it is owed. */
export function CashorNonCashLimitCard(props: CashorNonCashLimitCardProps) {
  const { bgVariant, title, bankCount, totalDebt, totalLimit, progressValue, accessibilityLabel } = props;
  const styles = useThemedStyle(limitCardStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  // Joins the stem and the element's name, so a stem of group gives group_total_limit. Two cards
  // on one screen need different stems, or their identifiers collide.
  const idsOf = (part: string) => ElementIDs.text(screen, `${accessibilityLabel}_${part}`);

  return (
    <Picture name={bgVariant} style={styles.card}>
      <View style={styles.head}>
        <CardFigure
          isHeadline
          label={title}
          value={totalLimit}
          ids={{ label: idsOf('title'), value: idsOf('total_limit') }}
        />
        {bankCount ? (
          <Text variant="xs" color="secondaryText" style={styles.tag} {...idsOf('bank_count')}>
            {bankCount}
          </Text>
        ) : null}
      </View>
      <View style={styles.debt}>
        <Text variant="xs" color="secondaryText" style={styles.label} {...idsOf('total_debt_bottom_title')}>
          {t('common.totaldebt')}
        </Text>
        <Text font="DMSansSemiBold" variant="xs" color="secondaryText" {...idsOf('total_debt')}>
          {totalDebt}
        </Text>
      </View>
      <View {...ElementIDs.container(screen, `${accessibilityLabel}_progress_bar`)}>
        <ProgressBar progress={progressValue} />
      </View>
    </Picture>
  );
}

/**
 * The tag's border appends 66 to the text colour as an alpha channel, and 0x66 of 0xff is 40%
 * opacity. This works only while secondaryText is a six-digit hex colour; a named or rgb() colour
 * would become an invalid string.
 */
const limitCardStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    card: { padding: spacing(16), borderRadius: radius.sm },
    head: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(8) },
    tag: {
      paddingHorizontal: spacing(8),
      paddingVertical: spacing(3),
      borderWidth: 1,
      borderColor: `${colors.secondaryText}66`,
      borderRadius: radius.xs,
    },
    debt: { flexDirection: 'row', gap: spacing(6), marginTop: spacing(11), marginBottom: spacing(8) },
    label: { opacity: 0.8 },
  });
