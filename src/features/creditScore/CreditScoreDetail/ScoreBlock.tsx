import { View } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { GradientProgressCard } from '@/components/GradientProgressCard/GradientProgressCard';
import { Icon } from '@/components/Icon/Icon';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CREDIT_SCORE_DETAIL_STRINGS as STRINGS } from '../creditScoreStrings';
import { ScoreFigure } from '../parts/ScoreFigure';
import { ScoreScaleSheet } from '../parts/ScoreScaleSheet';
import { calculatePercentage, FIXED_SCORE_BANDS, getScoreText, getScoreTitle } from '../scoreZones';
import { creditScoreDetailStyle } from './creditScoreDetailStyle';

/** The score on its gauge, or the reason why none could be given. */
export function ScoreBlock({ report }: { report: ReportDetail }) {
  const styles = useThemedStyle(creditScoreDetailStyle);
  if (!report.exclusionCode) {
    return <ScoreCard score={Number(report.creditReportBean?.creditPointAreaBean?.creditPoint) || 0} />;
  }

  return (
    <View style={[styles.card, styles.notice]}>
      <View style={styles.noticeDisc}>
        <Icon name="warning" size={24} tintColor="orange" />
      </View>
      <Text font="DMSansMedium" style={[styles.wide, styles.paragraph]}>
        {report.exclusionCodeExplanation}
      </Text>
    </View>
  );
}

function ScoreCard({ score }: { score: number }) {
  const styles = useThemedStyle(creditScoreDetailStyle);
  const { responsiveHeight } = useResponsive();
  const { t } = useAppTranslation();
  const scaleSheet = useSheet();

  const content = (
    <Picture name="cardArcs" style={styles.score}>
      <View style={styles.line}>
        <Text font="SpaceGroteskMedium" variant="md" color="secondaryText">
          {t(getScoreTitle(score)) || STRINGS.SCORE_ZONE_TITLE}
        </Text>
        <TouchableOpacity aria-label="Not aralıkları" hitSlop={13} onPress={() => scaleSheet.open()}>
          <Icon name="info" size={18} tintColor="secondaryText" />
        </TouchableOpacity>
      </View>
      <ScoreFigure score={score} style={styles.figure} />
      <Text variant="xs" color="secondaryText" numberOfLines={3} style={styles.advice}>
        {t(getScoreText(score)) || STRINGS.SCORE_ZONE_DESCRIPTION}
      </Text>
    </Picture>
  );

  return (
    <>
      <GradientProgressCard
        dividerCount={4}
        percentage={calculatePercentage(score, FIXED_SCORE_BANDS)}
        cardHeight={responsiveHeight(182)}
        cardContent={content}
      />
      <ScoreScaleSheet sheet={scaleSheet}>
        <ScoreFigure score={score} />
      </ScoreScaleSheet>
    </>
  );
}
