import type { BaseQueryFn } from '@reduxjs/toolkit/query/react';

import { config } from '@/config';
import { monitoring, type MonitoringAction } from '@/platform/monitoring/monitoring';

import type { ApiError } from './apiError';
import {
  baseQueryWithErrorHandling,
  type ApiMeta,
  type ApiResult,
  type RequestDescription,
} from './baseQueryWithErrorHandling';

const sizeInBytes = (value: unknown) => new TextEncoder().encode(JSON.stringify(value) ?? '').length;

function createTimer(action: MonitoringAction, url: string) {
  const address = /^https?:\/\//.test(url) ? url : config.API_URL + url;
  const tag = action.getRequestTag(address);
  const timer = tag ? monitoring.createRequestTimer(tag, address) : undefined;
  return timer?.tagHeader ? { ...timer, tag } : undefined;
}

function outcomeOf(request: RequestDescription, { error, meta }: ApiResult) {
  const status = meta?.response?.status ?? (error ? -1 : 200);
  return {
    code: error ? -1 : status,
    text: String(status),
    requestBytes: sizeInBytes(request.body),
    responseBytes: Number(meta?.response?.headers.get('Content-Length') ?? 0),
  };
}

/** Records each request as a monitoring action and times it. A bare path is a GET. */
export const monitoredBaseQuery: BaseQueryFn<string | RequestDescription, unknown, ApiError, object, ApiMeta> = async (
  pathOrRequest,
  api,
) => {
  const request = typeof pathOrRequest === 'string' ? { url: pathOrRequest } : pathOrRequest;
  const action = monitoring.enterAction(`${request.method ?? 'GET'} ${request.url}`);
  const timer = createTimer(action, request.url);
  try {
    timer?.start();
    const headers = timer ? { ...request.headers, [timer.tagHeader]: timer.tag } : request.headers;
    const result = await baseQueryWithErrorHandling({ ...request, headers }, api);
    timer?.stop(outcomeOf(request, result));
    return result;
  } catch (failure) {
    timer?.stop({ code: -1, text: (failure instanceof Error && failure.message) || 'Error' });
    throw failure;
  } finally {
    action.leave();
  }
};
