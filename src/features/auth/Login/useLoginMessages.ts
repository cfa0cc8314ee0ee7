import { useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { Keyboard } from 'react-native';

import type { Sheet } from '@/components/BottomSheet/useSheet';
import { textEntry } from '@/platform/textEntry/textEntry';
import { explainFailure } from '@/services/api/explainFailure';
import { t } from '@/services/translations/i18n';
import { clearError, setError } from '@/store/errorSection';
import { useAppStore } from '@/store/hooks';

import type { OtpSendResponse } from '../authTypes';
import { errorFeaturesOf, type ErrorFeatures } from '../errorFeatures';
import { isUndeliverable, undeliverableMessage } from '../otpDelivery';
import type { LoginValues } from './loginValues';

export interface LoginSheets {
  /** Opens when the phone number must be updated first. */
  phoneSheet: Sheet;
  /** Opens when the SMS cannot be delivered, if that is another. */
  smsSheet?: Sheet;
}

/** What a login form tells: why the login was refused, and why the phone number must be updated. */
export function useLoginMessages(form: UseFormReturn<LoginValues>, { phoneSheet, smsSheet = phoneSheet }: LoginSheets) {
  const store = useAppStore();
  const { dispatch } = store;
  const [modalErrorMessage, setModalErrorMessage] = useState<string>();
  const [activeUserErrorFeatures, setErrorFeatures] = useState<ErrorFeatures>();

  function showRefusal(code: string) {
    if (textEntry.hasScreenKeyboard) Keyboard.dismiss();
    else form.setFocus('password', { shouldSelect: true });
    setErrorFeatures(errorFeaturesOf(code, store.getState().error.message));
    explainFailure(store);
  }

  function offerPhoneUpdate(message: string, sheet: Sheet) {
    // The form and its sheets are gone when the device's owner came or went during this login.
    dispatch(sheet.isDrawn() ? clearError() : setError(message));
    Keyboard.dismiss();
    setModalErrorMessage(message);
    sheet.open();
  }

  return {
    modalErrorMessage,
    activeUserErrorFeatures,
    showRefusal,
    showFailure(message: string) {
      dispatch(setError(message));
      setErrorFeatures({ title: t('common.staticerror.title'), message, errorCode: '' });
    },
    showOutdatedPhone: () => offerPhoneUpdate(t('common.updatephone.loginmodal'), phoneSheet),
    showMissingSms(reply: OtpSendResponse | undefined) {
      if (!reply) return void explainFailure(store);
      showRefusal(reply.hataKodu || reply.errorCode || '');
      if (isUndeliverable(reply)) offerPhoneUpdate(undeliverableMessage(reply), smsSheet);
    },
    forgetRefusal: () => setErrorFeatures(undefined),
  };
}
