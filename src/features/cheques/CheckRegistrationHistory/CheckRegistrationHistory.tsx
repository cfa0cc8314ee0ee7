/*
 * Shows the recorded changes of one cheque registration, each as a box with its time, the names of
 * the fields that changed and the cheque's details after the change. The request id comes from the
 * route; `readHistory` turns the reply into entries, and the page draws one summary for each. The
 * read itself also goes to `ReadState`, below the entries.
 */
import { View } from 'react-native';

import { BankLogo } from '@/components/BankLogo/BankLogo';
import { KeyboardScrollView } from '@/components/KeyboardScrollView/KeyboardScrollView';
import { ReadState } from '@/components/ReadState/ReadState';
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { eftLogoUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { kkckService } from '../kkckService';
import { LabelledRows } from '../parts/LabelledRows';
import { recordPageStyle } from '../parts/recordPageStyle';
import { readHistory, type HistoryEntry } from './historyEntries';

/**
 * The one page this screen requests: up to 20 movements, with no request for a second page.
 */
const FIRST_PAGE = { movementCount: 20, pageNumber: 1 };

export function CheckRegistrationHistory({ route }: ScreenProps<'CheckRegistrationHistory'>) {
  const { requestId, checkEftCode, checkBankName } = route.params ?? {};
  const styles = useThemedStyle(recordPageStyle);
  const { t } = useAppTranslation();
  // Without a request id nothing is fetched, and the bank logo is left out as well. `route.params`
  // may be missing altogether, hence the empty object it falls back to.
  const history = useRead(
    kkckService.endpoints.CheckHistory,
    requestId ? { ...FIRST_PAGE, requestId } : SKIP,
    readHistory,
  );

  // An entry has no id of its own, so its position serves as the key. That holds while the entries
  // are drawn in the order read and carry no state.
  return (
    <ScreenWrapper
      screenName={ScreenNames.CheckRegistrationHistory}
      headerProps={{ title: t('checkregistersystem.checkregisterhistory'), animatedHeader: false }}
      style={styles.body}
    >
      <KeyboardScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {requestId ? <BankLogo variant="page" uri={eftLogoUri(checkEftCode)} name={checkBankName} /> : null}
        {history.value?.map((entry, index) => (
          <CheckHistorySummary key={index} {...entry} />
        ))}
        <ReadState read={history} />
      </KeyboardScrollView>
    </ScreenWrapper>
  );
}

/**
 * Draws the changed rows twice: by name in the head, then with their values among all the rows
 * below. An entry without a changed row has just its time in the head.
 */
function CheckHistorySummary({ processTime, rows }: HistoryEntry) {
  const styles = useThemedStyle(recordPageStyle);
  const { t } = useAppTranslation();
  const changes = rows.filter(({ isChanged }) => isChanged);

  return (
    <View style={styles.box}>
      <View style={styles.entryHead}>
        <Text
          testID="CheckHistorySummary_dateText_dateText"
          font="SpaceGroteskSemiBold"
          variant="md"
          color="accentText"
        >
          {processTime}
        </Text>
        {changes.map(({ key, label }) => (
          <View key={key} style={styles.change}>
            <View style={styles.dot} />
            <Text testID="CheckHistorySummary_changeText_changeText" style={styles.changeText}>
              {`${t(label)} ${t('checkregistersystem.updated')}`}
            </Text>
          </View>
        ))}
      </View>
      <LabelledRows owner="CheckHistorySummary" rows={rows} />
    </View>
  );
}
