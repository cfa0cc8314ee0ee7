import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';

import { useBackRule } from '@/components/screenHooks/useBackRule';
import { useFocus } from '@/components/screenHooks/useFocus';
import { goBack } from '@/navigation/navigationService';
import { getAppState, onAppStateChange } from '@/platform/appState/appState';

import type { ScanPurpose } from '../chequeCodes';
import { useCameraAccess } from './useCameraAccess';
import { useScanRequests } from './useScanRequests';

/** Frames that were taken before the camera stopped may still be reported. */
const LOCK_AFTER_SCAN_MS = 500;

export function useQrCodeScanner(purpose: ScanPurpose | undefined) {
  const { access, reportFailure } = useCameraAccess();
  const { isVerifying, send } = useScanRequests();
  const isFocused = useIsFocused();
  const isInForeground = useSyncExternalStore(onAppStateChange, getAppState) === 'active';
  const [hasTakenCode, setHasTakenCode] = useState(false);
  const isLocked = useRef(false);

  // Also where nothing lies behind the scanner, and Android would close the application.
  useBackRule({ onBack: goBack });
  useFocus(() => setHasTakenCode(false));
  useEffect(() => onAppStateChange(() => setHasTakenCode(false)), []);

  async function takeCode(text: string) {
    if (!text || isLocked.current) return;
    isLocked.current = true;
    setHasTakenCode(true);
    if (purpose) await send(purpose, text);
    setTimeout(() => (isLocked.current = false), LOCK_AFTER_SCAN_MS);
  }

  return {
    access,
    isActive: isFocused && isInForeground && !hasTakenCode,
    loading: isVerifying,
    onCode: (text: string) => void takeCode(text),
    onCameraFailure: reportFailure,
  };
}
