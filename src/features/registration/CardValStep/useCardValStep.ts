import { Keyboard } from 'react-native';

import { useWrite } from '@/components/screenHooks/useWrite';
import { authService } from '@/features/auth/authService';
import { kkckService } from '@/features/cheques/kkckService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { isSuccess, type ApiResponseEnvelope } from '@/services/api/envelope';
import { withoutBlanks } from '@/services/format';
import { t } from '@/services/translations/i18n';
import { setBankServiceInputId, setGsmData, setMaskedCellPhone } from '@/store/authSection';
import { useAppStore } from '@/store/hooks';

export interface CardDigits {
  firstEightDigits: string;
  lastFourDigits: string;
}

function reportVerdict(reply: ApiResponseEnvelope) {
  const code = reply.hataKodu ?? '';
  EventHelpers.registerCardInfoContinue(isSuccess(reply) ? code : `${code} - ${t(code)}`);
}

export function useCardValStep(islemKodu: string, flow: string, onAccepted: (isChequeFlow: boolean) => unknown) {
  const store = useAppStore();
  // Without the bank's number the code would go to the typed one, which nothing has proved.
  const cardCheck = useWrite(
    authService.endpoints.verifyCellPhoneByBankCard,
    reply => isSuccess(reply) && Boolean(reply.gsmNo),
  );
  const chequeCardCheck = useWrite(kkckService.endpoints.VerifyKKCKCellPhoneByBankCard);
  const isChequeFlow = flow === ScreenNames.CheckRegistrationNonLoginSteps;

  const handleVerifyCellPhoneByBankCard = (kartIlkAltiHane: string, kartSonDortHane: string) =>
    cardCheck.send(
      { kartIlkAltiHane, kartSonDortHane, islemKodu },
      {
        onSuccess(reply) {
          reportVerdict(reply);
          store.dispatch(setGsmData({ currentPhoneNumber: reply.gsmNo }));
          return onAccepted(false);
        },
        onFailure: ({ reply }) => reply && reportVerdict(reply),
      },
    );

  const handleKKCKVerifyCellPhoneByBankCard = (firstBinDigits: string, lastFourDigits: string) =>
    chequeCardCheck.send(
      { firstBinDigits, lastFourDigits, transactionType: islemKodu },
      {
        onSuccess({ bankServiceInputId, maskedCellPhone }) {
          store.dispatch(setBankServiceInputId(bankServiceInputId ?? 0));
          store.dispatch(setMaskedCellPhone(maskedCellPhone));
          return onAccepted(true);
        },
      },
    );

  function handleSubmitCardVal({ firstEightDigits, lastFourDigits }: CardDigits) {
    Keyboard.dismiss();
    const verify = isChequeFlow ? handleKKCKVerifyCellPhoneByBankCard : handleVerifyCellPhoneByBankCard;
    return verify(withoutBlanks(firstEightDigits), lastFourDigits);
  }

  return { handleSubmitCardVal };
}
