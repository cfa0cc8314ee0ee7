import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

import { logout } from '@/store/authSection';

import { apiService } from '../api/apiService';
import type { ApiResponseEnvelope } from '../api/envelope';
import { post } from '../api/operations';
import { Endpoints } from '../endpoints';
import { onSessionEnd } from './sessionCleanUps';

export const sessionService = apiService.injectEndpoints({
  endpoints: build => ({
    logout: build.mutation<ApiResponseEnvelope, void>({ query: post(Endpoints.Auth.Logout) }),
  }),
});

export const LOGOUT_REQUEST_LIMIT_MS = 3000;

/** The member's own logout: tells the server, then ends the session whatever it answers, or if it takes too long. */
export const logOut = () => async (dispatch: ThunkDispatch<unknown, unknown, UnknownAction>) => {
  const limit = setTimeout(() => dispatch(logout()), LOGOUT_REQUEST_LIMIT_MS);
  // However the session ends meanwhile, its end cancels the request, and nothing after it runs.
  const stopWatching = onSessionEnd(() => {
    stopWatching();
    clearTimeout(limit);
  });
  await dispatch(sessionService.endpoints.logout.initiate());
  dispatch(logout());
};
