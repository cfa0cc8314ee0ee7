/*
 * Adds one screen's parameters to the shared route map by declaration merging.
 */
import type { NonPerformingCommLoans } from './riskReportTypes';

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    NonPerformingLoansDetail: { nonPerformingLoans?: NonPerformingCommLoans };
  }
}
