import { textOf } from '@/services/api/replyFields';

import type { CommercialLimitRiskResponse } from './commercialLimitTypes';
import type { ReportDetailRequest } from './reportRequestTypes';

/** Amounts are texts ready to be shown, "" when the server has none. */
interface LimitUse {
  limit: string;
  debt: string;
  percentUsed: number;
}

export interface CommercialLimits extends LimitUse {
  /** The debt against the limit, as the server words it. */
  ratio: string;
  overdueDebt: string;
  /** DD/MM/YYYY */
  updatedOn: string;
  cash: LimitUse;
  nonCash: LimitUse;
  /** Finds the member's own report behind these figures. */
  ownReport?: ReportDetailRequest;
}

/** A ratio may come written for display ("%42,5"), which a bar would draw as no debt at all. */
const percentOf = (ratio?: number | string) => parseFloat(textOf(ratio).replace('%', '').replace(',', '.')) || 0;

const limitUseOf = (limit?: string, debt?: string, ratio?: number | string): LimitUse => ({
  limit: textOf(limit),
  debt: textOf(debt),
  percentUsed: percentOf(ratio),
});

function ownReportOf(reply: CommercialLimitRiskResponse): ReportDetailRequest | undefined {
  if (!reply.detayReferansNo) return undefined;
  return {
    referenceNo: reply.detayReferansNo,
    reportSource: reply.kaynakTablo ?? '',
    recordId: reply.detayTalepId ?? '',
    reportDate: reply.raporTarihi ?? '',
  };
}

export const readCommercialLimits = (reply: CommercialLimitRiskResponse): CommercialLimits => ({
  ...limitUseOf(reply.toplamLimit, reply.toplamBorc, reply.progress),
  ratio: textOf(reply.toplamLimitBorcOrani),
  overdueDebt: textOf(reply.gecikmedekiBorcToplami),
  updatedOn: textOf(reply.guncellemeTarihi),
  cash: limitUseOf(reply.toplamNakdiLimit, reply.toplamNakdiBorc, reply.toplamNakdiLimitBorcOrani),
  nonCash: limitUseOf(reply.toplamGayriNakdiLimit, reply.toplamGayriNakdiBorc, reply.toplamGayriNakdiLimitBorcOrani),
  ownReport: ownReportOf(reply),
});
