/*
 * Checks a bank card during registration and lets the host go on once the check passes. The typed
 * digits come in through handleSubmitCardVal, which hands them to the host's own check if there is
 * one and otherwise to the bank card lookup. On the lookup's path the phone number in the reply
 * replaces the one in the store before onAccepted runs.
 */
import { Keyboard } from 'react-native';

import { useLookup } from '@/components/screenHooks/useLookup';
import { authService } from '@/features/auth/authService';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { isSuccess, type ApiResponseEnvelope } from '@/services/api/envelope';
import { withoutBlanks } from '@/services/format';
import { t } from '@/services/translations/i18n';
import { setGsmData } from '@/store/authSection';
import { useAppStore } from '@/store/hooks';

export interface CardDigits {
  firstEightDigits: string;
  lastFourDigits: string;
}

export type CardCheck = (firstEightDigits: string, lastFourDigits: string, onAccepted: () => unknown) => unknown;

/**
 * An accepted reply is logged as its bare code, a refused one as the code and its translation
 * joined by a dash. A reply without hataKodu counts as an empty code.
 */
function reportVerdict(reply: ApiResponseEnvelope) {
  const code = reply.hataKodu ?? '';
  EventHelpers.registerCardInfoContinue(isSuccess(reply) ? code : `${code} - ${t(code)}`);
}

export function useCardValStep(islemKodu: string, onAccepted: () => unknown, hostsCheck?: CardCheck) {
  const store = useAppStore();
  // Without the bank's number the code would go to the typed one, which nothing has proved.
  const cardCheck = useLookup(
    authService.endpoints.verifyCellPhoneByBankCard,
    reply => isSuccess(reply) && Boolean(reply.gsmNo),
  );

  const handleVerifyCellPhoneByBankCard = (kartIlkAltiHane: string, kartSonDortHane: string) =>
    cardCheck.send(
      { kartIlkAltiHane, kartSonDortHane, islemKodu },
      {
        onSuccess(reply) {
          reportVerdict(reply);
          // Stored before onAccepted, so that whatever the host starts there already finds the
          // bank's number.
          store.dispatch(setGsmData({ currentPhoneNumber: reply.gsmNo }));
          return onAccepted();
        },
        // When no reply came there is no verdict to log, so nothing is reported.
        onFailure: ({ reply }) => reply && reportVerdict(reply),
      },
    );

  function handleSubmitCardVal({ firstEightDigits, lastFourDigits }: CardDigits) {
    Keyboard.dismiss();
    // A host's check takes over completely: it has to call onAccepted itself, and neither the
    // event nor the phone number is handled here.
    const verify: CardCheck = hostsCheck ?? handleVerifyCellPhoneByBankCard;
    return verify(withoutBlanks(firstEightDigits), lastFourDigits, onAccepted);
  }

  return { handleSubmitCardVal };
}
