import { useState } from 'react';

import { useBackRule } from './useBackRule';

interface StepperActionOptions<Step> {
  steps: readonly Step[];
  initial: Step;
  /** May forbid a move. */
  canLeave?: (from: Step, to: Step) => boolean;
  /** Runs when the member goes back on the first step. */
  onExistAtFirst: () => void;
}

/** The step of a screen with several. It gives the screen its Back rule: one step back. */
export function useStepperAction<Step>({ steps, initial, canLeave, onExistAtFirst }: StepperActionOptions<Step>) {
  const [active, setActive] = useState(initial);
  const index = steps.indexOf(active);
  const isFirst = index === 0;
  const isLast = index === steps.length - 1;

  function goTo(step: Step | undefined) {
    if (step !== undefined && steps.includes(step) && (canLeave?.(active, step) ?? true)) setActive(step);
  }
  const next = () => goTo(steps[Math.min(index + 1, steps.length - 1)]);
  const prev = () => goTo(steps[Math.max(index - 1, 0)]);
  const handleBack = () => (isFirst ? onExistAtFirst() : prev());

  useBackRule({ onBack: handleBack });

  return { active, index, isFirst, isLast, goTo, next, prev, handleBack };
}
