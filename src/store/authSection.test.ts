/*
 * Runs short chains of actions through the auth reducer to check the loading counter and the
 * partial updates.
 */
import type { Action } from '@reduxjs/toolkit';

import { authReducer, setAccountInfo, setGsmData, setLoading } from './authSection';

/**
 * No case handles "start", so the chain begins with the initial state.
 */
const after = (...actions: Action[]) => actions.reduce(authReducer, authReducer(undefined, { type: 'start' }));

it('shows the loading overlay again after one lowering too many', () => {
  // The counter stops at 0, then rises to 1; from -1 it would only reach 0.
  expect(after(setLoading(false), setLoading(true))).toMatchObject({ loadingCounter: 1, isLoading: true });
});

it('keeps what a partial update does not name', () => {
  const state = after(
    setGsmData({ currentPhoneNumber: '5001112233' }),
    setGsmData({ isGsmVerified: true }),
    setAccountInfo({ nameSurname: 'Deniz Yılmaz', vkn: '1234567890' }),
    setAccountInfo({ passwordExpired: true, vkn: undefined }),
  );

  expect(state.gsmData).toEqual({ currentPhoneNumber: '5001112233', isGsmVerified: true });
  // Object.assign copies the undefined vkn over the old one, and toEqual treats an undefined field
  // as absent.
  expect(state.accountInfo).toEqual({ nameSurname: 'Deniz Yılmaz', passwordExpired: true });
});
