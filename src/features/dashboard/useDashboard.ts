import { useState } from 'react';

import { setCreditScoreState } from '@/features/creditScore/creditScoreSection';
import { zonesFromRanges } from '@/features/creditScore/scoreZones';
import { setMyPackages } from '@/features/packages/ownedPackagesSection';
import { useLazyGetMyPackagesQuery } from '@/features/packages/packagesService';
import type { CommercialLimitRiskResponse } from '@/features/reports/commercialLimitTypes';
import { useGetCommercialLimitAndRiskReportMutation } from '@/features/reports/reportService';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isApiError, type ApiError } from '@/services/api/apiError';
import { ERROR_CODES } from '@/services/api/errorCodes';
import { dayjs } from '@/services/calendar';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import {
  creditNoteOf,
  firstMovementOfLastYear,
  warningConditionsOf,
  yearUpTo,
  type DashboardCreditNote,
} from './dashboardReplies';
import {
  useGetCashCheckSummaryMutation,
  useGetCreditNoteMutation,
  useLastTransactionsMutation,
  useWarningRequestMutation,
} from './dashboardService';
import type * as Wire from './dashboardTypes';

export type DashboardController = ReturnType<typeof useDashboard>;

/** The dashboard's data, with one fetch for each kind of it. The screen decides when to fetch; no fetch fails. */
export function useDashboard() {
  return {
    ...useCreditNote(),
    ...useWarnings(),
    ...useLastMovements(),
    ...useCommercialLimit(),
    ...usePackages(),
    ...useCheckSummary(),
  };
}

const statusOf = (failure: unknown) => (isApiError(failure) ? failure.status : undefined);

function useCreditNote() {
  const dispatch = useAppDispatch();
  const [getCreditNote] = useGetCreditNoteMutation();
  const [creditNote, setCreditNote] = useState<DashboardCreditNote>();

  async function getDashboardHomeAndSetState() {
    const { data } = await getCreditNote();
    const note = creditNoteOf(data);
    setCreditNote(note);
    const zones = note.showCreditScoreCard && zonesFromRanges(data?.skorAralikBeanList);
    if (zones) dispatch(setCreditScoreState(zones));
  }

  return { creditNote, creditNoteNewServiceIsLoading: !creditNote, getDashboardHomeAndSetState };
}

function useWarnings() {
  const [warningRequest] = useWarningRequestMutation();
  const [dashboardWarnings, setWarnings] = useState<Wire.DashboardWarningsResponse | null>(null);

  async function getDashboardWarnings() {
    const { data } = await warningRequest();
    if (data?.hataKodu === ERROR_CODES.SUCCESS) setWarnings(data);
  }

  return {
    dashboardWarnings,
    getDashboardWarnings,
    getWarningConditions: () => warningConditionsOf(dashboardWarnings),
  };
}

function useLastMovements() {
  const { t } = useAppTranslation();
  const [lastTransactions] = useLastTransactionsMutation();
  const [movements, setMovements] = useState<{ all: Wire.LastFinancialMovementBean[]; latestText: string }>();

  async function getLastTransactionAndSetState() {
    const today = dayjs();
    const { start, end } = yearUpTo(today);
    const { data } = await lastTransactions({
      accountingType: null,
      movementCount: 2,
      pageNumber: 1,
      searchContext: null,
      startDate: start.format('DDMMYYYY'),
      endDate: end.format('DDMMYYYY'),
    });
    const all = data?.lastFinancialMovementBeans;
    if (data?.errorCode !== ERROR_CODES.SUCCESS || !all?.length) return;
    const latest = firstMovementOfLastYear(all, today);
    setMovements(latest && { all, latestText: latest.transaction ?? '' });
  }

  const card = movements && {
    id: 'financialfit-single-lasttransaction',
    title: t('homepage.lasttransaction.title'),
    description: movements.latestText,
    onPress: () => navigate(ScreenNames.LastTransaction),
  };
  return { lastTwoTransactionData: movements?.all, lastTransactionData: card && [card], getLastTransactionAndSetState };
}

function useCommercialLimit() {
  const [getLimit, { isLoading: commercialLimitLoading }] = useGetCommercialLimitAndRiskReportMutation();
  const [commercialLimit, setLimit] = useState<CommercialLimitRiskResponse | null>(null);
  const [isCommercialLimitStatus, setStatus] = useState<ApiError['status']>();

  async function getCommercialLimitAndRiskReport() {
    const { data, error } = await getLimit({});
    if (data) setLimit(data);
    setStatus(statusOf(error));
  }

  return { commercialLimit, commercialLimitLoading, isCommercialLimitStatus, getCommercialLimitAndRiskReport };
}

function usePackages() {
  const dispatch = useAppDispatch();
  const loginType = useAppSelector(state => state.auth.memberType);
  const [getMyPackages] = useLazyGetMyPackagesQuery();
  const [hasCommercialPackageEmpty, setEmpty] = useState(false);

  async function fetchPackages() {
    // A failed query still holds the data of an earlier one.
    const { data, isError } = await getMyPackages();
    const packages = isError ? [] : data?.packages;
    if (!packages?.length) setEmpty(true);
    dispatch(setMyPackages({ packages, loginType }));
  }

  return { hasCommercialPackageEmpty, fetchPackages };
}

function useCheckSummary() {
  const [getCashCheckSummary] = useGetCashCheckSummaryMutation();
  const [cashCheckSummaryData, setSummary] = useState<Wire.CashCheckSummaryResponse>();
  const [cashCheckSummaryLimitError, setStatus] = useState<ApiError['status']>();

  async function fetchCheckSummary() {
    const { data, error } = await getCashCheckSummary();
    if (data?.hataKodu === ERROR_CODES.SUCCESS) setSummary(data);
    setStatus(statusOf(error));
  }

  return { cashCheckSummaryData, cashCheckSummaryLimitError, fetchCheckSummary };
}
