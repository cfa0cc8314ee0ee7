import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AppStateName } from '@/platform/appState';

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
      state.previousAppState = state.appState;
      state.appState = payload;
    },
  },
});

export const appConfigsReducer = appConfigsSlice.reducer;
export const { updateAppState } = appConfigsSlice.actions;
