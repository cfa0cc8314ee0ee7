import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { isSuccess } from '@/services/api/envelope';

import { useInstallmentDetailMutation, useThreeDRequiredMutation } from '../paymentService';
import type { InstallmentDetailResponse, PaymentOption, ThreeDRequiredResponse } from '../paymentTypes';
import { formatInstallmentOptions, type Installment } from './installments';

const CHECK_DELAY_MS = 600;

/** What the server says about one card number. */
export interface CardVerdict {
  threeDSecure: 'required' | 'optional' | 'unknown';
  installments: Installment[];
  /** Why this card cannot pay. */
  refusal?: string;
}

const NO_ANSWER: CardVerdict = { threeDSecure: 'unknown', installments: [] };

function verdictOf(threeD: ThreeDRequiredResponse, plan: InstallmentDetailResponse, amount: number): CardVerdict {
  const offered = isSuccess(plan) ? plan.taksitBilgiBean?.taksitListesi : undefined;
  const demand = threeD.isRequired ? 'required' : 'optional';
  return {
    threeDSecure: isSuccess(threeD, 'errorCode') ? demand : 'unknown',
    installments: formatInstallmentOptions(Array.isArray(offered) ? offered : [], amount),
    refusal: [threeD, plan].find(reply => !isSuccess(reply, 'errorCode'))?.errorMessage,
  };
}

/**
 * Asks the server about a complete card number once it has rested. A verdict belongs to its number: when that
 * changes, the verdict is forgotten and a check still under way counts for nothing.
 */
export function useCardCheck(digits: string | undefined, option: PaymentOption, onVerdict: (it: CardVerdict) => void) {
  const [askThreeDRequired] = useThreeDRequiredMutation();
  const [askInstallments] = useInstallmentDetailMutation();
  const [verdict, setVerdict] = useState<CardVerdict>();
  const currentCheck = useRef<() => Promise<CardVerdict | undefined>>(undefined);

  const report = useEffectEvent(onVerdict);
  const ask = useEffectEvent(async (kartNo: string) => {
    const amount = option.amount ?? 0;
    const [threeD, plan] = await Promise.all([
      askThreeDRequired({ amount, firstBinNumber: kartNo.slice(0, 8), lastFourNumber: kartNo.slice(-4) }),
      askInstallments({ paketKodu: option.packageCode ?? '', kartNo }),
    ]);
    return threeD.data && plan.data ? verdictOf(threeD.data, plan.data, amount) : NO_ANSWER;
  });

  useEffect(() => {
    if (!digits) return undefined;
    let answer: Promise<CardVerdict> | undefined;

    const check = async (): Promise<CardVerdict | undefined> => {
      if (!answer) {
        answer = ask(digits).then(arrived => {
          if (currentCheck.current !== check) return arrived;
          setVerdict(arrived);
          report(arrived);
          return arrived;
        });
      }
      const arrived = await answer;
      return currentCheck.current === check ? arrived : undefined;
    };

    currentCheck.current = check;
    const rest = setTimeout(() => void check(), CHECK_DELAY_MS);
    return () => {
      clearTimeout(rest);
      currentCheck.current = undefined;
      setVerdict(undefined);
    };
  }, [digits]);

  return {
    verdict,
    /** Asks at once if that is still to be done. Gives nothing when the number changes meanwhile. */
    awaitVerdict: () => currentCheck.current?.(),
  };
}
