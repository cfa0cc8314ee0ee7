/*
 * Runs the credit history question on its own against a simulated backend, with a mock in place of
 * the host's handleExtras. openStep leaves the form with the "used" choice and a bank but no
 * product, so each test starts from an incomplete answer. The tests then compare what was sent,
 * what the store holds and whether the host was called, for sign-up and for password recovery.
 */
import { screen, waitFor } from '@testing-library/react-native';

import type { TransactionType } from '@/features/auth/constants';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { Endpoints } from '@/services/endpoints';
import { refused } from '@backend/envelope';
import { connectBackend } from '@test/connectBackend';
import { press, pressText } from '@test/memberSteps';
import { renderScreen } from '@test/renderScreen';

import { KrsStep } from './KrsStep';

const { Auth } = Endpoints;
const SUBMIT = 'krs_step_btn_submit';

const sayUsed = () => pressText('Açık veya kapalı kredili ürünüm var.');
const sayNeverUsed = () => pressText('Hiç kredili ürün kullanmadım.');

async function choose(field: string, option: string) {
  await press(`register_select_${field}`);
  await pressText(option);
}

async function openStep(transactionType: TransactionType = 'UYELIK') {
  const backend = await connectBackend();
  const handleExtras = jest.fn();
  const step = <KrsStep {...{ transactionType, handleExtras }} flow="Register" />;
  const { store } = renderScreen(step, { loggedIn: { backend } });
  await sayUsed();
  await choose('usedFinancialCorp', 'Meridyen Bankası');
  return { backend, store, handleExtras };
}

// The first press comes without a product and must open the sheet; the single request found later
// proves that this press sent nothing.
it('sends a complete pair alone, with the bank code in five digits', async () => {
  const answered = jest.spyOn(EventHelpers, 'registerKRSAnswered');
  const { backend, handleExtras } = await openStep();
  await press(SUBMIT);
  await screen.findByText('Eksik veya hatalı bilgi');
  await pressText('Tamam');

  await choose('creditVariant', 'Kredi Kartı');
  await press(SUBMIT);
  await waitFor(() => expect(handleExtras).toHaveBeenCalledTimes(1));
  expect(backend.requests(Auth.VerifyKrsQuestion)).toMatchObject([
    { body: { islemKodu: 'UYELIK', soruKodu: 'KART', soruCevabi: '00901' } },
  ]);
  // The event gets the bank code as the list has it, 901, while the request above carries it
  // padded with two zeros to 00901.
  expect(answered).toHaveBeenCalledWith('Kredi Kartı', '901');
  // In a sign-up the step sends no code; that is left to handleExtras.
  expect(backend.requests(Auth.SendOtp)).toEqual([]);
});

it('forgets the lists with "never used", and everything after a wrong answer', async () => {
  const { backend, handleExtras } = await openStep();
  await sayNeverUsed();
  await sayUsed();
  // Going through "never used" emptied the bank, and the product list stays locked until a bank is
  // chosen again.
  expect(screen.getByTestId('register_select_creditVariant')).toBeDisabled();

  await sayNeverUsed();
  await press(SUBMIT);
  await screen.findByText(/kayıtlarımızla eşleşmedi/);
  // A refused answer resets the form, which takes the tick off both choices.
  await waitFor(() => expect(screen.queryByRole('radio', { checked: true })).not.toBeOnTheScreen());
  expect(backend.requests(Auth.VerifyKrsQuestion)).toMatchObject([{ body: { soruKodu: '', soruCevabi: 'HICBIRI' } }]);
  expect(handleExtras).not.toHaveBeenCalled();
});

it('sends the code of a recovery itself, and offers a phone update where it cannot be delivered', async () => {
  const { backend, store } = await openStep('PAROLAMI_UNUTTUM');
  await choose('creditVariant', 'Kredi Kartı');
  backend.answer(Auth.SendOtp, { errorCode: 'E100', errorMessage: 'Olmadı.' });
  await press(SUBMIT);
  await screen.findByText('Olmadı.');
  // A code that could not be sent must not leave a trace of this step as the previous screen.
  expect(store.getState().previousScreen.previousScreenName).toBeFalsy();

  backend.restore(Auth.SendOtp);
  await press(SUBMIT);
  await waitFor(() => expect(store.getState().auth.otpMaskedCellPhone).toBe('(500) *** ** 33'));
  // Written once the code has gone out, together with the masked phone number.
  expect(store.getState().previousScreen.previousScreenName).toBe('ForgotPasswordKrsStep');

  backend.answer(Auth.SendOtp, refused('E747', 'İletilemedi.'));
  await press(SUBMIT);
  await screen.findByText('Telefon Numarası Güncelleme');
  // For this refusal the phone update sheet speaks, so no error message may remain in the store
  // beside it.
  expect(store.getState().error.message).toBeNull();
});
