import { useState } from 'react';
import { Keyboard } from 'react-native';

import type { Sheet } from '@/components/BottomSheet/useSheet';
import { explainFailure } from '@/services/api/explainFailure';
import { clearError, setError } from '@/store/errorSection';
import { useAppStore } from '@/store/hooks';

import { errorFeaturesOf, type ErrorFeatures } from '../errorFeatures';

/** What a login form's sheets say: why the login was refused, and why the phone number must be updated. */
export function useLoginMessages() {
  const store = useAppStore();
  const { dispatch } = store;
  const [modalErrorMessage, setModalErrorMessage] = useState<string>();
  const [activeUserErrorFeatures, setErrorFeatures] = useState<ErrorFeatures>();

  function showRefusal(code: string) {
    Keyboard.dismiss();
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

  return { modalErrorMessage, activeUserErrorFeatures, setErrorFeatures, showRefusal, offerPhoneUpdate };
}
