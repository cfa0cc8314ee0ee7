import { useEffect, useRef } from 'react';

import { STORAGE_KEYS, storageService } from '@/services/storageService';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { confirmationAcquire } from '../mfa/authorizeTransaction';
import { deleteConfirmationData } from '../secureSdkSection';

const TICK_MS = 1000;
const DEFAULT_DURATION_MS = 100_000;

export function useAuthorizationModal() {
  const store = useAppStore();
  const confirmation = useAppSelector(state => state.secureSdk.confirmationData);
  const isBackInFront = useAppSelector(
    ({ appConfigs }) => appConfigs.appState === 'active' && appConfigs.previousAppState !== 'active',
  );
  const remaining = useRef(0);
  const { awaitingConfirmation, message, referenceCode } = confirmation;

  // Each request is a new record, so a newer one starts the countdown again.
  useEffect(() => {
    if (!confirmation.awaitingConfirmation) return undefined;
    remaining.current = confirmation.expirationDuration || DEFAULT_DURATION_MS;
    const timer = setInterval(() => {
      remaining.current -= TICK_MS;
      if (remaining.current <= 0) store.dispatch(deleteConfirmationData());
    }, TICK_MS);
    return () => clearInterval(timer);
  }, [confirmation, store]);

  // Timers stand still in the background; the stored deadline does not.
  useEffect(() => {
    if (!isBackInFront || !awaitingConfirmation) return;
    remaining.current = Number(storageService.getStringItem(STORAGE_KEYS.AUTHORIZATION_PUSH_DIES_AT) ?? 0) - Date.now();
    if (remaining.current <= 0) store.dispatch(deleteConfirmationData());
  }, [isBackInFront, awaitingConfirmation, store]);

  return { message, referenceCode, answer: (isConfirmed: boolean) => confirmationAcquire(store, isConfirmed) };
}
