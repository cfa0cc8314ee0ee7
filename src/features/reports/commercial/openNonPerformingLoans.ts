/*
 * Opens the detail screen of non-performing loans with the loans as its parameter, or does nothing
 * when they are undefined.
 */
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

import type { NonPerformingCommLoans } from '../riskReportTypes';

export function openNonPerformingLoans(nonPerformingLoans: NonPerformingCommLoans | undefined) {
  if (nonPerformingLoans) navigate(ScreenNames.NonPerformingLoansDetail, { nonPerformingLoans });
}
