/*
 * Runs the form for registering a cheque or updating a registered one, and hands the valid values
 * to `onSubmit`. The starting values come from the registration being updated, and the currency
 * follows once its list has been read. That same starting point decides whether leaving asks for
 * confirmation and whether an update has anything to send. A commercial cheque with a named drawer
 * is first verified, and the entry is handed over from that check's callback.
 */
import { useState } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import { useRead } from '@/components/screenHooks/useRead';
import { setError } from '@/store/errorSection';
import { useAppDispatch } from '@/store/hooks';

import { isCommercialCheck } from '../checkIdentity';
import type { CheckInfo, RegisteredCheck } from '../chequeTypes';
import { kkckService } from '../kkckService';
import {
  checkRegistrationFormFields,
  checkRegistrationFormValidationSchema,
  isChanged,
  startingValuesOf,
  type CheckFormValues,
} from './checkForm';
import type { CheckEntry } from './checkRequests';
import { LIRA_ALONE, readCurrencies, startingCurrencyOf, withCurrencyOf } from './currencyOptions';
import { useDrawerVerification } from './useDrawerVerification';

const NO_CHANGE =
  'Çek bilgilerinde herhangi bir değişiklik yapmadınız. Lütfen güncellemek istediğiniz alanları düzenleyin.';

export interface CheckFormProps {
  check: CheckInfo;
  /** The registration that is being updated; `null` for a new one. */
  updated: RegisteredCheck | null;
  onSubmit: (entry: CheckEntry) => void;
  onLeave: () => void;
}

export function useCheckRegistrationForm({ check, updated, onSubmit, onLeave }: CheckFormProps) {
  const dispatch = useAppDispatch();
  const { verifyCommercialCheckOwner, isVerifying } = useDrawerVerification();
  const leavingSheet = useSheet();
  // Fixed at the first render, so a later change of `check` does not switch the kind of form.
  const [isCommercial] = useState(isCommercialCheck(check));
  const isUpdate = updated !== null;

  const registered = startingValuesOf(updated);
  const form = useFormHandler<CheckFormValues>({
    validationSchema: checkRegistrationFormValidationSchema,
    defaultValues: registered,
  });
  // The form is created before the list arrives, so its currency is set afterwards; until then
  // `LIRA_ALONE` serves as the list.
  const currencyList = useRead(kkckService.endpoints.getCurrencyTypeList, undefined, readCurrencies, {
    onReady: listed => form.setValue('currency', startingCurrencyOf(updated, listed)),
  });
  const currencies = withCurrencyOf(updated, currencyList.value ?? LIRA_ALONE);
  // Has to agree with the currency that `onReady` sets, or an untouched form would count as
  // changed.
  const start = { ...registered, currency: startingCurrencyOf(updated, currencies) };

  useBackRule({
    // An update asks before leaving even when nothing was edited; a new registration asks once a
    // value differs from `start`.
    onBack: () => (isUpdate || isChanged(start, form.getValues()) ? leavingSheet.open() : onLeave()),
  });

  function goOn(values: CheckFormValues) {
    if (isUpdate && !isChanged(start, values)) return dispatch(setError(NO_CHANGE));
    // A currency key that is not in the list is handed on as its own description.
    const currencyDesc = currencies.find(({ key }) => key === values.currency)?.value ?? values.currency;
    const handOver = () => onSubmit({ ...values, currencyDesc });
    const namesDrawer = isCommercial && values.editedByTckn && values.editedByBirthday;
    return namesDrawer ? verifyCommercialCheckOwner(values, handOver) : handOver();
  }

  const fields = checkRegistrationFormFields({
    isCommercial,
    isUpdate,
    currencies,
    isCurrencyLoading: currencyList.kind === 'loading',
    defaultSelection: start.currency,
  });

  return { form, fields, currencyList, leavingSheet, isVerifying, submit: () => form.handleSubmit(goOn)() };
}
