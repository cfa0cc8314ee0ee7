import { useHasLeft } from '@/components/screenHooks/useHasLeft';
import { useLookup } from '@/components/screenHooks/useLookup';
import { authService } from '@/features/auth/authService';
import { TRANSACTIONTYPES, USER_TYPE } from '@/features/auth/constants';
import { sendPhoneOtp } from '@/features/auth/Otp/recoveryOtp';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { normalizePhone } from '../phoneNumbers';
import { openCardStep } from '../useUpdatePhoneNumber';

interface Identity {
  tckn?: string | null;
  vkn?: string | null;
}

const flowType = 'login';

/** An empty number is left out of the request. */
const identityOf = ({ tckn, vkn }: Identity) => ({ tckn: tckn?.trim() || undefined, vkn: vkn?.trim() || undefined });

export function useUpdatePhoneNumberHelpCenterFormStep(memberType: keyof typeof USER_TYPE) {
  const store = useAppStore();
  const hasLeft = useHasLeft();
  const secureIdentity = identityOf(useAppSelector(state => state.secureSdk.deviceOwner));
  const phoneCheck = useLookup(authService.endpoints.verifyCellPhoneNonLogin);
  const showIdentityFields = !secureIdentity.tckn || (memberType === USER_TYPE.COMMERCIAL && !secureIdentity.vkn);

  function onSubmit(values: Identity & { phoneNumber: string }) {
    const gsmNo = normalizePhone(values.phoneNumber);
    const identity = showIdentityFields ? identityOf(values) : secureIdentity;
    return phoneCheck.send(
      { gsmNo, islemKodu: TRANSACTIONTYPES.PAROLAMI_UNUTTUM, ...identity },
      {
        onSuccess({ gsmDogrulandi }) {
          // Unlike on the other form, a reply that does not say counts as verified.
          if (gsmDogrulandi === false) return openCardStep(store.dispatch, { enteredPhone: gsmNo, flowType });
          return sendPhoneOtp(store, { from: ScreenNames.UpdatePhoneNumberHelpCenterFormStep, hasLeft, flowType });
        },
      },
    );
  }

  return { showIdentityFields, onSubmit };
}
