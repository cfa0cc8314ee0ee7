import { useState } from 'react';

import { useBackRule } from '@/components/screenHooks/useBackRule';
import { reset } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { clearError } from '@/store/errorSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { KKCK_STEP } from '../chequeCodes';
import { selectSelectedCheck } from '../kkckSection';
import type { CheckEntry } from './checkRequests';

type Step = { name: 'cheque' | 'form' } | { name: 'summary'; entry: CheckEntry };

export const APPROVE_STEPS: Step['name'][] = ['cheque', 'form', 'summary'];

export function useApproveSteps(isUpdate: boolean) {
  const dispatch = useAppDispatch();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const scanned = useAppSelector(state => state.kkck.verifiedCheckInfo);
  const selected = useAppSelector(selectSelectedCheck);
  const [step, setStep] = useState<Step>({ name: isUpdate ? 'form' : 'cheque' });

  function goTo(next: Step) {
    dispatch(clearError());
    setStep(next);
  }

  function leave() {
    dispatch(clearError());
    if (!isAuthenticated)
      return reset(ScreenNames.CheckRegistrationNonLoginSteps, { initialStep: KKCK_STEP.SELECTION });
    reset(isUpdate ? ScreenNames.CheckRegistrationSystem : ScreenNames.CheckRegistrationSelection);
  }

  // The form has a rule of its own.
  useBackRule({ onBack: step.name === 'summary' ? () => goTo({ name: 'form' }) : leave, isPhoneBackOff: true });

  return {
    step,
    goTo,
    leaveForm: isUpdate ? leave : () => goTo({ name: 'cheque' }),
    check: isUpdate && !selected ? null : scanned,
    updated: isUpdate ? selected : null,
  };
}
