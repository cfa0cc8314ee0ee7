import { setError } from '@/store/errorSection';
import type { AppStore } from '@/store/store';

import { GENERIC_ERROR_TEXT } from './apiError';

/** For a step that cannot go on: where the request layer had nothing to say, the member is still told. Gives the message. */
export function explainFailure({ dispatch, getState }: AppStore) {
  const { message, code } = getState().error;
  if (!message) dispatch(setError({ message: GENERIC_ERROR_TEXT, code }));
  return message || GENERIC_ERROR_TEXT;
}
