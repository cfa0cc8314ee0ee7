import { setError } from '@/store/errorSection';
import type { AppStore } from '@/store/store';

import { networkService } from '../networkService';
import { GENERIC_ERROR_TEXT } from './apiError';

/** For a step that cannot go on: where the request layer had nothing to say, the member is still told. Gives the message. */
export function explainFailure({ dispatch, getState }: AppStore) {
  const { message, code } = getState().error;
  if (message) return message;
  const text = networkService.offlineMessage ?? GENERIC_ERROR_TEXT;
  dispatch(setError({ message: text, code }));
  return text;
}
