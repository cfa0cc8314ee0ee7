/*
 * Lets a member look at the report dates of a package and move them to another day of the month.
 * The hook holds the calendar, the simulated dates, the form and the saving, and the page only
 * arranges them. A chosen day leads to a simulation, whose dates stand in for the calendar's until
 * the member saves. Everything but the read state depends on a calendar value being there.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import { Button } from '@/components/Button/Button';
import { ElementIDs, fixedID } from '@/components/elementIds/elementIds';
import { Form } from '@/components/Form/Form';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ReadState } from '@/components/ReadState/ReadState';
import { ScreenWrapper, type ScreenWrapperHandle } from '@/components/ScreenWrapper/ScreenWrapper';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { packagePageStyle } from '../parts/packagePageStyle';
import { ReportDates } from './ReportDates';
import { reportCreationDateFields } from './reportDayForm';
import { RightChangeReportingPeriodNotExist } from './RightChangeReportingPeriodNotExist';
import { useRegularReportSettings } from './useRegularReportSettings';

/** A package's report calendar, and the choice of another day of the month for it. */
export function RegularReportSettings({ route }: ScreenProps<'RegularReportSettings'>) {
  const styles = useThemedStyle(packagePageStyle);
  const { t } = useAppTranslation();
  const settings = useRegularReportSettings(route.params?.packageSalesId);
  const { calendar, simulation, form, message, closeMessage, save } = settings;
  // The page goes by the value and not by the state of the read, so a calendar that is present
  // stays on screen whatever its read is doing.
  const shown = calendar.value;
  // Gives saveInSight access to the scroll position of the wrapper.
  const frame = useRef<ScreenWrapperHandle>(null);

  /** A long calendar may have pushed the place of the message out of sight. */
  function saveInSight() {
    // Scrolling comes first, so that the top is already on its way into view when the outcome of
    // saving is shown there.
    frame.current?.scrollToTop();
    return save();
  }

  // No calendar or no changes left means no button: 1 of 2 shows it, 0 of 2 doesn't.
  const footer = shown && shown.changesLeft > 0 && (
    <PageFooter>
      <Button
        {...fixedID('regular-report-settings-save-button')}
        // Of the few changes that a package allows, one is used up.
        commits
        title={t('common.save.button')}
        onPress={saveInSight}
      />
    </PageFooter>
  );

  // Simulated dates replace those of the calendar only if there is at least one. A simulation that
  // is idle, has failed without a value or has returned an empty list therefore leaves the
  // calendar's dates in place. Its loading or failure is shown above them in compact form, so the
  // form stays usable and another day can be tried. The notice about used-up changes appears at
  // exactly 0, together with the missing button.
  return (
    <ScreenWrapper ref={frame} screenName={ScreenNames.RegularReportSettings} stickyFooterComponent={footer}>
      <View {...ElementIDs.container('RegularReportSettings', 'View')} style={styles.page}>
        {shown ? (
          <>
            <AlertMessage
              visible={Boolean(message)}
              text={message}
              onClose={closeMessage}
              containerStyle={styles.banner}
            />
            <Text font="DMSansMedium" variant="md">
              {t('mypackages.explanation.3', { value: `${shown.changesLeft}/${shown.changesAllowed}` })}
            </Text>
            {shown.changesLeft === 0 && <RightChangeReportingPeriodNotExist />}
            <Form methods={form} fields={reportCreationDateFields(shown, t)} />
            {simulation.kind !== 'idle' && (
              <ReadState read={simulation} texts={{ failed: t('mypackages.simulatereportcalendar.error') }} compact />
            )}
            <ReportDates dates={simulation.value?.length ? simulation.value : shown.dates} />
          </>
        ) : (
          <ReadState read={calendar} texts={{ failed: t('mypackages.getreportcalendar.error') }} />
        )}
      </View>
    </ScreenWrapper>
  );
}
