/*
 * Reads the reply of the one service that both checks and orders, and names the outcome to act on.
 * A known reason for refusal is looked for first, and only then does a plain refusal count as a
 * failure.
 */
import { isAccepted } from '@/services/api/envelope';

import { FINANCIAL_FIT_AI_ERROR_CODES as CODES, type FinancialFitCheckResponse } from '../financialFitService';

export type ReportStatus = 'HAS_EXISTING_REPORT' | 'REPORT_STILL_GENERATING';
type Reply = FinancialFitCheckResponse | undefined;

const isDeclined = (reply: Reply) => reply?.islemSonuc === '0';
/**
 * Only the first message counts, and only beside a refusal: a code in a reply whose `islemSonuc`
 * is not '0' is ignored.
 */
const reasonOf = (reply: Reply) => (isDeclined(reply) ? reply?.messageList?.[0]?.hataKodu : undefined);

/** A request that has failed has no reply. */
export function outcomeOfCheck(reply: Reply): ReportStatus | 'allowed' | 'undecided' | 'failed' {
  if (reasonOf(reply) === CODES.SAME_DAY_REPORT_EXIST) return 'HAS_EXISTING_REPORT';
  if (reasonOf(reply) === CODES.REPORT_CREATION_IN_PROGRESS) return 'REPORT_STILL_GENERATING';
  if (isDeclined(reply) || !isAccepted(reply)) return 'failed';
  // An accepted reply with neither '0' nor '1' is left undecided.
  return reply?.islemSonuc === '1' ? 'allowed' : 'undecided';
}

export function outcomeOfOrder(reply: Reply): 'accepted' | 'noScore' | 'failed' {
  if (reasonOf(reply) === CODES.CREDIT_SCORE_CALCULATION_FAILED) return 'noScore';
  return isDeclined(reply) || !isAccepted(reply) ? 'failed' : 'accepted';
}
