import { act, fireEvent, screen } from '@testing-library/react-native';

import { Endpoints } from '@/services/endpoints';
import { connectBackend } from '@test/connectBackend';
import { press } from '@test/memberSteps';
import { renderScreen } from '@test/renderScreen';

import { CardValStep } from './CardValStep';

async function submitCard(firstEightDigits: string, lastFourDigits: string) {
  for (const [name, digits] of Object.entries({ firstEightDigits, lastFourDigits })) {
    await act(async () => fireEvent.changeText(screen.getByTestId(new RegExp(`_input_${name}$`)), digits));
  }
  await press('register_btn_cardValStep_submit');
}

it('asks before the code of a cheque registration is sent', async () => {
  const backend = await connectBackend();
  const handleExtras = jest.fn();
  const step = <CardValStep flow="CheckRegistrationNonLoginSteps" transactionType="UYELIK" {...{ handleExtras }} />;
  const { store } = renderScreen(step, { loggedIn: { backend } });

  await submitCard('1111222', '4444');
  await screen.findByText(/Eksik veya hatalı bilgi girdiniz/);
  await submitCard('11112222', '0000');
  await screen.findByText(/Kart bilgileriniz doğrulanamadı/);
  expect(backend.requests(Endpoints.KKCK.VerifyKKCKCellPhoneByBankCard)).toHaveLength(1);

  await submitCard('11112222', '4444');
  await screen.findByText('(500) *** ** 33 numaralı hattınıza tek kullanımlık şifre gönderilecektir.');
  expect(handleExtras).not.toHaveBeenCalled();
  await press('card_val_confirmation_modal_confirm_button');
  expect(handleExtras).toHaveBeenCalledTimes(1);
  expect(store.getState().auth.bankServiceInputId).toBe(1);
});
