import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { ReportPurchaseParams } from '@/features/payment/paymentRoutes';
import type { CardRecord, PaymentOption } from '@/features/payment/paymentTypes';
import { navigate } from '@/navigation/navigationService';
import { answerAlert, getShownAlert } from '@/platform/alert/alert';
import type { Backend } from '@backend/startBackend';
import { CATALOGUE } from '@backend/world/catalogue';

import { approveText, press, typeInto } from './memberSteps';
import { move, renderNavigator } from './renderNavigator';

export const CONFIRM_BUTTON = 'credit_score_information_btn_veltoraCreditScore_button';

/** Waits to be told that the member may have paid, and presses the one way on. */
export async function followUnknownEnding(place?: string) {
  await waitFor(() => expect(getShownAlert()?.message).toMatch(/^İşleminiz yapılmış olabilir/));
  const buttons = getShownAlert()?.buttons ?? [];
  if (!place) expect(buttons).toHaveLength(1);
  await move(() => answerAlert(place ? buttons.find(({ text }) => text === place) : buttons[0]));
}

export const offerOf = (code: string) => CATALOGUE.find(({ paketKodu }) => paketKodu === code)!;

export const anOption = (paymentOption: string, fields?: Partial<PaymentOption>): PaymentOption => ({
  paymentOption,
  amount: 69.9,
  packageCode: 'SAHSI_SOLO_SKOR',
  ...fields,
});

export const aCard = (fields?: Partial<CardRecord>): CardRecord => ({
  cardNumber: '1111 2222 3333 4444',
  nameOnCard: 'Deniz Yılmaz',
  expiredDate: '12/35',
  cvv: '123',
  use3DSecure: true,
  installment: '1',
  ...fields,
});

export const agreementBox = (name: 'infoFormAgreement' | 'serviceAgreement') =>
  screen.getByTestId(new RegExp(`_checkbox_${name}$`), { includeHiddenElements: true });

/** Opens the confirmation step as the payment step would: from the balance, unless a card or a method is given. */
export async function openConfirmation(backend: Backend, params: Partial<ReportPurchaseParams> = {}) {
  const method = params.selectedPaymentMethod ?? anOption(params.selectedCardForPayment ? 'K' : 'H');
  const view = await renderNavigator({
    link: 'operations',
    loggedIn: { backend },
  });
  await move(() =>
    navigate('CreditScoreInformation', {
      screenVariant: 'veltoraCreditScore',
      selectedPaymentMethod: method,
      ...params,
    }),
  );
  await screen.findByLabelText('İşlem Tarihi');
  return view;
}

export async function typeCard(number: string) {
  await typeInto('Kart Numarası', number);
  await typeInto('Kart Üzerindeki İsim', 'Deniz Yılmaz');
  await typeInto('Son Kullanma Tarihi', '1299');
  await typeInto('CVV', '123');
}

/** What a bank's page reports of its one form. */
export const posted = (action: string, value = '') => JSON.stringify([{ action, inputs: [{ name: 'PaRes', value }] }]);

export async function postForm(action: string, value?: string) {
  const bank = await screen.findByTestId('bank-view');
  await move(() => fireEvent(bank, 'forms', posted(action, value)));
}

export async function approveAgreements() {
  for (const name of ['infoFormAgreement', 'serviceAgreement'] as const) {
    await act(async () => fireEvent.press(agreementBox(name)));
    await approveText('Okudum, onaylıyorum');
  }
}

export async function approveAndConfirm() {
  await approveAgreements();
  await press(CONFIRM_BUTTON);
}

/** Waits for the result page, and gives what it says. */
export async function shownResult() {
  const message = await screen.findByTestId('operation_result_text_message');
  return [message, screen.getByTestId('operation_result_text_description')].map(text => String(text.props.children));
}
