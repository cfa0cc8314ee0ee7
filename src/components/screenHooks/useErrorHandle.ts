import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';

import { log } from '@/platform/log/log';
import { isRecord } from '@/services/isRecord';
import { setError } from '@/store/errorSection';
import { useAppDispatch } from '@/store/hooks';

const UNEXPECTED_ERROR = 'Beklenmedik bir hata oluştu.';

/** Turns a failed request into a message: in the section of `setDispatch`, or else in the global error section. */
export function useErrorHandle({ setDispatch = setError }: { setDispatch?: (message: string) => UnknownAction } = {}) {
  const dispatch = useAppDispatch();

  // Callers run the handler from an effect: a new one at every drawing would bring back a message they have closed.
  return useCallback(
    (error: unknown, fallback = UNEXPECTED_ERROR) => {
      if (isRecord(error) && 'status' in error) {
        log.debug('Request failed:', error);
        // Without a status, what the failure says is the exception's own text or the page of a gateway.
        dispatch(setDispatch(Number(error.status) >= 400 ? UNEXPECTED_ERROR : fallback));
      } else {
        log.error('Unexpected error:', error);
        dispatch(setError(UNEXPECTED_ERROR));
      }
    },
    [dispatch, setDispatch],
  );
}
