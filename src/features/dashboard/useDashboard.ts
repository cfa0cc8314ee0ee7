/*
 * Gathers the data behind the dashboard and hands it over as one object of read results. The
 * member type in the store decides which reads run, and the rest are given SKIP. Each read pairs
 * an endpoint with a reader that shapes its reply. The credit note also feeds the store: once
 * ready, its ranges become the credit score zones.
 */
import { useState } from 'react';

import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { setCreditScoreState } from '@/features/creditScore/creditScoreSection';
import { zonesFromRanges } from '@/features/creditScore/scoreZones';
import { useFinancialCompass } from '@/features/financialCompass/useFinancialCompass';
import { useMyPackages } from '@/features/packages/useMyPackages';
import { readCommercialLimits } from '@/features/reports/commercialLimits';
import { reportService } from '@/features/reports/reportService';
import { dayjs } from '@/services/calendar';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { LoginType } from '@/store/authSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import {
  lastMovementsRequest,
  readChequeSummary,
  readCreditNote,
  readMovements,
  readWarning,
  type CreditNote,
} from './dashboardReplies';
import { dashboardService } from './dashboardService';
import { movementCard } from './parts/FinancialFitCard/financialFitCards';

export type DashboardController = ReturnType<typeof useDashboard>;

const { getCashCheckSummary, getCreditNote, lastTransactions, warningRequest } = dashboardService.endpoints;
const { getCommercialLimitAndRiskReport } = reportService.endpoints;

/** One read for each card, so that each fails alone: limits and debts at every return to the screen, all else once. */
export function useDashboard() {
  const dispatch = useAppDispatch();
  const { t } = useAppTranslation();
  const memberType = useAppSelector(state => state.auth.memberType);
  const isCompany = memberType === LoginType.Commercial;
  // Not simply the opposite of isCompany: while memberType is undefined both flags are false, so
  // the reads tied to either one are skipped. The compass is held back from companies alone, so it
  // is not skipped then.
  const isPerson = memberType !== undefined && !isCompany;
  // Held in state so that lastMovementsRequest gets the same day at every render, even past
  // midnight.
  const [today] = useState(() => dayjs());

  function shareZones(note: CreditNote | null) {
    // A note without usable ranges gives no zones, and the store then keeps what it had.
    const zones = zonesFromRanges(note?.ranges);
    if (zones) dispatch(setCreditScoreState(zones));
  }

  // The requests leave in this order, and a browser sends only a few at a time.
  const creditNote = useRead(getCreditNote, isPerson ? undefined : SKIP, readCreditNote, { onReady: shareZones });
  const limits = useRead(getCommercialLimitAndRiskReport, {}, readCommercialLimits, { on: 'focus' });
  const packages = useMyPackages('arrival');
  const chequeSummary = useRead(getCashCheckSummary, isCompany ? undefined : SKIP, readChequeSummary);
  const movements = useRead(lastTransactions, isPerson ? lastMovementsRequest(today) : SKIP, readMovements);
  const warning = useRead(warningRequest, isPerson ? undefined : SKIP, readWarning);
  const compass = useFinancialCompass(isCompany ? SKIP : undefined, { on: 'focus' });

  const latest = movements.lastValue?.latest;
  // A denied packages read counts as empty, like a list of length 0. With no value the length is
  // undefined, which is not 0, so a list still loading is not called empty.
  return {
    limits,
    compass,
    packages,
    chequeSummary,
    movements,
    warning,
    creditNote,
    lastTransactionData: latest && [movementCard(latest, t)],
    hasCommercialPackageEmpty: packages.kind === 'denied' || packages.value?.length === 0,
  };
}
