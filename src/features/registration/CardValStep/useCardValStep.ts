import { Keyboard } from 'react-native';

import { useVerifyCellPhoneByBankCardMutation } from '@/features/auth/authService';
import { useVerifyKKCKCellPhoneByBankCardMutation } from '@/features/cheques/kkckService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { isSuccess } from '@/services/api/envelope';
import { explainFailure } from '@/services/api/explainFailure';
import { withoutBlanks } from '@/services/format';
import { t } from '@/services/translations/i18n';
import { setBankServiceInputId, setGsmData, setMaskedCellPhone } from '@/store/authSection';
import { useAppStore } from '@/store/hooks';

export interface CardDigits {
  firstEightDigits: string;
  lastFourDigits: string;
}

export function useCardValStep(islemKodu: string, flow: string) {
  const store = useAppStore();
  const [verifyCard] = useVerifyCellPhoneByBankCardMutation();
  const [verifyCardForCheque] = useVerifyKKCKCellPhoneByBankCardMutation();
  const isChequeFlow = flow === ScreenNames.CheckRegistrationNonLoginSteps;

  async function handleVerifyCellPhoneByBankCard(kartIlkAltiHane: string, kartSonDortHane: string) {
    const { data } = await verifyCard({ kartIlkAltiHane, kartSonDortHane, islemKodu });
    if (!data) return false;
    const code = data.hataKodu ?? '';
    EventHelpers.registerCardInfoContinue(isSuccess(data) ? code : `${code} - ${t(code)}`);
    // Without the bank's number the code would go to the typed one, which nothing has proved.
    if (!isSuccess(data) || !data.gsmNo) {
      explainFailure(store);
      return false;
    }
    store.dispatch(setGsmData({ currentPhoneNumber: data.gsmNo }));
    return true;
  }

  async function handleKKCKVerifyCellPhoneByBankCard(firstBinDigits: string, lastFourDigits: string) {
    const { data } = await verifyCardForCheque({ firstBinDigits, lastFourDigits, transactionType: islemKodu });
    if (!isSuccess(data)) return false;
    store.dispatch(setBankServiceInputId(data.bankServiceInputId ?? 0));
    store.dispatch(setMaskedCellPhone(data.maskedCellPhone));
    return true;
  }

  /** Resolves to whether the card was accepted. */
  function handleSubmitCardVal({ firstEightDigits, lastFourDigits }: CardDigits) {
    Keyboard.dismiss();
    const verify = isChequeFlow ? handleKKCKVerifyCellPhoneByBankCard : handleVerifyCellPhoneByBankCard;
    return verify(withoutBlanks(firstEightDigits), lastFourDigits);
  }

  return { isChequeFlow, handleSubmitCardVal };
}
