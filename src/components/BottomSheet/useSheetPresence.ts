import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAppSelector } from '@/store/hooks';

import { useSheetHost } from './BottomSheetHost';

export interface SheetPresenceOptions {
  /** Runs when the cross is pressed and again when the sheet has gone, so it must be safe to repeat. */
  onClose?: () => void;
  /** No swipe and no back key closes the sheet, and its going is not reported. */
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
export function useSheetPresence({ onClose, noClosable, isDismissAll, disableSessionControl }: SheetPresenceOptions) {
  const host = useSheetHost();
  const [presence, setPresence] = useState<Presence>();
  const pendingOpening = useRef<ReturnType<typeof setTimeout>>(undefined);
  const nextStep = useRef<() => void>(undefined);
  const [stepsAskedFor, setStepsAskedFor] = useState(0);
  const isOpen = presence?.isOpen ?? false;
  const opening = presence?.opening;

  function cancelPendingOpening() {
    clearTimeout(pendingOpening.current);
    pendingOpening.current = undefined;
  }

  function open() {
    if (isDismissAll) host.dismissAll();
    nextStep.current = undefined;
    cancelPendingOpening();
    pendingOpening.current = setTimeout(() => {
      pendingOpening.current = undefined;
      setPresence(last => (last?.isOpen ? last : { opening: (last?.opening ?? 0) + 1, isOpen: true }));
    }, OPENING_DELAY_MS);
  }

  function close(onGone?: () => void) {
    cancelPendingOpening();
    if (onGone) {
      nextStep.current = onGone;
      setStepsAskedFor(count => count + 1);
    }
    setPresence(last => (last?.isOpen ? { ...last, isOpen: false } : last));
  }

  function reportDismissal() {
    setPresence(last => (last?.isOpen ? last : undefined));
    // Owners answer the report by closing the sheet, which would undo an opening they have just asked for.
    if (!noClosable && pendingOpening.current === undefined) onClose?.();
  }

  // In an effect, so that the step finds the layer gone, and the focus and the history given back.
  const isAbsent = presence === undefined;
  useEffect(() => {
    if (!isAbsent) return;
    const step = nextStep.current;
    nextStep.current = undefined;
    step?.();
  }, [isAbsent, stepsAskedFor]);

  const dismiss = useEffectEvent(close);
  useEffect(
    () => (isOpen ? host.register(() => dismiss(), !noClosable) : undefined),
    [host, isOpen, opening, noClosable],
  );

  useLogout(() => {
    if (disableSessionControl) return;
    if (isOpen) onClose?.();
    close();
  });

  const leaveWithOwner = useEffectEvent(() => {
    cancelPendingOpening();
    if (isOpen && !noClosable) onClose?.();
  });
  useEffect(() => () => leaveWithOwner(), []);

  return { opening, isOpen, open, close, reportDismissal };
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
