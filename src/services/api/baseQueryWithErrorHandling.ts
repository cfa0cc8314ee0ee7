import {
  fetchBaseQuery,
  type BaseQueryApi,
  type FetchBaseQueryMeta,
  type QueryReturnValue,
} from '@reduxjs/toolkit/query/react';

import { config } from '@/config';
import { forceLogout, setLoading, setToken } from '@/store/authSection';
import { setError } from '@/store/errorSection';
import { showForceUpdate } from '@/store/forceUpdateSection';
import type { SessionHolder } from '@/store/sessionSection';

import { deviceService } from '../deviceService';
import { isRecord } from '../isRecord';
import { networkService } from '../networkService';
import { sessionTimeoutService } from '../session/sessionTimeoutService';
import { errorBodyOf, GENERIC_ERROR_TEXT, isDenied, type ApiError } from './apiError';
import { isRefusal, readRefusal } from './envelope';

export interface RequestDescription {
  /** A path of `Endpoints`, or an absolute address. */
  url: string;
  method?: string;
  headers?: Record<string, string>;
  body?: object;
  /** Milliseconds after which the request counts as unanswered, where that is not the usual minute. */
  timeout?: number;
}

export interface ApiMeta extends Partial<FetchBaseQueryMeta> {
  isRefused?: boolean;
}

export type ApiResult = QueryReturnValue<unknown, ApiError, ApiMeta>;

const WRITING_METHODS = ['POST', 'PUT', 'PATCH'];
const REQUEST_LIMIT_MS = 60_000;
const UPDATE_REQUIRED = 'M990';
const ABANDONED: ApiResult = { error: { status: 'CUSTOM_ERROR', error: 'Nobody waits for this reply any more.' } };

const stateOf = (api: Pick<BaseQueryApi, 'getState'>) => api.getState() as SessionHolder;

const send = fetchBaseQuery({
  baseUrl: config.API_URL,
  timeout: REQUEST_LIMIT_MS,
  prepareHeaders(headers, api) {
    const { token } = stateOf(api).auth;
    headers.set('Content-Type', 'application/json');
    if (token) headers.set('Authorization', token);
    for (const [name, value] of Object.entries(deviceService.getSecurityHeaders())) headers.set(name, value);
  },
});

async function withDeviceMetadata(request: RequestDescription): Promise<RequestDescription> {
  if (!request.body || !WRITING_METHODS.includes(request.method?.toUpperCase() ?? 'GET')) return request;
  return { ...request, body: { ...request.body, ...(await deviceService.getDeviceMetadata()) } };
}

/** `null` is how the server writes that it has nothing: such a field or row has not come, and no reader meets one. */
function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter(row => row !== null).map(withoutNulls);
  if (!isRecord(value)) return value;
  const given = Object.entries(value).filter(([, field]) => field !== null);
  return Object.fromEntries(given.map(([name, field]) => [name, withoutNulls(field)]));
}

/** Its own fields keep their names, also without a value: a reply that names what it does not have is no empty body. */
function readableReply(reply: unknown) {
  if (!isRecord(reply)) return withoutNulls(reply) ?? {};
  return Object.fromEntries(Object.entries(reply).map(([name, field]) => [name, withoutNulls(field) ?? undefined]));
}

async function reportFailure(error: ApiError, api: BaseQueryApi) {
  const { status } = error;
  const body = errorBodyOf(error);
  if (status === 'FETCH_ERROR' || status === 'TIMEOUT_ERROR') {
    await networkService.handleNetworkError();
  } else if (status === 400 && body.hataKodu === UPDATE_REQUIRED) {
    api.dispatch(
      showForceUpdate({
        title: body.hataBaslik || 'Güncelleme',
        message: body.hataMesaji || 'Uygulamanın güncellenmesi gerekiyor',
        link: body.hataLink ?? '',
        code: UPDATE_REQUIRED,
      }),
    );
    if (stateOf(api).auth.isAuthenticated) api.dispatch(forceLogout('update'));
  } else if ((status === 401 || status === 403) && stateOf(api).auth.isAuthenticated) {
    api.dispatch(forceLogout(`${status}`));
  } else if (!isDenied(error)) {
    api.dispatch(setError(typeof body.message === 'string' && body.message ? body.message : GENERIC_ERROR_TEXT));
  }
}

export async function baseQueryWithErrorHandling(request: RequestDescription, api: BaseQueryApi): Promise<ApiResult> {
  const { number: session, visit } = stateOf(api).session;
  const completeRequest = await withDeviceMetadata(request);
  // Phones cannot even begin a request that is cancelled already.
  if (api.signal.aborted) return ABANDONED;

  api.dispatch(setLoading(true));
  let result: ApiResult;
  try {
    result = await send(completeRequest, api, {});
  } finally {
    api.dispatch(setLoading(false));
  }
  // This reply may belong to the member who has just logged out.
  if (api.signal.aborted || stateOf(api).session.number !== session) return ABANDONED;

  const token = result.meta?.response?.headers.get('Authorization');
  // A late reply must not bring back the token of a visitor who has left.
  if (token && stateOf(api).session.visit === visit) api.dispatch(setToken(token));

  if (result.error) {
    await reportFailure(result.error, api);
    return result;
  }

  const data = readableReply(result.data);
  const isRefused = isRefusal(data);
  if (isRefused) api.dispatch(setError(readRefusal(data)));
  else sessionTimeoutService.markActivity('api');
  return { data, meta: { ...result.meta, isRefused } };
}
