/*
 * Waits until the tax number has stopped changing, reads the company behind it and reacts to how
 * that ends. A failed or denied read is explained through the store, a refusal for lack of
 * membership opens a sheet, and an answer clears the old error and drops the keyboard.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { explainFailure } from '@/services/api/explainFailure';
import { clearError } from '@/store/errorSection';
import { useAppStore } from '@/store/hooks';

import { PAYMENT_ERROR_CODES } from '../paymentCodes';
import { paymentService, readCheckedMember } from '../paymentService';

const REST_MS = 500;

/** Asks who stands behind a whole tax number once it has rested. What is found counts for that number alone. */
export function useCompanyLookup(vkn: string | undefined, productId: string) {
  const store = useAppStore();
  const noMembershipSheet = useSheet();
  const [rested, setRested] = useState<string>();

  useEffect(() => {
    const rest = setTimeout(() => setRested(vkn), REST_MS);
    return () => clearTimeout(rest);
  }, [vkn]);

  // Right after an edit `vkn` differs from `rested`, so the request turns into SKIP at once and
  // not only after the pause. An empty number skips too.
  const request = vkn && vkn === rested ? { vkn, productId } : SKIP;
  const lookup = useRead(paymentService.endpoints.checkMember, request, readCheckedMember);

  const tell = useEffectEvent(() => {
    // This refusal is handled as "no member found", whatever the constant's name suggests.
    const isNoMember = lookup.kind === 'refused' && lookup.code === PAYMENT_ERROR_CODES.MEMBERSHIP_EXISTS;
    if (lookup.kind === 'failed' || lookup.kind === 'denied') explainFailure(store);
    if (lookup.kind !== 'ready' && !isNoMember) return;
    store.dispatch(clearError());
    Keyboard.dismiss();
    if (isNoMember) noMembershipSheet.open();
  });
  // Only a change of kind triggers this; the effect event reads the latest lookup and store
  // without being a dependency.
  useEffect(() => tell(), [lookup.kind]);

  return { lookup, noMembershipSheet };
}
