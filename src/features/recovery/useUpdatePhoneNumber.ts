import { useHasLeft } from '@/components/screenHooks/useHasLeft';
import { useLookup } from '@/components/screenHooks/useLookup';
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import type { PhoneUpdateFlow } from '@/features/auth/authRoutes';
import { authService, readCellPhone } from '@/features/auth/authService';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { sendPhoneOtp } from '@/features/auth/Otp/recoveryOtp';
import type { CardDigits } from '@/features/registration/CardValStep/useCardValStep';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { withoutBlanks } from '@/services/format';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { setPreviousScreen } from '@/store/previousScreenSection';
import type { AppDispatch } from '@/store/store';

import { maskPhone, normalizePhone } from './phoneNumbers';
import type { PhoneUpdateParams } from './recoveryRoutes';

/** Also for a logged-in member. */
const islemKodu = TRANSACTIONTYPES.PAROLAMI_UNUTTUM;
/** Also where the card step was skipped: the code's screen knows a phone update by this name. */
const from = ScreenNames.UpdatePhoneNumberCardStep;

const cardRequestOf = ({ firstEightDigits, lastFourDigits }: CardDigits) => ({
  kartIlkAltiHane: withoutBlanks(firstEightDigits),
  kartSonDortHane: lastFourDigits,
  islemKodu,
});

/** A number that is not known to be the member's is proved by a bank card. */
export function openCardStep(dispatch: AppDispatch, params: PhoneUpdateParams) {
  dispatch(setPreviousScreen({ previousScreenName: 'gsmNumberNotVerified' }));
  navigate(ScreenNames.UpdatePhoneNumberCardStep, params);
}

export function useUpdatePhoneNumber(flowType: PhoneUpdateFlow | undefined) {
  const store = useAppStore();
  const hasLeft = useHasLeft();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const cellPhone = useRead(authService.endpoints.getUserInfo, isAuthenticated ? undefined : SKIP, readCellPhone);
  const phoneCheck = useLookup(authService.endpoints.verifyCellPhone);
  const cardProbe = useLookup(authService.endpoints.verifyBankCard);
  const cardCheck = useLookup(authService.endpoints.verifyBankCard);

  function handleUpdatePhoneNumber({ phoneNumber }: { phoneNumber: string }) {
    const gsmNo = normalizePhone(phoneNumber);
    return phoneCheck.send(
      { gsmNo, islemKodu },
      {
        async onSuccess({ gsmDogrulandi }) {
          if (gsmDogrulandi === false) openCardStep(store.dispatch, { enteredPhone: gsmNo, flowType });
          if (gsmDogrulandi === true) await sendPhoneOtp(store, { from, hasLeft, flowType });
        },
      },
    );
  }

  /** Learns the number that the card's bank knows, and sends no code. */
  const checkCard = (card: CardDigits, onSuccess: (bankPhone: string) => unknown) =>
    cardProbe.send(cardRequestOf(card), { onSuccess: ({ gsmNo }) => onSuccess(gsmNo ?? '') });

  /** Goes on with the number that the card's bank knows. */
  const handleUpdatePhoneNumber2 = (card: CardDigits) =>
    cardCheck.send(cardRequestOf(card), {
      onSuccess: ({ gsmNo }) => sendPhoneOtp(store, { from, hasLeft, flowType, maskedPhone: maskPhone(gsmNo ?? '') }),
    });

  return {
    isAuthenticated,
    cellPhone: cellPhone.value ?? '',
    cellPhoneRead: cellPhone,
    handleUpdatePhoneNumber,
    checkCard,
    handleUpdatePhoneNumber2,
  };
}
