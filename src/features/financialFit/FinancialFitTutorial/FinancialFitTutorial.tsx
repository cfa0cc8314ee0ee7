/*
 * Draws the page that explains the score report and leads to viewing or buying it, to the advisor,
 * and to tips and suggestions. The decisions lie in `useFinancialFitTutorial`: this component only
 * places its flags and handlers, while `ScoreTips` and `Suggestions` look after their own state.
 * Titles, texts and pictures of the two service cards come from content entries fetched with `c`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { ReadState } from '@/components/ReadState/ReadState';
import { RemoteSvg } from '@/components/RemoteSvg/RemoteSvg';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ScreenNames } from '@/navigation/screenNames';
import type { CmsEntry } from '@/services/content/flatMap';
import { storageUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { ReportStatusSheet } from '../order/ReportStatusSheet';
import { FinancialFitTutorialIDs as IDs } from './FinancialFitTutorialIDs';
import { financialFitTutorialStyle } from './financialFitTutorialStyle';
import { ScoreTips } from './ScoreTips';
import { Suggestions } from './Suggestions';
import { useFinancialFitTutorial } from './useFinancialFitTutorial';

export function FinancialFitTutorial() {
  const styles = useThemedStyle(financialFitTutorialStyle);
  const { t, c } = useAppTranslation();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  // `isReportOffered` governs the whole report card, so a failed history is reported only where
  // the card with its view and buy buttons is shown. `failedHistory` is itself the read handed to
  // `ReadState`, and when it is absent nothing is drawn below the buttons.
  const { isReportOffered, failedHistory, statusSheet, orderUnchecked, onView, onBuy, openAdvisor } =
    useFinancialFitTutorial();

  // `ReportStatusSheet` stands outside the scroll of cards and is rendered whether or not the
  // report is offered; `statusSheet` drives it, and ordering from it runs `orderUnchecked`, not
  // the `onBuy` of the card.
  return (
    <ScreenWrapper screenName={ScreenNames.FinancialFitTutorial}>
      <View style={styles.page}>
        <Text {...IDs.introduction} variant="md" style={styles.lead}>
          {t('financialfit.explanation.1')}
        </Text>
        <View style={styles.stack}>
          {isReportOffered && (
            <ServiceBlock entry={c('financialfit.aifinancialfit')}>
              <View style={styles.row}>
                <Button
                  {...IDs.view}
                  variant="outline"
                  size="md"
                  title={t('common.view.button')}
                  onPress={onView}
                  customStyle={styles.fill}
                />
                <Button
                  {...IDs.buy}
                  size="md"
                  title={t('common.buy.button')}
                  commits={isAuthenticated}
                  onPress={onBuy}
                  customStyle={styles.fill}
                />
              </View>
              {failedHistory && (
                <ReadState
                  read={failedHistory}
                  compact
                  texts={{ failed: t('financialfit.history.failed') }}
                  style={styles.failure}
                />
              )}
            </ServiceBlock>
          )}
          <ServiceBlock entry={c('financialfit.noteadvisor')}>
            <Button
              {...IDs.buy}
              variant="outline"
              size="md"
              title={t('common.detailedinformation.button')}
              onPress={openAdvisor}
            />
          </ServiceBlock>
          <ScoreTips />
        </View>
        <Suggestions />
      </View>
      <ReportStatusSheet sheet={statusSheet} onOrder={orderUnchecked} />
    </ScreenWrapper>
  );
}

/**
 * One card for a service: picture, title and text from the content entry, with the caller's
 * buttons below. Both cards carry the same title and text IDs, so a lookup by either finds two
 * elements while the report is offered.
 */
function ServiceBlock({ entry: { image, value, desc }, children }: { entry: CmsEntry; children: ReactNode }) {
  const styles = useThemedStyle(financialFitTutorialStyle);

  // An entry without a picture keeps its empty disc, so the texts stay aligned with those of the
  // other card. The picture's name becomes an address through `storageUri` only when there is one.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <IconDisc size={48} color="body600">
          {image ? <RemoteSvg uri={storageUri(image)} /> : null}
        </IconDisc>
        <View style={[styles.fill, styles.texts]}>
          <Text {...IDs.blockTitle} role="heading" font="SpaceGroteskSemiBold" variant="md">
            {value}
          </Text>
          <Text {...IDs.blockText} color="body500" style={styles.line}>
            {desc}
          </Text>
        </View>
      </View>
      {children}
    </View>
  );
}
