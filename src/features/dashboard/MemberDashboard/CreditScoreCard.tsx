/*
 * Draws the member's score on a gauge, with its status, its date and a sheet explaining the scale.
 * All figures come from the credit note in the props; the only thing the card controls itself is
 * the sheet, which the info button opens.
 */
import { View } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { IconButton } from '@/components/IconButton/IconButton';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { ScoreFigure } from '@/features/creditScore/parts/ScoreFigure';
import { ScoreScaleSheet } from '@/features/creditScore/parts/ScoreScaleSheet';
import { MAX_CREDIT_POINT } from '@/features/reports/scoreScale';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { DashboardIDs } from '../DashboardIDs';
import type { CreditNote } from '../dashboardReplies';
import { GaugeCard } from '../parts/GaugeCard';
import { gaugeCardStyle } from '../parts/gaugeCardStyle';

interface CreditScoreCardProps {
  /**
   * Has to be read already: the card has no loading or failed state of its own.
   */
  note: CreditNote;
  /**
   * Called by the link only, which is drawn when the note has a detailed view.
   */
  onDetailedView: () => void;
}

/** The member's own score, and the sheet that explains it. */
export function CreditScoreCard({ note, onDetailedView }: CreditScoreCardProps) {
  // The gauge is filled from averageScoreBar, not worked out from creditScore, so the two must
  // come from the same note. The status is a translation key; without one the title is blank but
  // still holds its place in the row. The detailed view flag also picks the label of the date.
  const { creditScore, creditNoteStatus, averageScoreBar, reportCreateDate, hasDetailedView } = note;
  const styles = useThemedStyle(gaugeCardStyle);
  const { t } = useAppTranslation();
  // Stays closed until the info button opens it, and repeats the same score above or within the
  // scale through ScoreFigure.
  const sheet = useSheet();

  // The score and its maximum form one accessible element, so a screen reader speaks them
  // together. A missing date is shown as a dash.
  return (
    <GaugeCard percentage={averageScoreBar}>
      <View style={styles.titleRow}>
        <Text
          {...DashboardIDs.zoneTitle}
          font="DMSansMedium"
          variant="md"
          color="secondaryText"
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.75}
          style={styles.title}
        >
          {`${creditNoteStatus ? t(creditNoteStatus) : ''} `}
        </Text>
        <IconButton
          aria-label={t('info.button')}
          {...DashboardIDs.zoneInfo}
          iconName="infoRound"
          size={20}
          tintColor="secondaryText"
          onPress={() => sheet.open()}
        />
        {hasDetailedView && (
          <TouchableOpacity {...DashboardIDs.detailedView} onPress={onDetailedView} hitSlop={12} style={styles.link}>
            <Text font="DMSansMedium" color="secondaryText" underlined>
              {t('homepage.viewcreditscore.button')}
            </Text>
          </TouchableOpacity>
        )}
      </View>
      <View accessible style={styles.figureRow}>
        <Text {...DashboardIDs.score} font="SpaceGroteskSemiBold" color="secondaryText" style={styles.figure}>
          {creditScore}
        </Text>
        <Text font="SpaceGroteskRegular" variant="md" color="#FFFFFFD9">{` / ${MAX_CREDIT_POINT}`}</Text>
      </View>
      <Text {...DashboardIDs.reportDate} variant="xs" color="#FFFFFFD9">
        {`${t(hasDetailedView ? 'Son rapor tarihi' : 'Son Güncelleme Tarihi')}: ${reportCreateDate || '-'}`}
      </Text>
      <ScoreScaleSheet sheet={sheet}>
        <ScoreFigure score={creditScore} />
      </ScoreScaleSheet>
    </GaugeCard>
  );
}
