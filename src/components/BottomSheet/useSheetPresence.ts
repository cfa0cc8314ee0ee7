import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAppSelector } from '@/store/hooks';

import { useSheetHost } from './BottomSheetHost';

export interface SheetPresenceOptions {
  /** Runs as the sheet begins to leave, however it is closed, so that the owner is ready for the next opening. */
  onClose?: () => void;
  /** Runs once the sheet has left: for an owner that then draws another in its place. */
  onGone?: () => void;
  /** No swipe and no back key closes the sheet, and its closing is not reported. */
  noClosable?: boolean;
  /** Opening this sheet first dismisses every other one. */
  isDismissAll?: boolean;
  /** The sheet stays when the member is logged out. */
  disableSessionControl?: boolean;
}

/** `opening` differs from one opening to the next, so that each starts with fresh content. */
type Presence = { opening: number; isOpen: boolean } | undefined;

const OPENING_DELAY_MS = 80;

/** A sheet's life: absent, open, on its way out, absent again. */
export function useSheetPresence(options: SheetPresenceOptions) {
  const { onClose, onGone, noClosable, isDismissAll, disableSessionControl } = options;
  const host = useSheetHost();
  const [presence, setPresence] = useState<Presence>();
  const pendingOpening = useRef<ReturnType<typeof setTimeout>>(undefined);
  const nextStep = useRef<() => void>(undefined);
  const [stepsAskedFor, setStepsAskedFor] = useState(0);
  const isDismissed = useRef(false);
  const isOpen = presence?.isOpen ?? false;
  const opening = presence?.opening;

  function cancelPendingOpening() {
    clearTimeout(pendingOpening.current);
    pendingOpening.current = undefined;
  }

  function open() {
    if (isDismissAll) host.dismissAll();
    nextStep.current = undefined;
    isDismissed.current = false;
    cancelPendingOpening();
    pendingOpening.current = setTimeout(() => {
      pendingOpening.current = undefined;
      setPresence(last => (last?.isOpen ? last : { opening: (last?.opening ?? 0) + 1, isOpen: true }));
    }, OPENING_DELAY_MS);
  }

  function close(step?: () => void) {
    cancelPendingOpening();
    if (step && !isDismissed.current) {
      nextStep.current = step;
      setStepsAskedFor(count => count + 1);
    }
    setPresence(last => (last?.isOpen ? { ...last, isOpen: false } : last));
  }

  /** Closed by anybody but the owner, who may still be busy with a press on it: what that leads to is off. */
  function dismiss() {
    isDismissed.current = true;
    close();
  }

  function leave() {
    setPresence(last => (last?.isOpen ? last : undefined));
    onGone?.();
  }

  // In an effect, so that the step finds the layer gone, and the focus and the history given back.
  const isAbsent = presence === undefined;
  useEffect(() => {
    if (!isAbsent) return;
    const step = nextStep.current;
    nextStep.current = undefined;
    step?.();
  }, [isAbsent, stepsAskedFor]);

  const dismissByHost = useEffectEvent(dismiss);
  useEffect(
    () => (isOpen ? host.register(() => dismissByHost(), !noClosable) : undefined),
    [host, isOpen, opening, noClosable],
  );

  const reportClosing = useEffectEvent(() => !noClosable && onClose?.());
  useEffect(() => (isOpen ? () => void reportClosing() : undefined), [isOpen]);

  useLogout(() => !disableSessionControl && dismiss());

  // Also when the owner goes before a sheet that it has asked for has come.
  useEffect(() => () => clearTimeout(pendingOpening.current), []);

  return { opening, isOpen, open, close, dismiss, leave };
}

/** Runs at the moment a member stops being logged in; never for a guest. */
function useLogout(listener: () => void) {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const wasAuthenticated = useRef(isAuthenticated);
  const onLogout = useEffectEvent(listener);

  useEffect(() => {
    if (wasAuthenticated.current && !isAuthenticated) onLogout();
    wasAuthenticated.current = isAuthenticated;
  }, [isAuthenticated]);
}
