/*
 * Joins the sign-up's step in the store with the back button, the code sending and the error
 * sheet. A failure reaches the sheet in two ways: a restriction through the stored error record,
 * another refusal through the callback given to useRegisterOtp.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import { REGISTER_STEP } from '@/features/auth/constants';
import { goBack } from '@/navigation/navigationService';
import { ERROR_CODES } from '@/services/api/errorCodes';
import { t } from '@/services/translations/i18n';
import { clearError } from '@/store/errorSection';
import { useAppSelector, useAppStore } from '@/store/hooks';

import type { ErrorSheetContent } from '../parts/ErrorSheet';
import { cleanRegisterFormStepData, setCurrentStep, setIsOtpStep } from '../registerSection';
import { useRegisterOtp } from './useRegisterOtp';

const RESTRICTED = ERROR_CODES.OTP_TRANSACTION_RESTRICTED;

export function useRegister() {
  const { dispatch, getState } = useAppStore();
  const currentStep = useAppSelector(state => state.register.currentStep);
  const isOtpStep = useAppSelector(state => state.register.isOtpStep);
  const isFocused = useIsFocused();
  // The record, not a flag: a restriction that is told again opens the sheet again. A page above has its own to tell.
  const restriction = useAppSelector(({ error }) => (isFocused && error.code === RESTRICTED ? error : undefined));
  const errorSheet = useSheet<ErrorSheetContent>();

  function errorModalOnPress() {
    dispatch(clearError());
    dispatch(setCurrentStep('REGISTER_FORM'));
    dispatch(setIsOtpStep(false));
  }

  function showError(title: string, subTitle: string) {
    errorSheet.open({ title, subTitle, onPress: errorModalOnPress });
  }

  const otp = useRegisterOtp(({ hataMesaji }) => {
    const { code, message } = getState().error;
    // The effect below tells of a restriction, so telling it here too would open the sheet twice.
    // For the rest, an empty hataMesaji with a stored message 'X' shows 'X'.
    if (code !== RESTRICTED) showError('İşleminize devam edilemiyor', hataMesaji || message || t('E100'));
  });

  // An effect event reads the latest texts and sheet without being a dependency, so a mere redraw
  // does not open the sheet again.
  const showRestriction = useEffectEvent(() => showError(t('common.staticerror.title'), t(RESTRICTED)));
  useEffect(() => {
    if (restriction) showRestriction();
  }, [restriction]);

  // Back from a later step leads to the form, not to the step before, and keeps the stored answers
  // to fill it with. From the form itself it leaves the screen and drops them.
  function backtoRegisterForm() {
    if (currentStep !== REGISTER_STEP.REGISTER_FORM) return void dispatch(setCurrentStep('REGISTER_FORM'));
    goBack();
    dispatch(cleanRegisterFormStepData());
  }

  useBackRule({ onBack: backtoRegisterForm });

  return { currentStep, isOtpStep, otp, errorSheet };
}
