import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';

import type { AlertConfiguration } from '@/features/alerts/alertTypes';
import { log } from '@/platform/log/log';
import { apiService } from '@/services/api/apiService';
import { post, type StartedOperation } from '@/services/api/operations';
import { outcomeOfFailure, outcomeOfReply } from '@/services/api/readOutcome';
import { Endpoints } from '@/services/endpoints';
import type { RootState } from '@/store/sections';

import { readCards, readLoans, readOverdrafts, readSpendingAlert } from './compassReplies';
import type * as Wire from './compassTypes';
import {
  setCompassSubject,
  setCreditCardInfoResult,
  setCreditInfoResult,
  setOverdraftAccountInfoResult,
  setWarningServiceInfoResult,
  subjectOf,
  type Answer,
} from './financialCompassSection';

const { Alert, FinancialCompass } = Endpoints;

function compassQuery<Reply extends object, Value>(
  name: string,
  path: string,
  reader: (reply: Reply) => Value,
  toAction: (answer: NonNullable<Answer<Value>>) => UnknownAction,
) {
  function onQueryStarted(body: Wire.CompassRequest, { dispatch, getState, queryFulfilled }: StartedOperation<Reply>) {
    const currentState = () => getState() as RootState;
    const session = currentState().session.number;

    function store(answer: NonNullable<Answer<Value>>) {
      // A late answer may be about somebody whom the compass has left since, or for a member who has logged out.
      const now = currentState();
      if (now.session.number === session && now.financialCompass.subject === subjectOf(body))
        dispatch(toAction(answer));
    }

    store({ kind: 'loading' });
    return queryFulfilled.then(
      ({ data }) => store(outcomeOfReply(data, reader)),
      ({ error }: { error: unknown }) => {
        log.debug(`${name} error`, error);
        store(outcomeOfFailure(error));
      },
    );
  }

  return { query: post(path), keepUnusedDataFor: 300, onQueryStarted };
}

const financalCompassService = apiService.injectEndpoints({
  endpoints: build => ({
    getCreditCardInfo: build.query<Wire.CreditCardInfoResult, Wire.CompassRequest>(
      compassQuery('getCreditCardInfo', FinancialCompass.GetCreditCardInfo, readCards, setCreditCardInfoResult),
    ),
    getWarningServiceInfo: build.query<AlertConfiguration, Wire.CompassRequest>(
      compassQuery('getWarningServiceInfo', Alert.NoticeQuery, readSpendingAlert, setWarningServiceInfoResult),
    ),
    getCreditInfo: build.query<Wire.CreditInfoResult, Wire.CompassRequest>(
      compassQuery('getCreditInfo', FinancialCompass.GetCreditInfo, readLoans, setCreditInfoResult),
    ),
    getOverdraftAccountInfo: build.query<Wire.OverdraftAccountInfoResult, Wire.CompassRequest>(
      compassQuery(
        'getOverdraftAccountInfo',
        FinancialCompass.GetOverdraftAccountInfo,
        readOverdrafts,
        setOverdraftAccountInfoResult,
      ),
    ),
  }),
});

/** Turns the section to a subject, and asks the four questions about it anew. */
export const fetchAll =
  (subject: string | null): ThunkAction<void, RootState, unknown, UnknownAction> =>
  dispatch => {
    const { getCreditCardInfo, getWarningServiceInfo, getCreditInfo, getOverdraftAccountInfo } =
      financalCompassService.endpoints;
    const body = subject ? { raporReferansNo: subject } : {};
    const options = { forceRefetch: true, subscribe: false };

    dispatch(setCompassSubject(subject));
    void dispatch(getCreditCardInfo.initiate(body, options));
    void dispatch(getWarningServiceInfo.initiate(body, options));
    void dispatch(getCreditInfo.initiate(body, options));
    void dispatch(getOverdraftAccountInfo.initiate(body, options));
  };
