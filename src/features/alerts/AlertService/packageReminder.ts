import type { MyPackage } from '@/features/packages/packageTypes';
import { dayjs } from '@/services/calendar';

import { ALERT_SERVICE_PRODUCT_ID } from '../alertTypes';

const REMIND_WITHIN_DAYS = 31;

export interface PackageReminder {
  packageName: string;
  daysLeft: number;
}

/** The first package with the service decides. Whole days count up to the beginning of its last day. */
export function packageReminderOf(packages: MyPackage[], now = dayjs()): PackageReminder | undefined {
  const owned = packages.find(({ products }) =>
    products?.some(({ productId }) => productId === ALERT_SERVICE_PRODUCT_ID),
  );
  if (!owned) return undefined;
  const daysLeft = dayjs(owned.endDate.slice(0, 10), 'DD/MM/YYYY').diff(now, 'day');
  return daysLeft >= 1 && daysLeft <= REMIND_WITHIN_DAYS ? { packageName: owned.packageName, daysLeft } : undefined;
}
