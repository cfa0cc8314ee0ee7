import type { PageKey } from '@/store/rolePageMappingSection';

import { apiService } from './api/apiService';
import type { ApiResponseEnvelope } from './api/envelope';
import { listOf, required, requireSuccess, textOf } from './api/replyFields';
import { Endpoints } from './endpoints';

/** A server that accepts a request and never answers must not hold the splash, or the slides, for ever. */
export const START_UP_REQUEST_LIMIT_MS = 15_000;

export interface MetadataRequest {
  neededMetadataList: { key: string; param?: string }[];
}

interface RoleMenuEntry {
  role?: number | string;
  menuList?: PageKey[];
}

/** Holds the items that were asked for. */
export interface MetadataResponse extends ApiResponseEnvelope {
  sealActive?: boolean;
  /** After how many months a password may have to be renewed. */
  pwPeriodList?: { label: string; value: number | string }[];
  /** The institutions of the credit-history question; `value` is the bank code. */
  krsBankList?: { label: string; value: string | number }[];
  /** For each role, the pages that it may not open. */
  roleMenuList?: RoleMenuEntry[];
}

export const metadataRequest = (...keys: string[]): MetadataRequest => ({
  neededMetadataList: keys.map(key => ({ key })),
});

export const onboardingService = apiService.injectEndpoints({
  endpoints: build => ({
    fetchOnboardingData: build.mutation<MetadataResponse, MetadataRequest>({
      query: body => ({
        url: Endpoints.Onboarding.Onboarding,
        method: 'POST',
        body,
        timeout: START_UP_REQUEST_LIMIT_MS,
      }),
    }),
  }),
});

export const readPasswordPeriods = ({ pwPeriodList }: MetadataResponse) =>
  listOf(pwPeriodList).map(({ label, value }) => ({ key: Number(value), value: textOf(label) }));

export function readBanks(reply: MetadataResponse) {
  requireSuccess(reply, 'status');
  return listOf(required(reply.krsBankList)).map(({ label, value }) => ({
    key: parseInt(textOf(value), 10),
    value: textOf(label),
  }));
}
