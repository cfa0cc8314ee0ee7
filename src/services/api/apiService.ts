import { createApi } from '@reduxjs/toolkit/query/react';

import { monitoredBaseQuery } from './monitoredBaseQuery';

/**
 * The one request service. Each feature adds its endpoint group; an operation's name is used once in the application.
 *
 *     export const chequeService = apiService.injectEndpoints({
 *       endpoints: build => ({
 *         checkSave: build.mutation<CheckSaveReply, CheckSaveRequest>({ query: post(Endpoints.KKCK.CheckSave) }),
 *       }),
 *     });
 */
export const apiService = createApi({
  reducerPath: 'apiService',
  baseQuery: monitoredBaseQuery,
  tagTypes: ['Cms', 'Auth', 'Otp', 'Dashboard', 'Packages'],
  endpoints: () => ({}),
});
