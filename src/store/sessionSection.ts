import { createSlice } from '@reduxjs/toolkit';

import {
  forceLogout,
  forgetVisitor,
  logout,
  type AuthState,
  type ForceLogoutReason,
  type SessionLanding,
} from './authSection';

export interface SessionState {
  /** Rises at the end of every session: what began under another number belongs to somebody who has left. */
  number: number;
  /** Rises whenever a visitor is forgotten. Unlike the end of a session, that leaves the screens as they are. */
  visit: number;
  /** Where the last way out leads. */
  landing: SessionLanding;
  /** Set while a forced logout is under way. */
  forcedBy: ForceLogoutReason | null;
}

/** What the request layer knows of the store, which itself is built from what the request layer serves. */
export interface SessionHolder {
  auth: AuthState;
  session: SessionState;
}

const initialState: SessionState = { number: 0, visit: 0, landing: { screen: 'Dashboard' }, forcedBy: null };

export const sessionReducer = createSlice({
  name: 'session',
  initialState,
  reducers: {},
  extraReducers: builder =>
    builder
      .addCase(forceLogout, (state, { payload }) => {
        state.forcedBy ??= payload;
      })
      .addCase(forgetVisitor, state => {
        state.visit += 1;
      })
      .addCase(logout, (state, { payload }) => ({
        ...state,
        number: state.number + 1,
        landing: payload,
        forcedBy: null,
      })),
}).reducer;
