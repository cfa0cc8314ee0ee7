/*
 * Shows the step from one score to a better one: a sentence on top, and below it the first score,
 * an arrow and the second score in larger type with its own text.
 */
import { View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import type { ImageKey } from '@/components/Picture/Images';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { FinancialFitTutorialWithAIIDs as IDs } from './FinancialFitTutorialWithAIIDs';
import { financialFitTutorialWithAIStyle } from './financialFitTutorialWithAIStyle';

/**
 * The scores are texts from the content and are not compared. The upward arrow and the colour of
 * the second score are fixed, so the card suits only a second score that is the higher one.
 */
interface ScoreProgressInfoCardProps {
  description?: string;
  firstScore?: string;
  firstScoreText?: string;
  secondScore?: string;
  secondScoreText?: string;
  backgroundImg: ImageKey;
}

export function ScoreProgressInfoCard(props: ScoreProgressInfoCardProps) {
  // The first score and its text are joined in a template, which would print a missing one as the
  // word "undefined"; hence their defaults. The other texts are rendered as children, where
  // undefined simply shows nothing.
  const { description, firstScore = '', firstScoreText = '', secondScore, secondScoreText, backgroundImg } = props;
  // Both sides of the arrow use `shrinking`, so a long text wraps within the card and does not
  // push the arrow or the other side out of it.
  const styles = useThemedStyle(financialFitTutorialWithAIStyle);

  return (
    <Picture name={backgroundImg} style={styles.darkCard}>
      <Text {...IDs.text('ScoreProgressInfoCardTitle')} color="secondaryText" style={styles.line}>
        {description}
      </Text>
      <View style={styles.scores}>
        <Text
          {...IDs.text('ScoreProgressInfoCardFirstScoreText')}
          font="SpaceGroteskSemiBold"
          variant="md"
          color="secondaryText"
          numberOfLines={2}
          style={styles.shrinking}
        >
          {`${firstScore} ${firstScoreText}`}
        </Text>
        <Icon name="next" size={24} tintColor="secondaryText" />
        <View style={styles.shrinking}>
          <View style={styles.secondScore}>
            <Text
              {...IDs.text('ScoreProgressInfoCardsecondScore')}
              font="SpaceGroteskSemiBold"
              variant="xxl"
              color="malachite"
              numberOfLines={2}
            >
              {secondScore}
            </Text>
            <Icon name="arrowUpRound" size={24} tintColor="malachite" />
          </View>
          <Text {...IDs.text('ScoreProgressInfoCardSecondScoreText')} font="DMSansMedium" color="malachite">
            {secondScoreText}
          </Text>
        </View>
      </View>
    </Picture>
  );
}
