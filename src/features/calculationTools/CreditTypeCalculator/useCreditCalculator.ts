import { Keyboard } from 'react-native';

import { useFocus } from '@/components/screenHooks/useFocus';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { setCreditType } from '../calculationToolsSection';
import { CALCULATOR_TYPES } from '../calculatorTypes';
import { CREDIT_TYPE_LIST, loanTypeOf } from '../creditTypes';
import { useCalculator } from '../useCalculator';

export function useCreditCalculator() {
  const dispatch = useAppDispatch();
  const calculator = useCalculator(CALCULATOR_TYPES.CREDIT_CALCULATE);
  const loanType = useAppSelector(state => loanTypeOf(state.calculationTools.creditType));

  // A link opens the form without a type: that of the first tab is stored.
  useFocus(() => dispatch(setCreditType(loanType.key)));

  function changeTab(index: number) {
    const chosen = CREDIT_TYPE_LIST[index];
    // The result that is on its way belongs to this tab.
    if (!chosen || calculator.isSending) return;
    Keyboard.dismiss();
    dispatch(setCreditType(chosen.key));
  }

  return { calculator, loanType, activeTab: CREDIT_TYPE_LIST.indexOf(loanType), changeTab };
}
