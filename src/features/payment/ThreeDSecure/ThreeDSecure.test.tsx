import { fireEvent, screen } from '@testing-library/react-native';

import { Endpoints } from '@/services/endpoints';
import { sessionTimeoutService } from '@/services/sessionTimeoutService';
import { accepted } from '@backend/envelope';
import type { Backend } from '@backend/startBackend';
import { connectBackend } from '@test/connectBackend';
import { pressBackButton } from '@test/platform/backButton';
import { aCard, approveAndConfirm, openConfirmation, shownResult } from '@test/purchase';
import { move, openRoutes } from '@test/renderNavigator';
import { reach } from '@test/signIn';

import { THREE_D_SECURE_ERROR_URL, THREE_D_SECURE_SUCCESS_URL } from '../returnAddresses';

const { Account, Payment, Report } = Endpoints;

async function goToBank(backend: Backend) {
  const view = await openConfirmation(backend, { selectedCardForPayment: aCard() });
  await approveAndConfirm();
  await reach('ThreeDSecure');
  return view;
}

const posted = (action: string, value = '') => JSON.stringify([{ action, inputs: [{ name: 'PaRes', value }] }]);

it('charges the card once for an approval that is reported several times, with the limits resting until then', async () => {
  const backend = await connectBackend();
  const endRest = jest.fn();
  jest.spyOn(sessionTimeoutService, 'restLimits').mockReturnValueOnce(endRest);
  const { store } = await goToBank(backend);
  const payment = Object.assign(backend.world.cardPayments[0]!, { state: 'approved' });
  backend.fail(Account.User);
  await move(pressBackButton);
  expect(endRest).not.toHaveBeenCalled();

  const bank = screen.getByTestId('bank-view');
  await move(() => {
    fireEvent(bank, 'forms', posted(THREE_D_SECURE_SUCCESS_URL, payment.proof));
    fireEvent(bank, 'forms', posted(THREE_D_SECURE_SUCCESS_URL, payment.proof));
    fireEvent(bank, 'loadFailure');
  });
  expect(screen.queryByText('İşlemler')).toBeNull();

  expect(await shownResult()).toEqual(['Kredi Notunuz Oluşturuldu', '']);
  expect(backend.requests(Report.Requests)).toHaveLength(1);
  expect(payment.state).toBe('charged');
  expect(endRest).toHaveBeenCalled();
  expect(JSON.stringify(store.getState())).not.toMatch(/1111 ?2222/);
});

it.each([
  ['refuses', ['forms', posted(THREE_D_SECURE_ERROR_URL)], 'Satın Alma\nİşlemi Tamamlanamadı'],
  ['cannot be reached', ['loadFailure'], 'İşleminiz Başarısız'],
])('gives its place to the failure when the bank %s', async (_, [event = '', forms], message) => {
  const backend = await connectBackend();
  await goToBank(backend);

  await move(() => fireEvent(screen.getByTestId('bank-view'), event, forms));
  expect((await shownResult())[0]).toBe(message);
  expect(openRoutes()).not.toContain('ThreeDSecure');
  expect(backend.requests(Report.Requests)).toEqual([]);
});

it('offers a way out when no form came', async () => {
  const backend = await connectBackend();
  backend.answer(Payment.ThreeDForm, { ...accepted, formContent: '' });
  await goToBank(backend);
  expect(screen.queryByTestId('bank-view')).toBeNull();

  await move(() => fireEvent.press(screen.getByText('İşlemler')));
  await reach('Operations');
});
