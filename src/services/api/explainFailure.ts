import { setError } from '@/store/errorSection';
import type { AppStore } from '@/store/store';

import { networkService } from '../networkService';
import { GENERIC_ERROR_TEXT } from './apiError';

/** For a step that cannot go on: where the request layer has not told why, the member is still told. Gives the message. */
export function explainFailure({ dispatch, getState }: AppStore) {
  const { message, code } = getState().error;
  const told = message || networkService.offlineMessage;
  if (told) return told;
  dispatch(setError({ message: GENERIC_ERROR_TEXT, code }));
  return GENERIC_ERROR_TEXT;
}
