import { logout } from '@/store/authSection';
import type { AppDispatch } from '@/store/store';

import { apiService } from '../api/apiService';
import type { ApiResponseEnvelope } from '../api/envelope';
import { post } from '../api/operations';
import { Endpoints } from '../endpoints';

export const sessionService = apiService.injectEndpoints({
  endpoints: build => ({
    logout: build.mutation<ApiResponseEnvelope, void>({ query: post(Endpoints.Auth.Logout) }),
  }),
});

/** The member's own logout: tells the server, then ends the session whatever it answers. */
export const logOut = () => async (dispatch: AppDispatch) => {
  await dispatch(sessionService.endpoints.logout.initiate());
  dispatch(logout());
};
