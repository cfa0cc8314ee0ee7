/*
 * Sends the drawer's identity number and birth date, with the scanned QR content and the requester
 * from the store, to be verified. An accepted reply adds its cheque info to the store before the
 * caller goes on. A refusal becomes an error in the store, and the caller's callback is not run.
 */
import { useLookup } from '@/components/screenHooks/useLookup';
import { errorBodyOf } from '@/services/api/apiError';
import { failureCodeOf, isAccepted, isFailureCode } from '@/services/api/envelope';
import { digitsOf } from '@/services/format';
import { setError } from '@/store/errorSection';
import { useAppStore } from '@/store/hooks';

import type { QrCodeInfo } from '../chequeTypes';
import { setVerifiedCheckInfo } from '../kkckSection';
import { kkckService } from '../kkckService';
import { requesterOf } from '../requester';
import type { CheckFormValues } from './checkForm';

const NOT_VERIFIED = 'Keşideci bilgileri doğrulanamadı. Lütfen tekrar deneyiniz.';

/**
 * A refused reply is searched from `data` on, a thrown error from `errorMessage` on, and the first
 * non-empty string wins. A reply with `data` '' and `errorMessage` 'X' gives 'X'; with no text at
 * all the message is `NOT_VERIFIED`.
 */
function reasonOf({ reply, error }: { reply?: QrCodeInfo; error?: unknown }) {
  const body: QrCodeInfo = reply ?? errorBodyOf(error);
  const texts = reply ? [body.data, body.errorMessage, body.hataMesaji] : [body.errorMessage, body.data];
  const message = texts.find((text): text is string => typeof text === 'string' && text !== '');
  return { message: message ?? NOT_VERIFIED, code: failureCodeOf(body) ?? body.code };
}

/** Asks whether the named member of staff may draw the company's cheques. */
export function useDrawerVerification() {
  const { dispatch, getState } = useAppStore();
  // An accepted envelope still counts as refused when the reply's own code is a failure code.
  const verification = useLookup(
    kkckService.endpoints.verifyQR,
    reply => isAccepted(reply) && !isFailureCode(reply.code),
  );

  const verifyCommercialCheckOwner = ({ editedByTckn, editedByBirthday }: CheckFormValues, onVerified: () => void) =>
    verification.send(
      {
        qrContent: getState().kkck.qrCodeContent ?? '',
        ...requesterOf(getState()),
        editedByTckn,
        editedByBirthday: digitsOf(editedByBirthday),
        // An update asks for no birth date, and so never comes here.
        checkUpdate: false,
      },
      {
        onSuccess({ checkInfo }) {
          // Merging keeps stored fields that the reply leaves out. It comes before `onVerified`,
          // so that whatever runs next finds the new info in the store.
          dispatch(setVerifiedCheckInfo({ ...getState().kkck.verifiedCheckInfo, ...checkInfo }));
          onVerified();
        },
        onFailure: failure => dispatch(setError(reasonOf(failure))),
      },
    );

  return { verifyCommercialCheckOwner, isVerifying: verification.isSending };
}
