/*
 * Checks two kinds of proof, a question about credit history and a bank card, and sets the new
 * password. The proofs need a session but no finished login, and read the member from that
 * session. A right answer goes to acceptAnswer, and a card check may leave the bank's phone number
 * on the session, where the login routes pick it up to send and confirm a code. The password call
 * is declared with api.member instead.
 */
import type {
  BankCardRequest,
  BankCardResponse,
  KrsQuestionRequest,
  NewPasswordRequest,
} from '@/features/auth/authTypes';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import type { KkckBankCardRequest, KkckBankCardResponse } from '@/features/cheques/chequeTypes';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { decryptField } from '../decryptField';
import { accepted, NO_SESSION, refused } from '../envelope';
import { TEST_CARDS } from '../world/cards';
import { creditHistoryOf } from '../world/finances';
import { bankPhoneOf, maskPhone } from '../world/members';
import { isOldPassword, OLD_PASSWORD, setPassword } from '../world/passwords';
import { acceptAnswer } from '../world/world';

const { Auth, KKCK } = Endpoints;

const WRONG_ANSWER = refused(
  'E010',
  'Verdiğiniz bilgiler kayıtlarımızla eşleşmedi. Lütfen kontrol ederek tekrar deneyin.',
  'Your answer does not match our records. Please check it and try again.',
);
const UNKNOWN_CARD = refused(
  'E011',
  'Kart bilgileriniz doğrulanamadı. Lütfen adınıza kayıtlı bir kartla tekrar deneyin.',
  'The card could not be verified. Please try again with a card in your own name.',
);

/** Everybody holds the ordinary test card. */
const isOwnCard = (firstEight: string, lastFour: string) =>
  firstEight === TEST_CARDS.ordinary.slice(0, 8) && lastFour === TEST_CARDS.ordinary.slice(-4);

/** What sign-up and recovery share: the proofs of who is there, and the password that they end in. */
export function identityRoutes(api: Api) {
  api.open<KrsQuestionRequest, ApiResponseEnvelope>(Auth.VerifyKrsQuestion, ({ body, session }) => {
    if (!session) return NO_SESSION;
    const history = creditHistoryOf(session.member);
    // 'HICBIRI' is right only for an empty history. Otherwise a single entry must match both kind
    // and bank, so the right kind with the bank of another entry fails. Bank codes are padded to
    // five digits before comparing: '64' becomes '00064'.
    const isRight =
      body.soruCevabi === 'HICBIRI'
        ? history.length === 0
        : history.some(({ kind, bank }) => kind === body.soruKodu && bank.code.padStart(5, '0') === body.soruCevabi);
    if (!isRight) return WRONG_ANSWER;
    // Reached only with a right answer; a wrong one returns above and leaves the session as it
    // was.
    acceptAnswer(session);
    return accepted;
  });

  api.open<BankCardRequest, BankCardResponse>(Auth.VerifyCellPhoneByBankCard, ({ body, session }) => {
    if (!session) return NO_SESSION;
    if (!isOwnCard(body.kartIlkAltiHane, body.kartSonDortHane)) return UNKNOWN_CARD;
    const gsmNo = bankPhoneOf(session.member);
    // Only this transaction type changes the session. Once newPhone is set, SendOtp sends to it
    // and VerifyOtp makes it the member's phone. For other types the number is merely returned.
    if (body.islemKodu === TRANSACTIONTYPES.PAROLAMI_UNUTTUM) session.newPhone = gsmNo;
    return { ...accepted, gsmNo };
  });

  api.open<KkckBankCardRequest, KkckBankCardResponse>(KKCK.VerifyKKCKCellPhoneByBankCard, ({ body, session }) => {
    if (!session) return NO_SESSION;
    if (!isOwnCard(body.firstBinDigits, body.lastFourDigits)) return UNKNOWN_CARD;
    // Unlike the call above, this one gives out the number masked and leaves the session alone.
    return { ...accepted, bankServiceInputId: 1, maskedCellPhone: maskPhone(bankPhoneOf(session.member)) };
  });

  api.member<NewPasswordRequest, ApiResponseEnvelope>(Auth.NewPassword, ({ body, member }) => {
    const digest = decryptField(body.parola);
    // A password that yields no digest gets the same reply as a missing session, before anything
    // is compared or stored.
    if (!digest) return NO_SESSION;
    if (isOldPassword(member, digest)) return OLD_PASSWORD;
    setPassword(member, digest);
    return accepted;
  });
}
