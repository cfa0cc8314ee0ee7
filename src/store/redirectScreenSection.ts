import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { RouteParams } from '@/navigation/routeParams';
import type { ScreenName } from '@/navigation/screenNames';

/** The screen that a guest asked for, opened after the login. "Login" means that none is waiting. */
export type Redirect<Name extends ScreenName = ScreenName> = {
  [Each in Name]: { redirectScreenName: Each; params?: RouteParams[Each] };
}[Name];

const initialState = { redirectScreenName: 'Login' } as Redirect;

const redirectScreenSlice = createSlice({
  name: 'redirectScreen',
  initialState,
  reducers: {
    setRedirectScreen: (_state, { payload }: PayloadAction<Redirect>) => payload,
    clearRedirectScreen: () => initialState,
  },
});

export const redirectScreenReducer = redirectScreenSlice.reducer;
export const { setRedirectScreen, clearRedirectScreen } = redirectScreenSlice.actions;
