import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';

import { log } from '@/platform/log/log';
import { isRecord } from '@/services/isRecord';
import { setError } from '@/store/errorSection';
import { useAppDispatch } from '@/store/hooks';

const UNEXPECTED_ERROR = 'Beklenmedik bir hata oluştu.';

function messageOf({ status, error, data }: Record<string, unknown>, fallback: string) {
  if (Number(status) >= 400) return UNEXPECTED_ERROR;
  if (typeof error === 'string' && error.trim() !== '') return error;
  const candidates = isRecord(data) ? [data.fault, data.error] : [data];
  return candidates.find(candidate => typeof candidate === 'string') ?? fallback;
}

/** Turns a failed request into a message: in the section of `setDispatch`, or else in the global error section. */
export function useErrorHandle({ setDispatch = setError }: { setDispatch?: (message: string) => UnknownAction } = {}) {
  const dispatch = useAppDispatch();

  // Callers run the handler from an effect: a new one at every drawing would bring back a message they have closed.
  return useCallback(
    (error: unknown, fallback = '') => {
      if (isRecord(error) && 'status' in error) {
        log.debug('Request failed:', error);
        dispatch(setDispatch(messageOf(error, fallback)));
      } else {
        log.error('Unexpected error:', error);
        dispatch(setError(UNEXPECTED_ERROR));
      }
    },
    [dispatch, setDispatch],
  );
}
