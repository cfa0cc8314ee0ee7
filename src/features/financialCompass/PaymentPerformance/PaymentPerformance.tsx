/*
 * Lists the months of the pressed product that pass the period and status filters, each with an
 * icon for how it was paid. Three screens share the one component and differ in the product kind
 * that they give it. The filter keys live in that component, so a change in `MonthFilters` redraws
 * the list at once. When no month passes, a sentence that depends on the chosen status takes the
 * list's place.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { EmptyRing } from '@/components/Empty/EmptyRing';
import { EmptySentence } from '@/components/Empty/EmptySentence';
import { Icon } from '@/components/Icon/Icon';
import { IconButton } from '@/components/IconButton/IconButton';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { clearError } from '@/store/errorSection';
import { useAppDispatch } from '@/store/hooks';

import type { PressedProductParams } from '../financialCompassRoutes';
import { compassStyle } from '../parts/compassStyle';
import { usePressedProduct } from '../productKinds';
import type { PaymentMonth, ProductKind } from '../products';
import { MonthFilters } from './MonthFilters';
import { ALL, DEFAULT_PERIOD, emptyFilterText, filterMonths, statusIconOf, statusLabelOf } from './paymentFilters';
import { paymentPerformanceStyle } from './paymentPerformanceStyle';

/**
 * The screens pass their route parameters straight on. Where those leave out `isThirdPerson`, the
 * shared component takes it as true and words an empty result as being about somebody else.
 */
export const PaymentPerformanceDetail = ({ route }: ScreenProps<'PaymentPerformanceDetail'>) => (
  <PaymentPerformance kind="card" {...route.params} />
);
export const CreditsPaymentPerformanceDetail = ({ route }: ScreenProps<'CreditsPaymentPerformanceDetail'>) => (
  <PaymentPerformance kind="loan" {...route.params} />
);
export const OverdraftAccountPaymentPerformanceDetail = ({
  route,
}: ScreenProps<'OverdraftAccountPaymentPerformanceDetail'>) => (
  <PaymentPerformance kind="overdraft" {...route.params} />
);

/** How each reported month of the pressed product was paid. */
function PaymentPerformance({ kind, isThirdPerson = true }: PressedProductParams & { kind: ProductKind }) {
  const styles = useThemedStyle(compassStyle);
  const { t } = useAppTranslation();
  // The product is looked up by kind and not taken from the route, so this relies on one having
  // been pressed.
  const { performance } = usePressedProduct(kind);
  const [period, setPeriod] = useState(DEFAULT_PERIOD);
  const [status, setStatus] = useState(ALL);
  // Both filters must hold. The default period of 6 with June as the newest reported month starts
  // at January, since the newest month itself counts as one of the six.
  const months = filterMonths(performance.months, period, status);

  return (
    <View style={styles.page}>
      <MonthFilters
        performance={performance}
        period={period}
        status={status}
        onPeriod={setPeriod}
        onStatus={setStatus}
      />
      {months.length > 0 ? (
        <View role="list" style={styles.table}>
          {months.map((month, index) => (
            <PaymentListItem key={index} month={month} isFirst={index === 0} />
          ))}
        </View>
      ) : (
        <EmptyPaymentState subTitle={emptyFilterText(performance, status, isThirdPerson, t)} />
      )}
      <PaymentInfoCard />
    </View>
  );
}

/**
 * One row of the table. Each row but the first carries the dividing style, so that no line stands
 * above the table's first month.
 */
function PaymentListItem({ month: { label, status }, isFirst }: { month: PaymentMonth; isFirst: boolean }) {
  const styles = useThemedStyle(compassStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  // An unknown status still gets an icon, the red one, and its raw code is then handed to the
  // translator as the label. The icon carries that label for screen readers, as the row has no
  // text for the status.
  const icon = statusIconOf(status);

  return (
    <View role="listitem" style={[styles.tableRow, !isFirst && styles.divided]}>
      <Text font="DMSansMedium" variant="md" style={styles.wide} {...ElementIDs.text(screen, 'title')}>
        {label}
      </Text>
      <Icon name={icon} size={20} {...ElementIDs.icon(screen, icon)} aria-label={statusLabelOf(status, t)} />
    </View>
  );
}

/**
 * Takes the finished sentence as `subTitle`. The caller words it, because whether it may say
 * "none" depends on the product's counts and not on the filtered months.
 */
function EmptyPaymentState({ subTitle }: { subTitle: string }) {
  const { paragraph } = useThemedStyle(compassStyle);
  const styles = useThemedStyle(paymentPerformanceStyle);
  const { t } = useAppTranslation();

  return (
    <View style={styles.empty}>
      <Text color="body500" style={paragraph}>
        {t('financialcompass.suggestionforcreditscore.explanation')}
      </Text>
      <EmptyRing iconName="closed" iconSize={48} style={styles.emptyBadge} />
      <EmptySentence numberOfLines={2}>{subTitle}</EmptySentence>
    </View>
  );
}

/**
 * A note under the list that can be closed. It stands outside the choice between list and empty
 * state, so changing a filter does not bring it back.
 */
function PaymentInfoCard() {
  const styles = useThemedStyle(paymentPerformanceStyle);
  const { t } = useAppTranslation();
  const dispatch = useAppDispatch();
  const screen = useScreenPart();
  // Kept in this component alone, so the note shows again when the page is next mounted.
  const [isVisible, setVisible] = useState(true);

  // Besides hiding the note, this clears the error held in the store, which reaches beyond this
  // page.
  function close() {
    dispatch(clearError());
    setVisible(false);
  }

  // Has to follow the hooks, or their number would change once the note is closed.
  if (!isVisible) return null;
  return (
    <View style={styles.note}>
      <Icon name="infoGrey" size={40} />
      <Text variant="xs" color="body500" style={styles.noteText} {...ElementIDs.text(screen, 'paymentInfoTitle')}>
        {t('financialcompass.paymentperformanceinfo.explanation')}
      </Text>
      <IconButton
        iconName="closed"
        size={32}
        onPress={close}
        style={styles.noteClose}
        {...ElementIDs.button(screen, 'paymentInfoButton')}
        aria-label={t('common.close.button')}
      />
    </View>
  );
}
