/*
 * Requests an SMS code outside the OTP screen and opens that screen once the code is on its way.
 * Both senders share one request helper and the same order: send, stop if the calling screen has
 * been left, then read the reply. They differ in what a refusal does: the password path can offer
 * a phone update sheet, while the phone path only explains the failure.
 */
import { Keyboard } from 'react-native';

import type { Sheet } from '@/components/BottomSheet/useSheet';
import { sendMutation } from '@/components/screenHooks/mutation';
import { isAccepted, isSuccess } from '@/services/api/envelope';
import { explainFailure } from '@/services/api/explainFailure';
import { clearError } from '@/store/errorSection';
import type { AppStore } from '@/store/store';

import type { PhoneUpdateFlow } from '../authRoutes';
import { authService } from '../authService';
import { TRANSACTIONTYPES, type TransactionType } from '../constants';
import { isUndeliverable } from '../otpDelivery';
import { openOtp } from './openOtp';
import type { OtpSender } from './otpFlows';

const { PAROLAMI_UNUTTUM } = TRANSACTIONTYPES;

interface Sender {
  from: OtpSender;
  hasLeft: () => boolean;
}

const send = async (store: AppStore, islemKodu: TransactionType) =>
  (await sendMutation(store, authService.endpoints.sendOtp, { islemKodu })).data;

/** Sends the code that leads to a new password. `phoneSheet` opens when the number on file cannot receive it. */
export async function sendPasswordOtp(
  store: AppStore,
  step: Sender & { phoneSheet: Sheet; transactionType?: TransactionType },
) {
  const { dispatch } = store;
  const { from, hasLeft, phoneSheet, transactionType = PAROLAMI_UNUTTUM } = step;
  const reply = await send(store, transactionType);
  // Checked before the reply is read, so a late answer neither navigates nor shows an error over
  // another page.
  if (hasLeft()) return;
  if (reply && isAccepted(reply)) {
    openOtp(dispatch, from, reply.iletisimTelefonu, { transactionType });
  } else if (reply && isUndeliverable(reply)) {
    // The sheet answers this refusal, so the stored error is cleared before it opens.
    dispatch(clearError());
    Keyboard.dismiss();
    phoneSheet.open();
  } else {
    explainFailure(store);
  }
}

/** Sends the code that confirms a new phone number. `maskedPhone` is shown instead of the one that the reply names. */
export async function sendPhoneOtp(
  store: AppStore,
  { from, hasLeft, flowType, maskedPhone }: Sender & { flowType?: PhoneUpdateFlow; maskedPhone?: string },
) {
  const reply = await send(store, PAROLAMI_UNUTTUM);
  if (hasLeft()) return;
  if (!isSuccess(reply)) return void explainFailure(store);
  // An empty `maskedPhone` also falls back to the number in the reply, because `||` is used.
  openOtp(store.dispatch, from, maskedPhone || reply.iletisimTelefonu, { transactionType: PAROLAMI_UNUTTUM, flowType });
}
