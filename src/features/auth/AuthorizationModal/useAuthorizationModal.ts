/*
 * Serves the confirmation request held in the store and deletes it once its time is up. One effect
 * counts down from the request's duration, another overwrites that count from a stored deadline
 * when the app is back in front. Both share one ref and dispatch the same deletion, while the
 * member's answer goes to the SDK, which is loaded on demand.
 */
import { useEffect, useRef } from 'react';

import { useFreshSight } from '@/components/inSight/useSight';
import { STORAGE_KEYS, storageService } from '@/services/storageService';
import { selectIsBackInFront } from '@/store/appConfigsSection';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { loadSdk } from '../mfa/loadSdk';
import { deleteConfirmationData } from '../secureSdkSection';

const TICK_MS = 1000;

export function useAuthorizationModal() {
  const store = useAppStore();
  const confirmation = useAppSelector(state => state.secureSdk.confirmationData);
  const isBackInFront = useAppSelector(selectIsBackInFront);
  // A ref, because the count is not drawn: changing it causes no render, and both effects reach
  // the same value.
  const remaining = useRef(0);
  const { awaitingConfirmation, message, referenceCode } = confirmation;

  // Each request is a new record: a newer one is to be read first, and starts the countdown again.
  useFreshSight(confirmation);
  // A duration of 3000 brings the count to 0 at the third tick, which dispatches the deletion.
  useEffect(() => {
    if (!confirmation.awaitingConfirmation) return undefined;
    remaining.current = confirmation.expirationDuration;
    const timer = setInterval(() => {
      remaining.current -= TICK_MS;
      if (remaining.current <= 0) store.dispatch(deleteConfirmationData());
    }, TICK_MS);
    return () => clearInterval(timer);
  }, [confirmation, store]);

  // Timers stand still in the background; the stored deadline does not.
  useEffect(() => {
    if (!isBackInFront || !awaitingConfirmation) return;
    // A missing deadline counts as 0, which makes the difference negative and deletes the request
    // at once.
    remaining.current = Number(storageService.getStringItem(STORAGE_KEYS.AUTHORIZATION_PUSH_DIES_AT) ?? 0) - Date.now();
    if (remaining.current <= 0) store.dispatch(deleteConfirmationData());
  }, [isBackInFront, awaitingConfirmation, store]);

  async function answer(isConfirmed: boolean) {
    await (await loadSdk()).confirmationAcquire(store, isConfirmed);
  }

  return { message, referenceCode, answer };
}
