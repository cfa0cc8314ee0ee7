/*
 * Shows sample cards of credit products, each with an amount, a caption and a two-coloured bar.
 * All texts come from the translated content, and so does the bar: reviewRatio reads the numbers
 * out of the amount and the caption. Editing a caption or an amount in the content therefore also
 * moves the bar.
 */
import { StyleSheet, View } from 'react-native';

import { CardFigure } from '@/components/CardFigure/CardFigure';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { SampleBlock } from '@/features/reports/productPage/SampleBlock';
import { clamp, LIRA_SUFFIX } from '@/services/format';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { reviewRatio } from './reviewRatio';

/** The description of `titleKey` is the card's amount. */
const CARDS = [
  {
    name: 'credit_debts',
    ground: 'navyGradient_2',
    titleKey: 'financialreports.creditdebts.title',
    captionKey: 'financialreports.riskreporttutorial.explanation.4',
  },
  {
    name: 'credit_card_limits',
    ground: 'background',
    titleKey: 'financialreports.limitsofcreditcards.title',
    captionKey: 'financialreports.riskreporttutorial.explanation.5',
  },
  {
    name: 'kmh_limits',
    ground: 'navyGradient',
    titleKey: 'financialreports.additionalaccounts.title',
    captionKey: 'financialreports.riskreporttutorial.explanation.6',
  },
] as const;

/** Samples of a person's loans, cards and overdraft accounts. */
export function ReviewCards() {
  const { t, c } = useAppTranslation();

  return (
    <SampleBlock
      title={t('financialreports.reviewyourcreditproducts.title')}
      description={c('financialreports.reviewyourcreditproducts.title').desc}
    >
      {CARDS.map(card => (
        <ReviewCard key={card.name} {...card} />
      ))}
    </SampleBlock>
  );
}

function ReviewCard({ name, ground, titleKey, captionKey }: (typeof CARDS)[number]) {
  const styles = useThemedStyle(reviewCardStyle);
  const { t, c } = useAppTranslation();
  const screen = useScreenPart();
  // Prefixes the part with the card's name, as in credit_debts_price, which keeps the IDs of the
  // cards apart on one screen.
  const idsOf = (part: string) => ElementIDs.text(screen, `${name}_${part}`);
  // May be undefined. The card then shows the lira suffix alone, and reviewRatio falls back to 30.
  const price = c(titleKey).desc;

  // An amount of "1.000" and a caption whose one number is 250 give 1000 * 250 / 1000 = 250, then
  // 25, so the red part is 25% wide. The dot is dropped as a separator, but a comma is kept and
  // makes the number unreadable, which gives 30. Digits are joined across the whole caption, so it
  // should hold a single number.
  return (
    <Picture name={ground} style={styles.card}>
      <View style={styles.head}>
        <CardFigure
          isHeadline
          label={t(titleKey)}
          value={(price ?? '') + LIRA_SUFFIX}
          ids={{ label: idsOf('title'), value: idsOf('price') }}
        />
      </View>
      <Text variant="xs" color="secondaryText" style={styles.caption} {...idsOf('bottomText')}>
        {t(captionKey)}
      </Text>
      <View style={styles.bar}>
        <View style={[styles.owed, { width: `${clamp(reviewRatio(price, t(captionKey)))}%` }]} />
      </View>
    </Picture>
  );
}

/**
 * The bar's own background is the green part. The red part lies over it from the right because of
 * flex-end, its flex fills the height, and overflow hidden clips it to the rounded ends.
 */
const reviewCardStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    card: { padding: spacing(16), borderRadius: radius.sm },
    head: { flexDirection: 'row' },
    caption: { marginTop: spacing(11), marginBottom: spacing(8) },
    bar: { alignItems: 'flex-end', height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: colors.malachite },
    owed: { flex: 1, backgroundColor: colors.error },
  });
