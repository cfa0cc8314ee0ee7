import { useEffect, useRef, useState } from 'react';

import { useWhenShown } from '@/components/screenHooks/useWhenShown';
import { sessionTimeoutService } from '@/services/session/sessionTimeoutService';

import type { KodDeger } from '../paymentTypes';
import { bankVerdict } from './bankVerdict';

/** Exactly one of them is called, once. Each leads to a result page. */
export interface BankOutcomes {
  onApproved: (kodDegerList: KodDeger[]) => Promise<void>;
  onRefused: () => void;
  onLoadFailure?: () => void;
}

/**
 * `doubtful`: the page that is shown may be a dead end. `completing`: the bank has approved and the purchase is under way.
 * `over`: nothing more will happen here.
 */
type Stage = 'loading' | 'shown' | 'doubtful' | 'completing' | 'over';

export function useBankApproval({ onApproved, onRefused, onLoadFailure }: BankOutcomes) {
  const [stage, setStage] = useState<Stage>('loading');
  // One approval brings several loads and messages, all before the next drawing: state would charge the card twice.
  const isDecided = useRef(false);
  const whenShown = useWhenShown();

  // What is typed on the bank's page, or done in the bank's own application, is activity that we never see.
  useEffect(() => sessionTimeoutService.restLimits(), []);

  function moveTo(next: Stage, then?: () => unknown) {
    if (isDecided.current) return;
    isDecided.current = next === 'completing' || next === 'over';
    setStage(next);
    then?.();
  }

  const giveUp = (tell?: () => void) => moveTo('over', () => tell && whenShown(tell));
  const complete = (kodDegerList: KodDeger[]) => onApproved(kodDegerList).finally(() => setStage('over'));

  function onForms(message: string) {
    const verdict = bankVerdict(message);
    if (verdict?.kind === 'approved') moveTo('completing', () => complete(verdict.kodDegerList));
    else if (verdict) giveUp(onRefused);
    return isDecided.current;
  }

  return {
    stage,
    pageEvents: {
      onForms,
      onLoadStart: () => moveTo('loading'),
      onLoadEnd: (mayBeDeadEnd: boolean) => moveTo(mayBeDeadEnd ? 'doubtful' : 'shown'),
      onLoadFailure: () => giveUp(onLoadFailure),
    },
  };
}
