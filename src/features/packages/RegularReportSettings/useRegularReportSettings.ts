/*
 * Drives the page on which a member moves a package's regular report to another day of the month.
 * The calendar read gives the current day and the watched form field the chosen one. Only when
 * they differ is there a change, and that one object feeds both the simulation and the save. A
 * save ends on the success page or in a message tied to the chosen day.
 */
import { useState } from 'react';
import { useWatch } from 'react-hook-form';

import { useFormHandler } from '@/components/Form/useFormHandler';
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { useWrite } from '@/components/screenHooks/useWrite';
import { navigate, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isAccepted, isRefusal } from '@/services/api/envelope';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ownedPackageService } from '../ownedPackageService';
import { readReportCalendar, readSimulatedDates } from './reportCalendar';
import { reportCreationDaySchema } from './reportDayForm';

const { getRegularDateDisplay, getRegularDateSimulate, getRegularReportDateUpdate } = ownedPackageService.endpoints;

export function useRegularReportSettings(packageSalesId?: number) {
  const { t } = useAppTranslation();
  const form = useFormHandler({ validationSchema: reportCreationDaySchema });
  const chosenDay = useWatch({ control: form.control, name: 'reportCreationDay' });
  // After a save whose reply was lost, the day that is shown may be the old one, and saving again would cost a change.
  const [isOutdated, setIsOutdated] = useState(false);
  const [refusal, setRefusal] = useState<{ day?: string; message: string }>();
  // An accepted reply that still carries an errorMessage counts as a failure, so it reaches
  // onFailure and not the success page.
  const update = useWrite(getRegularReportDateUpdate, reply => isAccepted(reply) && !reply.errorMessage);

  const sale = packageSalesId === undefined ? undefined : { packageSalesId };
  // Also on the way back from the success page, when the day and the changes left are no longer the same.
  const calendar = useRead(getRegularDateDisplay, sale ?? SKIP, readReportCalendar, {
    on: 'focus',
    onReady: () => setIsOutdated(false),
  });
  const day = calendar.value?.day;
  // With "5" as the current day, choosing "5" gives no change: nothing is simulated, and save
  // answers with the select-date message.
  const change = sale && chosenDay && chosenDay !== day ? { ...sale, newRegularReportDay: chosenDay } : undefined;
  // Waits for the calendar's day too, since before that any choice would differ from undefined and
  // be simulated.
  const simulation = useRead(getRegularDateSimulate, day && change ? change : SKIP, readSimulatedDates);

  const refuse = (message: string) => setRefusal({ day: chosenDay, message });
  const closeMessage = () => setRefusal(undefined);

  function showSaved() {
    navigate(ScreenNames.GenericSuccess, {
      title: 'common.transactioncomplated.title',
      description: t('mypackages.explanation.6'),
      iconName: 'RoundedCheck',
      primaryButton: {
        name: 'mypackages.title',
        onPress: () => resetStackWithTab(ScreenNames.Operations, [{ name: ScreenNames.MyPackages }]),
      },
      secondaryButton: { name: 'common.profile.button', onPress: () => resetStackWithTab(ScreenNames.Profile) },
    });
  }

  async function save() {
    // While the outcome of the last save is unknown, a press only reads the calendar again. Once
    // it is ready, onReady lifts the flag and the next press can save.
    if (isOutdated) return calendar.reload();
    if (!change) return refuse(t('mypackages.selectdate.error'));
    closeMessage();
    await update.send(change, {
      onSuccess: showSaved,
      onFailure({ reply, message, isUnknown }) {
        const ownWords = isUnknown ? message : t('mypackages.updatereportcalendar.error');
        // The message handed in is used for a refusal; otherwise the reply's errorMessage goes
        // first, and an empty one gives way to ownWords.
        refuse(isRefusal(reply) ? message : reply?.errorMessage || ownWords);
        if (!isUnknown) return;
        setIsOutdated(true);
        calendar.reload();
      },
    });
  }

  // A message is about the day that was chosen when it came.
  const message = refusal?.day === chosenDay ? refusal?.message : undefined;
  return { calendar, simulation, form, message, closeMessage, save };
}
