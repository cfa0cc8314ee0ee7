/*
 * Keeps one link with its parameters until it is cleared or a newer one takes its place.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The last incoming link, held for after the login. */
interface DeepLinkState {
  path: string | null;
  params: Record<string, unknown>;
}

const initialState: DeepLinkState = { path: null, params: {} };

const deepLinkSlice = createSlice({
  name: 'deepLink',
  initialState,
  reducers: {
    // Path and parameters are replaced together, so those of an older link cannot mix in.
    setDeepLink: (_state, { payload }: PayloadAction<DeepLinkState>) => payload,
    clearDeepLink: () => initialState,
  },
});

export const deepLinkReducer = deepLinkSlice.reducer;
export const { setDeepLink, clearDeepLink } = deepLinkSlice.actions;
