import { GENERIC_ERROR_TEXT } from '@/services/api/apiError';
import { setError } from '@/store/errorSection';
import type { AppStore } from '@/store/store';

/** For a step that cannot go on: where the request layer had nothing to say, the member is still told. */
export function explainFailure({ dispatch, getState }: AppStore) {
  if (!getState().error.message) dispatch(setError(GENERIC_ERROR_TEXT));
}
