import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import { useRead } from '@/components/screenHooks/useRead';
import { useWrite } from '@/components/screenHooks/useWrite';
import { showToast } from '@/components/Toast/showToast';
import type { ProfileBean } from '@/features/auth/authTypes';
import { log } from '@/platform/log/log';
import { isAccepted } from '@/services/api/envelope';

import { paymentService, readProfile } from '../paymentService';

const { userProfileInfo } = paymentService.endpoints;

/** Settles when the result or the bank's page has been opened, or when nothing was bought and the step stays. */
export type Buy = (buyer: ProfileBean, showRefusal: (description: string) => void) => Promise<void>;

/** What guards every summary: one purchase at a time, Back held meanwhile, and none without knowing the buyer. */
export function usePurchaseSafeguards() {
  const navigation = useNavigation();
  const profile = useRead(userProfileInfo, undefined, readProfile);
  const secondAsking = useWrite(userProfileInfo, reply => isAccepted(reply) && Boolean(reply.profileBean));
  const refusalSheet = useSheet<string>();
  // The loading overlay stops fingers but not keys, and drops between one request and the next.
  const isBuying = useRef(false);
  const [isHeld, setHeld] = useState(false);

  // A member who left in the middle of a purchase could start a second one from the step before.
  useBackRule({ isHeld });

  function withBuyer(buy: Buy) {
    if (profile.value) return buy(profile.value.profileBean, refusalSheet.open);
    return secondAsking.send(undefined, {
      onSuccess: reply => buy(readProfile(reply).profileBean, refusalSheet.open),
      onFailure: ({ message }) => showToast({ type: 'error', text1: message }),
    });
  }

  async function guard(buy: Buy) {
    // Once the result or the bank's page is open, the step is still drawn for a moment, or underneath.
    if (isBuying.current || !navigation.isFocused()) return;
    isBuying.current = true;
    setHeld(true);
    await withBuyer(buy).catch(() => log.error('The purchase broke off.'));
    isBuying.current = false;
    setHeld(false);
  }

  return { profile, refusalSheet, guard };
}
