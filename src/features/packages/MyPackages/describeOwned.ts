import { dayjs } from '@/services/calendar';

import { NO_FIGURE } from '../packageReplies';
import type { MyPackageProduct } from '../packageTypes';

/** Within a month of the midnight that begins its last day a package counts down; before and after, it names its end. */
export function describeEnd(endDate: string, now = new Date()) {
  const lastDay = dayjs(endDate.split(' ')[0], 'DD/MM/YYYY');
  const daysLeft = lastDay.diff(now, 'day');
  const isEnding = lastDay.diff(now, 'month', true) <= 1 && daysLeft >= 0;
  return { isEnding, text: isEnding ? `${daysLeft} gün kaldı.` : endDate || NO_FIGURE };
}

/** A service is not counted. */
export const describeUses = ({ usableCount, totalCount = 0 }: MyPackageProduct) =>
  totalCount > 0 ? `${usableCount ?? NO_FIGURE}/${totalCount}` : 'Aktif';
