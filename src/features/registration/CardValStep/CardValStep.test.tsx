import { screen } from '@testing-library/react-native';

import { setMaskedCellPhone } from '@/store/authSection';
import { press, typeCardDigits } from '@test/memberSteps';
import { renderScreen } from '@test/renderScreen';

import { CardValStep } from './CardValStep';

async function submitCard(firstEightDigits: string, lastFourDigits: string) {
  await typeCardDigits(lastFourDigits, firstEightDigits);
  await press('register_btn_cardValStep_submit');
}

it("asks before the code is sent, once the host's own check has passed", async () => {
  const handleExtras = jest.fn();
  const verifyCard = jest.fn((_first: string, last: string, onAccepted: () => void) => last === '4444' && onAccepted());
  const step = <CardValStep flow="Host" transactionType="UYELIK" {...{ handleExtras, verifyCard }} />;
  renderScreen(step, { actions: [setMaskedCellPhone('(500) *** ** 33')] });

  await submitCard('1111222', '4444');
  await screen.findByText(/Eksik veya hatalı bilgi girdiniz/);
  await submitCard('11112222', '0000');
  expect(verifyCard.mock.calls).toEqual([['11112222', '0000', expect.any(Function)]]);
  expect(screen.queryByText('Şifre Gönder')).toBeNull();

  await submitCard('11112222', '4444');
  await screen.findByText('(500) *** ** 33 numaralı hattınıza tek kullanımlık şifre gönderilecektir.');
  expect(handleExtras).not.toHaveBeenCalled();
  await press('card_val_confirmation_modal_confirm_button');
  expect(handleExtras).toHaveBeenCalledTimes(1);
});
