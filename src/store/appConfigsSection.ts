/*
 * Remembers the current application state and the one before it, so that a selector can tell a
 * return to the front from simply being there.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AppStateName } from '@/platform/appState/appStateTypes';

interface AppConfigsState {
  appState: AppStateName;
  previousAppState: AppStateName | null;
}

const initialState: AppConfigsState = { appState: 'active', previousAppState: null };

const appConfigsSlice = createSlice({
  name: 'appConfigs',
  initialState,
  reducers: {
    updateAppState(state, { payload }: PayloadAction<AppStateName>) {
      // The old state must be copied before it is overwritten. A repeated "active" makes both
      // fields "active", which ends selectIsBackInFront.
      state.previousAppState = state.appState;
      state.appState = payload;
    },
  },
});

/** In front after having been away; a launch counts as such a return. */
export const selectIsBackInFront = ({ appConfigs }: { appConfigs: AppConfigsState }) =>
  appConfigs.appState === 'active' && appConfigs.previousAppState !== 'active';

export const appConfigsReducer = appConfigsSlice.reducer;
export const { updateAppState } = appConfigsSlice.actions;
