import { isAccepted, isSuccess } from '@/services/api/envelope';
import { clearError } from '@/store/errorSection';
import type { AppStore } from '@/store/store';

import { resetPayment } from '../paymentSection';
import { paymentService } from '../paymentService';

const { remainingUsageInfo, userBalance } = paymentService.endpoints;

// What a success page tells besides. A request that fails gives nothing, and never throws.

export async function fetchBalance({ dispatch }: AppStore) {
  const { data } = await dispatch(userBalance.initiate(undefined, { track: false }));
  return isSuccess(data) ? data : undefined;
}

export async function fetchUsage({ dispatch }: AppStore, packageSaleId: number | string) {
  const { data } = await dispatch(
    remainingUsageInfo.initiate({ paketSatisId: Number(packageSaleId) }, { track: false }),
  );
  return isAccepted(data) && Array.isArray(data?.paketKullanimList) ? data : undefined;
}

/** The result page says all there is to say, and the next purchase finds nothing of this one. */
export function clearPurchase({ dispatch }: AppStore) {
  dispatch(resetPayment());
  dispatch(clearError());
}
