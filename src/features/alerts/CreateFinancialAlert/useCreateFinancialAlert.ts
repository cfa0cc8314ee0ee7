/*
 * Holds the state of the alert settings form and decides what a save sends and what leaving asks.
 * The configuration supplies the stored rules that fill the form, and both the save and the way
 * back compare the current values with those same rules. A changed form goes out as a whole set of
 * rules, and success swaps the open pages for the results.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import { useWrite } from '@/components/screenHooks/useWrite';
import { showToast } from '@/components/Toast/showToast';
import { goBack, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { alertService } from '../alertService';
import type { AlertConfiguration } from '../alertTypes';
import { constructDefinitionDetails, formValuesOf, isChanged, type FinancialAlertFormValues } from './alertRules';
import { createFinancialAlertFormSchema } from './createFinancialAlertForm';

/** The form, its save and its way back. */
export function useCreateFinancialAlert(configuration: AlertConfiguration) {
  const { t } = useAppTranslation();
  // State keeps the configuration of the first render, so a later one cannot move the base that
  // edits are compared with.
  const [{ email1Status, uyariId, smsStatus, uyariTanimDetaylari }] = useState(configuration);
  const stored = uyariTanimDetaylari ?? {};
  const initialValues = formValuesOf(stored);
  const methods = useFormHandler<FinancialAlertFormValues>({
    validationSchema: createFinancialAlertFormSchema,
    defaultValues: initialValues,
  });
  const saving = useWrite(alertService.endpoints.saveUpdateNotice);
  const unsavedSheet = useSheet();

  function showResults() {
    resetStackWithTab(ScreenNames.Discover, [{ name: ScreenNames.AlertService }]);
    showToast({ text1: t('financialnotificationsettings.explanation.12') });
  }

  async function saveUpdate(values: FinancialAlertFormValues) {
    // An untouched form sends no request, and the page stays open.
    if (!isChanged(values, stored)) return;
    // The stored rules go in beside the values, because the form does not hold identifiers such as
    // `uyariDetayId`.
    const rules = constructDefinitionDetails(values, stored, new Date());
    await saving.send({ email1Status, uyariId, smsStatus, uyariTanimDetaylari: rules }, { onSuccess: showResults });
  }

  function handleGoBack() {
    Keyboard.dismiss();
    // Who leaves a save that takes long does not leave unsaved.
    if (isChanged(methods.getValues(), stored) && !saving.isSending) unsavedSheet.open();
    else goBack();
  }

  useBackRule({ onBack: handleGoBack });

  // `handleSubmit` validates first, so `saveUpdate` runs only on values that the schema accepts.
  return { methods, initialValues, unsavedSheet, save: () => methods.handleSubmit(saveUpdate)() };
}
