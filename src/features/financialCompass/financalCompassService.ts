/*
 * Four read-only queries of the compass, added to the shared apiService as it loads. Three go to
 * the FinancialCompass endpoints and the alert settings to the notice query of Alert. All take the
 * request that requestAbout makes, where an undefined or empty reference number gives an empty
 * body.
 */
import type { AlertConfiguration } from '@/features/alerts/alertTypes';
import { log } from '@/platform/log/log';
import { apiService } from '@/services/api/apiService';
import { post, type StartedOperation } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

import type * as Wire from './compassTypes';

const { Alert, FinancialCompass } = Endpoints;

/** A risk report's subject, or the member. */
export const requestAbout = (referenceNo: string | undefined): Wire.CompassRequest =>
  referenceNo ? { raporReferansNo: referenceNo } : {};

/**
 * The name only labels the log line. An answer stays cached for 300 seconds after its last
 * subscriber has gone.
 */
const compassQuery = (name: string, path: string) => ({
  query: post(path),
  keepUnusedDataFor: 300,
  async onQueryStarted(_: unknown, { queryFulfilled }: StartedOperation<unknown>) {
    // queryFulfilled rejects when the request fails. The catch makes that a debug line, so
    // onQueryStarted does not reject as well.
    await queryFulfilled.catch((error: unknown) => log.debug(`${name} error`, error));
  },
});

export const financalCompassService = apiService.injectEndpoints({
  endpoints: build => ({
    getCreditCardInfo: build.query<Wire.CreditCardInfoResult, Wire.CompassRequest>(
      compassQuery('getCreditCardInfo', FinancialCompass.GetCreditCardInfo),
    ),
    getWarningServiceInfo: build.query<AlertConfiguration, Wire.CompassRequest>(
      compassQuery('getWarningServiceInfo', Alert.NoticeQuery),
    ),
    getCreditInfo: build.query<Wire.CreditInfoResult, Wire.CompassRequest>(
      compassQuery('getCreditInfo', FinancialCompass.GetCreditInfo),
    ),
    getOverdraftAccountInfo: build.query<Wire.OverdraftAccountInfoResult, Wire.CompassRequest>(
      compassQuery('getOverdraftAccountInfo', FinancialCompass.GetOverdraftAccountInfo),
    ),
  }),
});
