import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';

import { useBackRule } from '@/components/screenHooks/useBackRule';
import { useFocus } from '@/components/screenHooks/useFocus';
import { goBack } from '@/navigation/navigationService';
import { getAppState, onAppStateChange } from '@/platform/appState/appState';
import { useAppSelector, useAppStore } from '@/store/hooks';

import type { ScanPurpose } from '../chequeCodes';
import { setTakenCode } from '../kkckSection';
import { createCodeWatch } from './createCodeWatch';
import { useCameraAccess } from './useCameraAccess';
import { useScanRequests } from './useScanRequests';

export function useQrCodeScanner(purpose: ScanPurpose | undefined) {
  const { dispatch, getState } = useAppStore();
  const { access, reportFailure } = useCameraAccess();
  const { isVerifying, send } = useScanRequests();
  const isFocused = useIsFocused();
  const isInForeground = useSyncExternalStore(onAppStateChange, getAppState) === 'active';
  // The page that a code led to may have been denied: the sheet that says so lies over the scanner.
  const isDenialShown = useAppSelector(state => state.unauthorizedAccess.showBottomSheet);
  const [hasTakenCode, setHasTakenCode] = useState(false);
  const [watch] = useState(createCodeWatch);
  const isActive = isFocused && isInForeground && !isDenialShown && !isVerifying && !hasTakenCode;

  // Also where nothing lies behind the scanner, and Android would close the application.
  useBackRule({ onBack: leave });
  useFocus(() => setHasTakenCode(false));
  useEffect(() => onAppStateChange(() => setHasTakenCode(false)), []);
  useEffect(() => {
    if (isActive) watch.begin(getState().kkck.takenCode);
  }, [isActive, watch, getState]);

  function leave() {
    // Whoever opens the scanner again means it, also with the same cheque.
    dispatch(setTakenCode(null));
    goBack();
  }

  function takeCode(text: string) {
    const code = `${purpose} ${text}`;
    if (!text || !watch.takes(code)) return;
    dispatch(setTakenCode(code));
    setHasTakenCode(true);
    if (purpose) void send(purpose, text);
  }

  return { access, isActive, loading: isVerifying, onCode: takeCode, onCameraFailure: reportFailure };
}
