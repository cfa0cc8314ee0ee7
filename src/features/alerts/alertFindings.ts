import { listOf, numberOf, textOf } from '@/services/api/replyFields';
import { dayjs } from '@/services/calendar';

import { NOTICE_TYPES, THRESHOLD_TYPES, type AlertResult, type AlertResultsResponse } from './alertTypes';

/** What a threshold has found, as far as the server has sent it. */
export interface ThresholdFinding {
  threshold?: number;
  current?: number;
  /** Signed, in percent. Below 0 a debt has risen, and a limit or a score has fallen. */
  change?: number;
}

export interface AlertFindings {
  debt?: ThresholdFinding;
  limit?: ThresholdFinding;
  score?: ThresholdFinding;
  /** Newest first. */
  notices: { title: string; date: string }[];
}

/** A result without a readable time goes last. */
const timeOf = ({ uretimTarihi }: AlertResult) => dayjs(uretimTarihi ?? null).valueOf() || 0;

function thresholdFindingOf(result?: AlertResult): ThresholdFinding | undefined {
  const { kriterDegeri, hesaplananDeger, oran } = result?.uyariSorguSonucTemp ?? {};
  return result && { threshold: numberOf(kriterDegeri), current: numberOf(hesaplananDeger), change: numberOf(oran) };
}

const noticeOf = (result: AlertResult) => ({
  title: textOf(result.uyariSonuc),
  date: timeOf(result) ? dayjs(timeOf(result)).format('DD/MM/YYYY') : '',
});

/** Of each threshold the newest result counts; of the notices, all. */
export function readAlertFindings(reply: AlertResultsResponse): AlertFindings {
  const newestFirst = [...listOf(reply.uyariSonucList)].sort((one, other) => timeOf(other) - timeOf(one));
  const ofTypes = (types: Record<string, number>) =>
    newestFirst.filter(({ uyariTurId }) => Object.values(types).includes(Number(uyariTurId)));

  return {
    debt: thresholdFindingOf(ofTypes(THRESHOLD_TYPES.BORC)[0]),
    limit: thresholdFindingOf(ofTypes(THRESHOLD_TYPES.LIMIT)[0]),
    score: thresholdFindingOf(ofTypes(THRESHOLD_TYPES.KREDI)[0]),
    notices: ofTypes(NOTICE_TYPES).map(noticeOf),
  };
}
