import type { UnknownAction } from '@reduxjs/toolkit';

import type { AlertConfiguration } from '@/features/alerts/alertTypes';
import { log } from '@/platform/log/log';
import { apiService } from '@/services/api/apiService';
import { onReply, post } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

import type * as Wire from './compassTypes';
import {
  setCreditCardInfoResult,
  setCreditInfoResult,
  setOverdraftAccountInfoResult,
  setWarningServiceInfoResult,
  subjectOf,
} from './financialCompassSection';

const { Alert, FinancialCompass } = Endpoints;

function compassQuery<Reply>(name: string, path: string, toAction: (reply: Reply) => UnknownAction) {
  const storeAnswer = onReply<Reply, Wire.CompassRequest>((reply, { dispatch, state, argument }) => {
    // A late answer may be about somebody whom the compass has left since.
    if (subjectOf(argument) === state.financialCompass.subject) dispatch(toAction(reply));
  });
  const onQueryStarted: typeof storeAnswer = (body, operation) => {
    operation.queryFulfilled.catch((failure: { error: unknown }) => log.debug(`${name} error`, failure.error));
    return storeAnswer(body, operation);
  };
  return { query: post(path), keepUnusedDataFor: 300, onQueryStarted };
}

const financalCompassService = apiService.injectEndpoints({
  endpoints: build => ({
    getCreditCardInfo: build.query<Wire.CreditCardInfoResult, Wire.CompassRequest>(
      compassQuery('getCreditCardInfo', FinancialCompass.GetCreditCardInfo, setCreditCardInfoResult),
    ),
    getWarningServiceInfo: build.query<AlertConfiguration, Wire.CompassRequest>(
      compassQuery('getWarningServiceInfo', Alert.NoticeQuery, setWarningServiceInfoResult),
    ),
    getCreditInfo: build.query<Wire.CreditInfoResult, Wire.CompassRequest>(
      compassQuery('getCreditInfo', FinancialCompass.GetCreditInfo, setCreditInfoResult),
    ),
    getOverdraftAccountInfo: build.query<Wire.OverdraftAccountInfoResult, Wire.CompassRequest>(
      compassQuery('getOverdraftAccountInfo', FinancialCompass.GetOverdraftAccountInfo, setOverdraftAccountInfoResult),
    ),
  }),
});

export const {
  useLazyGetCreditCardInfoQuery,
  useLazyGetWarningServiceInfoQuery,
  useLazyGetCreditInfoQuery,
  useLazyGetOverdraftAccountInfoQuery,
} = financalCompassService;
