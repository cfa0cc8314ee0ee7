import { useNavigation } from '@react-navigation/native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useBackHold } from '@/components/screenHooks/useBackHold';
import { useLookup } from '@/components/screenHooks/useLookup';
import { useOneAtATime } from '@/components/screenHooks/useOneAtATime';
import { useRead } from '@/components/screenHooks/useRead';
import { showToast } from '@/components/Toast/showToast';
import type { ProfileBean } from '@/features/auth/authTypes';
import { log } from '@/platform/log/log';
import { GENERIC_ERROR_TEXT } from '@/services/api/apiError';
import { isAccepted } from '@/services/api/envelope';

import { paymentService, readProfile } from '../paymentService';

const { userProfileInfo } = paymentService.endpoints;

/** Settles when the result or the bank's page has been opened, or when nothing was bought and the step stays. */
export type Buy = (buyer: ProfileBean, showRefusal: (description: string) => void) => Promise<void>;

/** What guards every summary: one purchase at a time, Back held meanwhile, and none without knowing the buyer. */
export function usePurchaseSafeguards() {
  const navigation = useNavigation();
  const profile = useRead(userProfileInfo, undefined, readProfile);
  const secondAsking = useLookup(userProfileInfo, reply => isAccepted(reply) && Boolean(reply.profileBean));
  const refusalSheet = useSheet<string>();
  // Longer than any of its requests: between them a member could go a step back, and start a second one from there.
  const { runAlone } = useOneAtATime(useBackHold());

  /** Whoever could not wait for a slow sale, and went a step back, has no sheet left to be told by. */
  function showRefusal(description: string) {
    if (refusalSheet.isDrawn()) refusalSheet.open(description);
    else showToast({ type: 'error', text1: description || GENERIC_ERROR_TEXT });
  }

  function withBuyer(buy: Buy) {
    if (profile.value) return buy(profile.value.profileBean, showRefusal);
    return secondAsking.send(undefined, {
      onSuccess: reply => buy(readProfile(reply).profileBean, showRefusal),
      onFailure: ({ message }) => showToast({ type: 'error', text1: message }),
    });
  }

  async function guard(buy: Buy) {
    // Once the result or the bank's page is open, the step is still drawn for a moment, or underneath.
    if (navigation.isFocused()) await runAlone(() => withBuyer(buy).catch(() => log.error('The purchase broke off.')));
  }

  return { profile, refusalSheet, guard };
}
