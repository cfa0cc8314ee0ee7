import { useState } from 'react';

import { SKIP, useRead, type Read } from '@/components/screenHooks/useRead';

import { readCards, readLoans, readOverdrafts, readSpendingAlert } from './compassReplies';
import { financalCompassService, requestAbout } from './financalCompassService';

export type FinancialCompass = ReturnType<typeof useFinancialCompass>;

interface CompassOptions {
  on?: 'arrival' | 'focus';
  cached?: boolean;
}

const { getCreditCardInfo, getWarningServiceInfo, getCreditInfo, getOverdraftAccountInfo } =
  financalCompassService.endpoints;

/**
 * What the banks report: about the subject of a risk report, or without a reference about the member as they stand
 * today. The dashboard and a report's page ask anew; the pages behind them make do with the replies that these have got.
 */
export function useFinancialCompass(
  referenceNo: string | undefined | typeof SKIP,
  options: CompassOptions = { cached: true },
) {
  const request = referenceNo === SKIP ? SKIP : requestAbout(referenceNo);

  const card = lasting(useRead(getCreditCardInfo, request, readCards, options));
  const alert = lasting(useRead(getWarningServiceInfo, request, readSpendingAlert, options));
  const loan = lasting(useRead(getCreditInfo, request, readLoans, options));
  const overdraft = lasting(useRead(getOverdraftAccountInfo, request, readOverdrafts, options));

  const isAwaited = [card, alert, loan, overdraft].some(({ kind }) => kind === 'loading');
  const [answeredAbout, setAnsweredAbout] = useState<typeof referenceNo | null>(null);
  if (!isAwaited && answeredAbout !== referenceNo) setAnsweredAbout(referenceNo);

  /** Until the first answers about the subject have come. */
  const loadingForFinancialCompass = isAwaited && answeredAbout !== referenceNo;
  return { card, alert, loan, overdraft, loadingForFinancialCompass };
}

/** A good answer outlasts a refresh that fails. */
const lasting = <Value>(read: Read<Value>): Read<Value> =>
  read.lastValue === undefined ? read : { ...read, kind: 'ready', value: read.lastValue };
