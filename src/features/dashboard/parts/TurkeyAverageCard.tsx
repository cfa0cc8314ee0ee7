/*
 * Shows the country's average on a gauge card, with a title row that opens an explanation. The
 * gauge's position is computed from a constant, while the figure is a translated text, so a change
 * to one does not move the other. The title row and the bottom sheet share one sheet control, made
 * here.
 */
import { useSheet } from '@/components/BottomSheet/useSheet';
import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { calculatePercentage, FIXED_SCORE_BANDS } from '@/features/creditScore/scoreZones';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { DashboardIDs } from '../DashboardIDs';
import { GaugeCard } from './GaugeCard';
import { gaugeCardStyle } from './gaugeCardStyle';
import { NonLoginCreditScoreBottomSheet } from './NonLoginCreditScoreBottomSheet';

/** The gauge stands here, whatever number the content gives as the average. */
const GAUGE_SCORE = 1483;

/** The card of whoever has no score of their own to show. */
export function TurkeyAverageCard() {
  const styles = useThemedStyle(gaugeCardStyle);
  const { t } = useAppTranslation();
  // The same control must go to the sheet below, or a press on the title would open nothing.
  const sheet = useSheet();

  // Both arguments are constants, so the percentage is the same in each render. The title may
  // shrink to three quarters of its size to stay on one line beside the icon.
  return (
    <GaugeCard percentage={calculatePercentage(GAUGE_SCORE, FIXED_SCORE_BANDS)}>
      <TouchableOpacity onPress={() => sheet.open()} hitSlop={12} style={styles.titleRow}>
        <Text
          {...DashboardIDs.averageTitle}
          font="DMSansMedium"
          variant="md"
          color="secondaryText"
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.75}
          style={styles.title}
        >
          {t('financialreports.risklevelcreditscore')}
        </Text>
        <Icon {...DashboardIDs.averageInfo} name="infoRound" size={20} tintColor="secondaryText" />
      </TouchableOpacity>
      <Text {...DashboardIDs.averageScore} font="SpaceGroteskSemiBold" color="secondaryText" style={styles.figure}>
        {t('homepage.turkeyaveragecreditscore')}
      </Text>
      <NonLoginCreditScoreBottomSheet sheet={sheet} />
    </GaugeCard>
  );
}
