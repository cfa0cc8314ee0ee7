/*
 * Shows a cheque index as a figure on a gauge and opens a bottom sheet with the whole scale and
 * its legend when the gauge is pressed. The index arrives as a string: it is printed as it stands,
 * turned into a number for the gauge, and used to look up the describing text. An empty string
 * leads to a notice instead, with neither gauge nor sheet. The caller's ids also shape the card,
 * since the scale's ends are drawn only if ids for them are given.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { useSheet } from '@/components/BottomSheet/useSheet';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { GradientProgressCard } from '@/components/GradientProgressCard/GradientProgressCard';
import { Icon } from '@/components/Icon/Icon';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import type { ResponsiveHelpers } from '@/components/theme/responsiveHelpers';
import type { AppTheme } from '@/components/theme/themes';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { Notice } from '@/features/reports/parts/Notice';
import { clamp } from '@/services/format/numbers';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { getCheckIndexDescription } from '../../checkReportData';
import { IndexLegend } from './IndexLegend';
import { ProgressModalCard } from './ProgressModalCard';

/**
 * Ids for the card and for its sheet, supplied by the caller so that the same card can be named
 * differently from screen to screen.
 */
export interface ChequeIndexIds {
  title: ElementIdProps;
  icon: ElementIdProps;
  score: ElementIdProps;
  description: ElementIdProps;
  /** With them the card names the two ends of its scale. */
  ends?: Record<'min' | 'max', ElementIdProps>;
  /**
   * Spread last on the modal, so a prop in here wins over the modal's own settings of the same
   * name.
   */
  sheet: ElementIdProps;
  /**
   * Taken from the props of `IndexLegend`, so a change to its signature shows up here as a type
   * error.
   */
  legend: ComponentProps<typeof IndexLegend>['rowIds'];
}

/** The drawer's index on its gauge, which opens the legend; or the word that there is none. */
export function ChequeIndex({ index, ids }: { index: string; ids: ChequeIndexIds }) {
  const styles = useThemedStyle(chequeIndexStyle);
  const { responsiveHeight } = useResponsive();
  const { t, c } = useAppTranslation();
  // The press handler opens this handle and the modal below receives it; both must use the same
  // one.
  const legendSheet = useSheet();

  // This return must stay below the hooks, because React needs the same hooks in the same order
  // when an index turns up on a later render. The test is for an empty string, so '0' is truthy
  // and still gets its gauge.
  if (!index) return <Notice text={t('financialreports.cannotcalculatedcheckindexexplanation')} />;

  // Built apart from the gauge because `GradientProgressCard` takes its inside as the
  // `cardContent` prop.
  const content = (
    <Picture name="cardArcs" style={styles.content}>
      <View style={styles.title}>
        <Text font="SpaceGroteskMedium" variant="md" color="secondaryText" {...ids.title}>
          {t('financialreports.checkindex')}
        </Text>
        <Icon name="infoRound" size={18} tintColor="secondaryText" {...ids.icon} />
      </View>
      <Text font="SpaceGroteskSemiBold" color="secondaryText" style={styles.figure} {...ids.score}>
        {index}
      </Text>
      <Text variant="xs" color="secondaryText" numberOfLines={2} style={styles.description} {...ids.description}>
        {c(getCheckIndexDescription(index)).desc}
      </Text>
      {ids.ends && (
        <View style={styles.ends}>
          <Text variant="xs" color="spunPearl" {...ids.ends.min}>
            0
          </Text>
          <Text variant="xs" color="spunPearl" {...ids.ends.max}>
            1.000
          </Text>
        </View>
      )}
    </Picture>
  );

  // The gauge takes a percentage while the index runs to 1.000, hence the division by ten: '750'
  // becomes 75. `clamp` then bounds the result. The card is 200 high rather than 182 when the ends
  // are named, which makes room for their row.
  return (
    <>
      <TouchableOpacity activeOpacity={0.8} onPress={() => legendSheet.open()}>
        <GradientProgressCard
          dividerCount={3}
          percentage={clamp(Number(index) / 10)}
          cardHeight={responsiveHeight(ids.ends ? 200 : 182)}
          cardContent={content}
        />
      </TouchableOpacity>
      <CommonBottomSheetModal sheet={legendSheet} snapPoints={['70%']} showCrossBackground {...ids.sheet}>
        <View style={styles.sheet}>
          <ProgressModalCard point={index} />
          <IndexLegend rowIds={ids.legend} />
        </View>
      </CommonBottomSheetModal>
    </>
  );
}

/**
 * Only the sizes matter here, so the theme goes unread. In `ends`, the automatic top margin pushes
 * the row to the bottom of the content, whatever the height of the description above it.
 */
const chequeIndexStyle = (_: AppTheme, { spacing, fontScale, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    // The scale's ends stand clear of the gauge's knob.
    content: { flex: 1, padding: spacing(16), paddingBottom: responsiveHeight(31) },
    title: { flexDirection: 'row', alignItems: 'center', gap: spacing(6) },
    figure: { fontSize: fontScale(42), lineHeight: fontScale(42) },
    description: { lineHeight: fontScale(17), opacity: 0.85 },
    ends: { marginTop: 'auto', flexDirection: 'row', justifyContent: 'space-between' },
    sheet: { paddingHorizontal: spacing(16), paddingTop: spacing(4) },
  });
