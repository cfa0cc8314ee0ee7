/*
 * Drives the setting of a new password from submission to what follows it. A submission goes
 * either straight to the server or first to the SDK, which gets the server request as its
 * rollback. A sign-up goes on to the confirmation of the user, and the other cases go on to the
 * success page. The account state is read from the store when a request or a PIN is built, not
 * when the hook renders.
 */
import { useBackHold } from '@/components/screenHooks/useBackHold';
import { useWhenShown } from '@/components/screenHooks/useWhenShown';
import { useWrite } from '@/components/screenHooks/useWrite';
import { config } from '@/config';
import { authService } from '@/features/auth/authService';
import type { NewPasswordRequest } from '@/features/auth/authTypes';
import { TRANSACTIONTYPES, type TransactionType } from '@/features/auth/constants';
import { encryptPassword } from '@/features/auth/encryption/encryptValue';
import { navigateToPasswordUpdateSuccess } from '@/features/auth/mfa/passwordRenewal';
import { useSecureSdkMethods } from '@/features/auth/mfa/useSecureSdkMethods';
import { PLACEHOLDER_CLIENT_IP } from '@/features/auth/secureSdkService';
import type { UserPin } from '@/platform/sealMfa/sealTypes';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { LoginType } from '@/store/authSection';
import { clearError } from '@/store/errorSection';
import { useAppStore } from '@/store/hooks';
import type { RootState } from '@/store/sections';

import { markConfirmationDue } from '../registerSection';
import { admitNewMember } from './admitNewMember';
import { startActivation } from './startActivation';

interface NewPassword {
  password: string;
  /** Months until it must be renewed. */
  passwordPeriod?: number;
}

const { FORGOT_PASSWORD, LOGIN, PAROLAMI_UNUTTUM, REGISTER } = TRANSACTIONTYPES;
export const USUAL_PERIOD_MONTHS = 6;

/**
 * An expired password outranks the caller's code: the request then goes out as LOGIN, and only
 * then carries the period. Otherwise a missing code becomes FORGOT_PASSWORD.
 */
function requestOf(values: NewPassword, { accountInfo }: RootState['auth'], islemKodu?: string): NewPasswordRequest {
  const parola = encryptPassword(values.password);
  return accountInfo.passwordExpired
    ? { parola, islemKodu: LOGIN, parolaPeriyod: values.passwordPeriod }
    : { parola, islemKodu: islemKodu ?? FORGOT_PASSWORD };
}

/**
 * The SDK takes PINs as arrays of characters, so 190928 becomes six one-digit strings. A period of
 * 0 falls back to 6 months just as a missing one does.
 */
const userPinOf = (values: NewPassword, { memberType, accountInfo }: RootState['auth'], islemKodu = ''): UserPin => ({
  currentPin: config.MISSING_PIN_PLACEHOLDER.split(''),
  newPin: values.password.split(''),
  expirationDuration: values.passwordPeriod || USUAL_PERIOD_MONTHS,
  requestExtras: {
    kisiTipi: memberType ?? '',
    tckn: accountInfo.tckn ?? '',
    islemKodu,
    clientIp: PLACEHOLDER_CLIENT_IP,
  },
});

/** Sets the password of a sign-up, a recovery or a renewal, and confirms a sign-up. */
export function useResetPassword(caller: { resetForm?: () => void; transactionType?: TransactionType }) {
  const { resetForm, transactionType } = caller;
  const store = useAppStore();
  const whenShown = useWhenShown();
  const { callSdkMethod } = useSecureSdkMethods();
  const isSignUp = transactionType === REGISTER;
  // A sign-up's request has to outlive the page, because the confirmation still has to follow it.
  const change = useWrite(authService.endpoints.newPassword, 'hataKodu', { outlivesPage: isSignUp });
  const holdBack = useBackHold();
  const confirmation = useWrite(authService.endpoints.confirmUser, 'hataKodu', { outlivesPage: true });
  const isRecovery = transactionType === PAROLAMI_UNUTTUM || transactionType === FORGOT_PASSWORD;

  function handleConfirmUser(memberType: LoginType) {
    // Every way in which the confirmation can miss its goal records that it is still due, since
    // the password is already set by then.
    const noteDue = () => store.dispatch(markConfirmationDue());
    return confirmation.send(undefined, {
      onSuccess(reply) {
        EventHelpers.registeredSuccessfully();
        return admitNewMember(store.dispatch, reply, memberType);
      },
      onFailure({ reply }) {
        noteDue();
        if (!reply) return;
        EventHelpers.registeredUnsuccessfully();
        resetForm?.();
      },
      onFailureAfterLeaving: noteDue,
      onNotSent: noteDue,
    });
  }

  // Sends the password to our own server. The auth state is captured once, so the request and the
  // later choice of success page rest on the same member type.
  function newPasswordRollbackMethod(values: NewPassword) {
    const { auth } = store.getState();
    const showChanged = () => navigateToPasswordUpdateSuccess(store, auth.memberType === LoginType.Commercial);

    // Runs whether or not the page is still open. For a sign-up it returns the confirmation's
    // promise, and the form is not emptied here.
    function finish() {
      if (isSignUp) return handleConfirmUser(LoginType.Individual);
      if (isRecovery) EventHelpers.forgotPasswordRenewedSuccessfully();
      // Back from the result page would find the password typed, ready to be revealed.
      resetForm?.();
      return whenShown(showChanged);
    }

    return change.send(requestOf(values, auth, transactionType), {
      onSuccess: finish,
      onSuccessAfterLeaving: finish,
      onFailure({ reply }) {
        if (isSignUp) EventHelpers.registeredUnsuccessfully();
        if (isRecovery) EventHelpers.forgotPasswordRenewedUnsuccessfully();
        // Without a reply nothing was said against the password, so it stays typed.
        if (reply) resetForm?.();
      },
    });
  }

  // Offers the PIN to the SDK. The form is emptied after the SDK's own success, while the rollback
  // leaves that to the server request's handlers.
  function handPinOver(values: NewPassword, onLapsed?: () => unknown) {
    return callSdkMethod('passwordController', {
      userPin: userPinOf(values, store.getState().auth, transactionType),
      doAfterSdkMethod: resetForm,
      onLapsed,
      rollbackMethod: () => newPasswordRollbackMethod(values),
    });
  }

  /** An activation waits only so long, and a person who signs up has no login to begin again with. */
  async function activateAgain(values: NewPassword) {
    // No lapse handler is passed this time, so a second lapse does not start yet another
    // activation.
    if (await startActivation(store, handleConfirmUser)) await handPinOver(values);
  }

  async function handleNewPassword(values: NewPassword) {
    store.dispatch(clearError());
    if (transactionType === PAROLAMI_UNUTTUM) return newPasswordRollbackMethod(values);
    // On a bound device the vendor's library stores it, and not by way of a request of ours.
    const letGo = holdBack();
    // The hold on going back is released whether the SDK call succeeds or throws. Only a sign-up
    // gets a handler for a lapsed activation.
    await handPinOver(values, isSignUp ? () => activateAgain(values) : undefined).finally(letGo);
  }

  return { handleNewPassword, handleConfirmUser };
}
