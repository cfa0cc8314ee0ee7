/*
 * Runs the first step: fills the form from the stored answers, sends it and acts on the reply.
 * submit validates and calls handleRegister, which stops an under-age user before any request. An
 * accepted reply puts the answers, the account and the phone into the store and moves on to the
 * KRS step; a refused one leads to the error sheet. The age error lives in the shared error
 * record, so clearing that also clears the line on the page.
 */
import { Keyboard } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { useLookup } from '@/components/screenHooks/useLookup';
import { authService } from '@/features/auth/authService';
import { registerSchema } from '@/features/auth/forms/schemas';
import { replace } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { ERROR_CODES } from '@/services/api/errorCodes';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { IsOldEnough } from '@/services/validators';
import { setAccountInfo, setGsmData } from '@/store/authSection';
import { clearError, setError } from '@/store/errorSection';
import { useAppSelector, useAppStore } from '@/store/hooks';

import type { ErrorSheetContent } from '../parts/ErrorSheet';
import { setCurrentStep, setRegisterFormStepData } from '../registerSection';
import { registerRefusalOf, UNDER_AGE } from './registerRefusal';
import { registerRequestOf, type RegisterValues } from './registerRequest';
import { useAgreements } from './useAgreements';

export function useRegisterFormStep() {
  const { dispatch, getState } = useAppStore();
  const translation = useAppTranslation();
  const underAgeText = translation.t(UNDER_AGE);
  const saved = useAppSelector(state => state.register.registerFormStepData);
  // The age error is known by its text: handleRegister stores the same string that is compared
  // here, so the two must keep using underAgeText.
  const isUnderAge = useAppSelector(state => state.error.message === underAgeText);
  const form = useFormHandler<RegisterValues>({ validationSchema: registerSchema, defaultValues: saved });
  const agreements = useAgreements(form, saved);
  const registration = useLookup(authService.endpoints.register);
  const errorSheet = useSheet<ErrorSheetContent>();

  async function handleRegister(values: RegisterValues) {
    Keyboard.dismiss();
    if (!IsOldEnough(values.birthDate)) return void dispatch(setError(underAgeText));

    const request = registerRequestOf(values);
    await registration.send(request, {
      // Nothing but an explicit true counts as verified. With gsmDogrulandi missing, the phone is
      // stored as unverified, and the KRS step then leads to the card step. The phone is passed on
      // in the format of the request.
      onSuccess: ({ gsmDogrulandi }) => openNextStep(values, request.gsmNo, gsmDogrulandi === true),
      // A failure without a reply opens no sheet here, and a reply without a code goes on with an
      // empty one.
      onFailure: ({ reply, code = '' }) => reply && handleRegisterError(code),
    });
  }

  function openNextStep(values: RegisterValues, currentPhoneNumber: string, isGsmVerified: boolean) {
    EventHelpers.register1ContinuedSuccessfully();
    // The read marks are saved with the answers, so that a return to the form does not ask for the
    // texts to be read again.
    dispatch(
      setRegisterFormStepData({ ...values, clarificationTextReadEnough: true, membershipAgreementReadEnough: true }),
    );
    dispatch(setAccountInfo({ tckn: values.tckn, vkn: undefined, orgName: undefined }));
    dispatch(setGsmData({ currentPhoneNumber, isGsmVerified }));
    // The step comes last because it replaces this page: the phone and the account that later
    // steps need are in the store by then.
    dispatch(setCurrentStep('KRS'));
  }

  function handleRegisterError(code: string) {
    EventHelpers.register1ContinuedUnsuccessfully(`${code} - ${translation.t(code)}`);
    // The stepper has opened its own sheet for a restriction, with the same words.
    if (getState().error.code === ERROR_CODES.OTP_TRANSACTION_RESTRICTED) return;
    errorSheet.open(registerRefusalOf(code, translation, () => dispatch(clearError())));
  }

  return {
    form,
    agreements,
    errorSheet,
    ageError: isUnderAge ? underAgeText : undefined,
    submit() {
      // An unread text's box is still ticked while its sheet comes and goes.
      agreements.untickUnread();
      return form.handleSubmit(handleRegister)();
    },
    leaveForLogin() {
      EventHelpers.registerToLogin();
      dispatch(clearError());
      replace(ScreenNames.Login, {});
    },
  };
}
