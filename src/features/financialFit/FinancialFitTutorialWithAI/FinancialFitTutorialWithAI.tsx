/*
 * Puts the sample page together from content entries: an introduction, two cards on the score, the
 * list of suggestions and a box of text. The button in the footer starts a purchase through the
 * order hook. When the hook's check does not lead straight to an order, the outcome reaches
 * `ReportStatusSheet` through `statusSheet`, and the sheet can still order through
 * `orderUnchecked`.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { ReportStatusSheet } from '../order/ReportStatusSheet';
import { useFinancialFitTutorialWithAISubmit } from '../order/useFinancialFitTutorialWithAISubmit';
import { CreditSuggestionList } from './CreditSuggestionList';
import { CREDIT_SUGGESTION_LIST } from './creditSuggestions';
import { CreditTrendCard } from './CreditTrendCard';
import { FinancialFitTutorialWithAIIDs as IDs } from './FinancialFitTutorialWithAIIDs';
import { financialFitTutorialWithAIStyle } from './financialFitTutorialWithAIStyle';
import { ScoreProgressInfoCard } from './ScoreProgressInfoCard';

/** A sample of the report, made of content alone, and the button that buys a real one. */
export function FinancialFitTutorialWithAI() {
  const styles = useThemedStyle(financialFitTutorialWithAIStyle);
  const { t, c } = useAppTranslation();
  // Decides only how the button looks and whether it counts as a commitment; the press runs `buy`
  // either way. A guest is therefore offered a login by the label, and it is the hook that has to
  // deal with a press by someone who is not logged in.
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  // These three belong together. `buy` asks first whether a report may be ordered, `statusSheet`
  // carries an answer the member has to see, and `orderUnchecked` orders without asking again.
  // That last one goes to the sheet alone, where the member has just been told of the existing
  // report.
  const { statusSheet, buy, orderUnchecked } = useFinancialFitTutorialWithAISubmit();
  // An entry carries several parts that belong together: this one gives the card its title, its
  // subtitle and its icon. The next two each give a heading and the text under it, so a change to
  // one key in the content changes both.
  const trend = c('financialfit.ai.creditscorechange');
  const advice = c('financialfit.ai.explanation.3');
  const reasons = c('financialfit.ai.explanation.4');

  return (
    <ScreenWrapper
      screenName={ScreenNames.FinancialFitTutorialWithAI}
      headerProps={{ title: t('financialfit.aifinancialfit.title') }}
      stickyFooterComponent={
        <PageFooter>
          <Button
            {...IDs.button('buy')}
            title={isAuthenticated ? t('common.buy.button') : t('common.login.button')}
            commits={isAuthenticated}
            onPress={buy}
          />
        </PageFooter>
      }
    >
      {/* With no control in it, a keyboard could not scroll the page. */}
      <View tabIndex={0} style={styles.page}>
        <Text {...IDs.text('description')} variant="md" style={styles.lead}>
          {c('financialfit.aifinancialfit.title').desc}
        </Text>
        <View style={styles.stack}>
          <CreditTrendCard
            title={trend.value}
            subtitle={trend.desc}
            iconTitle={trend.image}
            backgroundImg="waitingApprovalBackgroundInd"
          />
          <ScoreProgressInfoCard
            description={c('financialfit.ai.explanation.2').value}
            firstScore={c('financialfit.ai.firstscore').value}
            firstScoreText={c('financialfit.ai.firstscore').desc}
            secondScore={c('financialfit.ai.secondscore').value}
            secondScoreText={c('financialfit.ai.secondscore').desc}
            backgroundImg="blueAndBlackGradient"
          />
        </View>
        <CreditSuggestionList title={advice.value} description={advice.desc} product={CREDIT_SUGGESTION_LIST} />
        <View style={styles.card}>
          <Text
            {...IDs.text('infoBoxTitle')}
            role="heading"
            font="SpaceGroteskSemiBold"
            variant="md"
            color="accentText"
          >
            {reasons.value}
          </Text>
          <Text {...IDs.text('infoBoxDescription')} style={styles.line}>
            {reasons.desc}
          </Text>
        </View>
      </View>
      <ReportStatusSheet sheet={statusSheet} onOrder={orderUnchecked} />
    </ScreenWrapper>
  );
}
