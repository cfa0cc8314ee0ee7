import { useAppDispatch } from '@/store/hooks';

import type { CompassRequest } from './compassTypes';
import {
  useLazyGetCreditCardInfoQuery,
  useLazyGetCreditInfoQuery,
  useLazyGetOverdraftAccountInfoQuery,
  useLazyGetWarningServiceInfoQuery,
} from './financalCompassService';
import { setCompassSubject, subjectOf } from './financialCompassSection';

/** Fills the compass section, which is where the answers are read. */
export function useFinancialCompass() {
  const dispatch = useAppDispatch();
  const [getCreditCardInfo, cards] = useLazyGetCreditCardInfoQuery();
  const [getWarningServiceInfo, alerts] = useLazyGetWarningServiceInfoQuery();
  const [getCreditInfo, loans] = useLazyGetCreditInfoQuery();
  const [getOverdraftAccountInfo, overdrafts] = useLazyGetOverdraftAccountInfoQuery();

  function fetchAll(body: CompassRequest) {
    dispatch(setCompassSubject(subjectOf(body)));
    void getCreditCardInfo(body);
    void getWarningServiceInfo(body);
    void getCreditInfo(body);
    void getOverdraftAccountInfo(body);
  }

  return { fetchAll, loadingForFinancialCompass: [cards, alerts, loans, overdrafts].some(query => query.isLoading) };
}
