import { act, waitFor } from '@testing-library/react-native';

import type { AppStore } from '@/store/store';

/** Waits until nothing holds the loading overlay. */
export const settled = (store: AppStore) => waitFor(() => expect(store.getState().auth.isLoading).toBe(false));

/** The same for requests that have yet to leave, and until their replies are drawn. */
export async function settle(store: AppStore) {
  await act(async () => {});
  await settled(store);
  await act(async () => {});
}
