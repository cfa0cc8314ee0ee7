/*
 * Draws the dashboard's section on a company's cheque index: a heading with a link to the report,
 * the number of unpaid cheques, a gauge, and a bottom sheet that explains the index. The state of
 * the read decides first between an error section, nothing and the summary. The summary hands the
 * same index and ranges to the gauge face and to the sheet, and both take the end of the scale
 * from scaleEndOf, so they agree on it. The sheet is opened by the info button on the face,
 * through a callback.
 */
import { View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { useSheet } from '@/components/BottomSheet/useSheet';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { GradientProgressCard } from '@/components/GradientProgressCard/GradientProgressCard';
import { IconButton } from '@/components/IconButton/IconButton';
import { UnreadSection } from '@/components/ReadState/UnreadSection';
import type { Read } from '@/components/screenHooks/useRead';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ScaleCard } from '@/features/creditScore/parts/ScaleCard';
import { ScoreFigure } from '@/features/creditScore/parts/ScoreFigure';
import type { ScoreRange } from '@/features/reports/reportTypes';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { ChequeSummary } from '../../dashboardReplies';
import { cashCheckSummaryCardStyle } from './cashCheckSummaryCardStyle';
import { CashCheckTutorialSheet } from './CashCheckTutorialSheet';
import { gaugePercentageOf, performanceKeyOf, scaleEndOf } from './chequeIndex';

/**
 * Shared by the gauge and the scale in the sheet, so that both are divided alike.
 */
const DIVIDERS = 3;

/**
 * The index stays a string because it may be no number, such as '-', and is then drawn as it is.
 * The order of the ranges matters: the last one's max is the end of the scale.
 */
interface IndexProps {
  index: string;
  ranges: ScoreRange[];
}

/** Nothing for a company without an index, or one whose index the server will not tell. */
export function CashCheckSummaryCard({ read }: { read: Read<ChequeSummary | null> }) {
  const { t } = useAppTranslation();

  // A failed read keeps the section's title and passes the read on, so that a failure does not
  // look like a company without an index, for which the next line draws nothing.
  if (read.kind === 'failed') return <UnreadSection title={t('homepage.checksummary')} read={read} />;
  return read.value ? <Summary {...read.value} /> : null;
}

/**
 * A component of its own, so that its hooks run only once there is a value to show. A falsy
 * unpaidCount is drawn as '-'. The gauge's percentage is measured against the last range: index
 * '750' with a last max of 900 gives 750 * 100 / 900, about 83.
 */
function Summary({ index, unpaidCount, reportDate, referenceNo, ranges }: ChequeSummary) {
  const styles = useThemedStyle(cashCheckSummaryCardStyle);
  const { responsiveHeight } = useResponsive();
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  // One handle joins the two ends: the face's info button calls open() on it, and the modal below
  // receives it.
  const sheet = useSheet();

  return (
    <View>
      <SectionHeader
        title={t('homepage.checksummary')}
        titleIds={ElementIDs.text(screen, 'cashCheckComponentTitle')}
        link={{
          label: t('homepage.financialcompass.viewdetail.link'),
          // The summary's own referenceNo goes along as the parameter of the detail screen.
          onPress: () => navigate(ScreenNames.CheckReportDetail, { referenceNo }),
          buttonIds: ElementIDs.button(screen, 'cashCheckDetailLink'),
          ids: ElementIDs.text(screen, 'cashCheckDetailLinkTitle'),
        }}
      />
      <View style={styles.unpaid}>
        <Text
          color="body500"
          {...ElementIDs.text(screen, 'cashCheckUnpaidCheksTitle')}
        >{`${t('homepage.numberofunpaidchecks')}:`}</Text>
        <Text
          font="DMSansSemiBold"
          {...ElementIDs.text(screen, 'cashCheckUnpaidCheksCount')}
        >{` ${unpaidCount || '-'}`}</Text>
      </View>
      <GradientProgressCard
        cardHeight={responsiveHeight(192)}
        dividerCount={DIVIDERS}
        reportCreateDate={reportDate}
        percentage={gaugePercentageOf(index, scaleEndOf(ranges))}
        cardContent={<GaugeFace index={index} ranges={ranges} onInfoPress={() => sheet.open()} />}
      />
      <CommonBottomSheetModal sheet={sheet} snapPoints={['68%']} showCrossBackground isPadding={false}>
        <IndexExplanation index={index} ranges={ranges} />
      </CommonBottomSheetModal>
    </View>
  );
}

/**
 * Drawn as the content of the gauge card. The sentence follows performanceKeyOf, which gives an
 * empty key for an index it cannot read. The row with 0 and the scale's end appears only when the
 * server sent ranges; without them the gauge still fills, on the usual scale of 1000, but names no
 * ends.
 */
function GaugeFace({ index, ranges, onInfoPress }: IndexProps & { onInfoPress: () => void }) {
  const styles = useThemedStyle(cashCheckSummaryCardStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  // Returns props to spread into a Text; id('Index') stands for the name cashCheckCardIndex.
  const id = (name: string) => ElementIDs.text(screen, `cashCheckCard${name}`);

  return (
    <View style={styles.face}>
      <View style={styles.faceTitle}>
        <Text color="secondaryText" {...id('Title')}>
          {t('homepage.checkindex')}
        </Text>
        <IconButton
          aria-label={t('info.button')}
          iconName="infoRound"
          size={24}
          tintColor="secondaryText"
          onPress={onInfoPress}
          {...ElementIDs.button(screen, 'cashCheckCardSheetButton')}
        />
      </View>
      <Text font="SpaceGroteskSemiBold" variant="xxl" color="secondaryText" {...id('Index')}>
        {index}
      </Text>
      <Text variant="xs" color="secondaryText" numberOfLines={3} style={styles.performance} {...id('Content')}>
        {t(performanceKeyOf(index))}
      </Text>
      {ranges.length > 0 && (
        <View style={styles.scaleEnds}>
          <Text variant="xs" color="secondaryText" {...id('MeterStart')}>
            0
          </Text>
          <Text variant="xs" color="secondaryText" {...id('MeterEnd')}>
            {scaleEndOf(ranges)}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * The content of the sheet: the index on its scale, then the legend of the ranges.
 */
function IndexExplanation({ index, ranges }: IndexProps) {
  const styles = useThemedStyle(cashCheckSummaryCardStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  // Worked out once for the scale and the figure on it. With a last max of 900 the figure reads
  // '750 / 900'; without ranges it reads '750 / 1000'.
  const scaleEnd = scaleEndOf(ranges);

  return (
    <View style={styles.explanation}>
      <ScaleCard
        max={scaleEnd}
        dividerCount={DIVIDERS}
        description={t('financialreports.increasecheckindexinfo')}
        ids={{ description: ElementIDs.text(screen, 'cashCheckSheetCardContent') }}
      >
        <ScoreFigure score={index} max={scaleEnd} {...ElementIDs.text(screen, 'cashCheckSheetCardIndex')} />
      </ScaleCard>
      <CashCheckTutorialSheet dividedList={ranges} />
    </View>
  );
}
