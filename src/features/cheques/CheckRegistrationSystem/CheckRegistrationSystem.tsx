/*
 * Shows the registered cheques in two tabs, as a paged list under a head with totals and a due
 * reminder. `useCheckRegistrationSystem` owns the tab, the list and the date, and this screen
 * turns them into cards, an empty notice and a footer button. `PagedList` receives the whole list
 * state, while totals and reminder are picked out here for the header.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { EmptySentence } from '@/components/Empty/EmptySentence';
import { Icon } from '@/components/Icon/Icon';
import { PagedList } from '@/components/PagedList/PagedList';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Tab } from '@/components/Tab/Tab';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ScreenNames } from '@/navigation/screenNames';
import { isGiven } from '@/services/api/isGiven';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { amountTextOf } from '../checkTexts';
import { CHECK_TAB_TYPES } from '../chequeCodes';
import { CheckInfoCard, CheckInfoCardPair } from '../parts/CheckInfoCard';
import { ReminderDialog } from '../parts/ReminderDialog';
import { CheckDetailCard } from './CheckDetailCard';
import { CHECK_TABS, type CheckTabRow } from './checkList';
import { CheckRegistrationSystemIDs as IDs } from './CheckRegistrationSystemIDs';
import { checkRegistrationSystemStyle } from './checkRegistrationSystemStyle';
import { useCheckRegistrationSystem } from './useCheckRegistrationSystem';

export function CheckRegistrationSystem() {
  const styles = useThemedStyle(checkRegistrationSystemStyle);
  const { t } = useAppTranslation();
  const { tab, tabIndex, list, today, reminder, handleTabChange, handleNewCheckRegistration, handleCheckDetailPress } =
    useCheckRegistrationSystem();
  // Totals need at least two rows, since a single cheque's card already shows its amount. While
  // nothing is held, `value` is undefined and there are none either.
  const totals = list.value && list.value.length > 1 ? list.totals : undefined;

  // Registration starts from the first tab only; on the other one this is `false`. The button is
  // off while the list loads but works again after a failure.
  const footer = tab.key === CHECK_TAB_TYPES.MY_REGISTERED_CHECKS && (
    <PageFooter>
      <Button
        title={t('checkregistersystem.registernewcheck.button')}
        disabled={list.kind === 'loading'}
        onPress={handleNewCheckRegistration}
        {...IDs('newCheckButton', tab.key)}
      />
    </PageFooter>
  );

  // The list header is null, not an empty `Head`, when there is neither total nor reminder: an
  // empty view would still take up the `gap` of the rows. A row's index goes to the card for its
  // test ids.
  return (
    <ScreenWrapper
      screenName={ScreenNames.CheckRegistrationSystem}
      headerProps={{ title: 'Çek Kayıt Sistemi', animatedHeader: false }}
      stickyFooterComponent={footer}
      style={styles.page}
    >
      <View {...IDs('tabContainer', tab.key)}>
        <Tab tabs={CHECK_TABS} activeTab={tabIndex} onChangeTab={handleTabChange} />
      </View>
      <PagedList
        list={list}
        initialNumToRender={8}
        contentContainerStyle={styles.rows}
        ListHeaderComponent={totals || reminder ? <Head {...{ tab, totals, reminder }} /> : null}
        renderRow={(check, index) => (
          <CheckDetailCard {...{ check, tab, index, today }} onPress={() => handleCheckDetailPress(check)} />
        )}
        empty={<NoCheques tab={tab} />}
      />
    </ScreenWrapper>
  );
}

/**
 * Taken from the hook's return type, so the props of `Head` follow a change to the hook.
 */
type Controller = ReturnType<typeof useCheckRegistrationSystem>;

/**
 * Totals and reminder appear independently of each other, so a single cheque due in 12 days gives
 * a reminder without totals. The message names the amount if the cheque has one; otherwise a text
 * with the days alone is chosen, so that no dash lands in the sentence.
 */
function Head({ tab, totals, reminder }: Pick<Controller, 'tab' | 'reminder'> & Pick<Controller['list'], 'totals'>) {
  const styles = useThemedStyle(checkRegistrationSystemStyle);
  const { t } = useAppTranslation();

  return (
    <View style={styles.head}>
      {totals && (
        <CheckInfoCardPair>
          <CheckInfoCard
            idKey="totalCheckCount"
            title={t('checkregistersystem.totalnumofchecks')}
            value={totals.count}
          />
          <CheckInfoCard
            idKey="totalCheckAmount"
            title={t('checkregistersystem.totalcheckamount')}
            value={totals.amount}
            showInfoIcon
            infoContent={t(tab.totalInfo)}
          />
        </CheckInfoCardPair>
      )}
      {reminder && (
        <ReminderDialog
          visible
          message={t(
            isGiven(reminder.check.checkAmount)
              ? 'checkregistersystem.daysleftuntilduedatewithamount'
              : 'checkregistersystem.daysleftuntilduedate',
            {
              count: reminder.days,
              amount: amountTextOf(reminder.check.checkAmount, reminder.check.checkCurrencyType),
            },
          )}
          {...IDs('dueReminderMessage')}
        />
      )}
    </View>
  );
}

/**
 * Icon and sentence both come from the tab's row, since the tabs list different kinds of cheques.
 */
function NoCheques({ tab }: { tab: CheckTabRow }) {
  const styles = useThemedStyle(checkRegistrationSystemStyle);
  const { t } = useAppTranslation();

  return (
    <View role="status" style={styles.empty}>
      <Icon name={tab.emptyIcon} size={80} color="accentText" strokeWidth={1} />
      <EmptySentence {...IDs('emptyStateText', tab.key)}>{t(tab.emptyText)}</EmptySentence>
    </View>
  );
}
