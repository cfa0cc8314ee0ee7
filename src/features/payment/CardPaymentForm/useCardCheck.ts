import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { isAccepted, isSuccess } from '@/services/api/envelope';

import type { CardTerms } from '../offeredOptions';
import { useInstallmentDetailMutation, useThreeDRequiredMutation } from '../paymentService';
import type { InstallmentDetailResponse, ThreeDRequiredResponse } from '../paymentTypes';
import { formatInstallmentOptions, type Installment } from './installments';

const CHECK_DELAY_MS = { report: 600, package: 1000 };

/** What the server says about one card number. */
export interface CardVerdict {
  threeDSecure: 'required' | 'optional' | 'unknown';
  installments: Installment[];
  /** Why this card cannot pay. */
  refusal?: string;
}

function verdictOf(
  { kind, amount }: CardTerms,
  threeD?: ThreeDRequiredResponse,
  plan?: InstallmentDetailResponse,
): CardVerdict {
  // A report's check needs both answers; a package's makes do with one.
  if (kind === 'report' && !(threeD && plan)) return { threeDSecure: 'unknown', installments: [] };
  const hasPlan = kind === 'report' ? isSuccess(plan) : isAccepted(plan);
  const offered = hasPlan ? plan?.taksitBilgiBean?.taksitListesi : undefined;
  const demand = threeD?.isRequired ? 'required' : 'optional';
  const threeDSecure = isSuccess(threeD, 'errorCode') ? demand : 'unknown';
  const heeded = kind === 'package' && threeDSecure === 'required' ? [] : [threeD, plan];
  return {
    threeDSecure,
    installments: formatInstallmentOptions(Array.isArray(offered) ? offered : [], amount),
    refusal: heeded.find(reply => !isSuccess(reply, 'errorCode'))?.errorMessage,
  };
}

/**
 * Asks the server about a complete card number once it has rested. A verdict belongs to its number: when that
 * changes, the verdict is forgotten and a check still under way counts for nothing. Not `useRead`: the member's press
 * must be able to start the check early and to wait for it.
 */
export function useCardCheck(digits: string | undefined, terms: CardTerms, onVerdict: (it: CardVerdict) => void) {
  const [askThreeDRequired] = useThreeDRequiredMutation();
  const [askInstallments] = useInstallmentDetailMutation();
  const [verdict, setVerdict] = useState<CardVerdict>();
  const currentCheck = useRef<() => Promise<CardVerdict | undefined>>(undefined);

  const report = useEffectEvent(onVerdict);
  const ask = useEffectEvent(async (kartNo: string) => {
    const [threeD, plan] = await Promise.all([
      askThreeDRequired({ amount: terms.amount, firstBinNumber: kartNo.slice(0, 8), lastFourNumber: kartNo.slice(-4) }),
      askInstallments({ paketKodu: terms.packageCode, kartNo }),
    ]);
    return verdictOf(terms, threeD.data, plan.data);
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
    const rest = setTimeout(() => void check(), CHECK_DELAY_MS[terms.kind]);
    return () => {
      clearTimeout(rest);
      currentCheck.current = undefined;
      setVerdict(undefined);
    };
  }, [digits, terms.kind]);

  return {
    verdict,
    /** Asks at once if that is still to be done. Gives nothing when the number changes meanwhile. */
    awaitVerdict: () => currentCheck.current?.(),
  };
}
