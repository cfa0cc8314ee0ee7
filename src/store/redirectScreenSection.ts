import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The screen that a guest asked for, opened after the login. "Login" means that none is waiting. */
interface RedirectScreenState {
  redirectScreenName: string;
  params?: object;
}

const initialState: RedirectScreenState = { redirectScreenName: 'Login' };

const redirectScreenSlice = createSlice({
  name: 'redirectScreen',
  initialState,
  reducers: {
    setRedirectScreen: (_state, { payload }: PayloadAction<RedirectScreenState>) => payload,
    clearRedirectScreen: () => initialState,
  },
});

export const redirectScreenReducer = redirectScreenSlice.reducer;
export const { setRedirectScreen, clearRedirectScreen } = redirectScreenSlice.actions;
