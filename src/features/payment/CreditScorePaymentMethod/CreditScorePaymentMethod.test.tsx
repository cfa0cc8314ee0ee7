/*
 * Runs the real payment method step between plain pages, so that a test ends with the route params
 * handed to the next step. The first group covers which option is preselected from balance,
 * packages and recommendation, and what a late or failed reply does to it. The second types in
 * cards and follows the check that decides on 3-D Secure and instalments. Replies are held back
 * where the order of typing, pressing and answering matters.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getCurrentScreen, goBack, navigate, navigationRef } from '@/navigation/navigationService';
import { engagement } from '@/platform/engagement/engagement';
import { Endpoints } from '@/services/endpoints';
import { TEST_CARDS } from '@backend/world/cards';
import { aMember, type Member } from '@backend/world/members';
import { anOwnedPackage } from '@backend/world/packages';
import { connectBackend } from '@test/connectBackend';
import { press, reach, typeInto } from '@test/memberSteps';
import { typeCard } from '@test/purchase';
import { move, renderNavigator } from '@test/renderNavigator';
import { settled } from '@test/settled';

import type { PaymentMethodParams } from '../paymentRoutes';

// The steps around this one are plain pages here.
jest.mock('@/navigation/routes', () => ({
  routes: {
    ...jest.requireActual('@test/plainRoutes').routes,
    CreditScorePaymentMethod: jest.requireActual('@/navigation/routes').routes.CreditScorePaymentMethod,
  },
}));

const { Options, Packages, ThreeDRequired, InstallmentDetail } = Endpoints.Payment;
const CONTINUE = 'credit_score_payment_method_btn_veltoraCreditScore_button';
const THREE_D_BOX = 'credit_score_payment_method_icon_use3DSecure';

type Backend = Awaited<ReturnType<typeof connectBackend>>;

/**
 * `spoil` runs before the app is rendered, so that even the first requests of the step meet the
 * altered backend. The step is handed over only after the packages were requested and the store
 * has settled.
 */
async function openStep(member: Partial<Member>, spoil?: (backend: Backend) => void, params?: PaymentMethodParams) {
  const backend = await connectBackend({ members: [aMember(member)] });
  spoil?.(backend);
  const { store } = await renderNavigator({ loggedIn: { backend } });
  await move(() => navigate('CreditScorePaymentMethod', params));
  await waitFor(() => expect(backend.requests(Packages)).toHaveLength(1));
  await settled(store);
  // An empty act lets updates still pending after the last reply reach the screen.
  await act(async () => {});
  return { backend, store };
}

const option = (name: RegExp) => screen.getByRole('radio', { name });
const tap = (text: string) => move(() => fireEvent.press(screen.getByText(text)));
const valueOf = (label: string) => screen.getByLabelText(label).props.value;

/**
 * The next page is a plain one, so its route params are exactly what this step passed on.
 */
async function handedOn() {
  await reach('CreditScoreInformation');
  return navigationRef.getCurrentRoute()?.params;
}

describe('choosing how to pay', () => {
  it('recommends a balance that covers the price, and hands it on', async () => {
    const { backend } = await openStep({ balance: 250 });

    expect(backend.requests(Options)[0]?.body).toMatchObject({ packageCode: '', reportToBeSold: 1, productId: '9' });
    expect(option(/^Bakiyenden Öde, Bakiye: 250,00 TL$/)).toBeChecked();
    expect(screen.getByText('69,9 TL')).toBeVisible();
    await press(CONTINUE);

    // The comparison covers the whole object, so a card or package handed on beside the balance
    // would fail it.
    expect(await handedOn()).toEqual({
      screenVariant: 'veltoraCreditScore',
      selectedPaymentMethod: expect.objectContaining({ paymentOption: 'H', packageCode: 'SAHSI_SOLO_SKOR' }),
    });
  });

  it('pays with the package that is picked, never with a spent one, and tells namesakes apart', async () => {
    // Three packages with the same code and 0, 5 and 2 uses left; only their sale ids tell them
    // apart.
    const packages = [0, 5, 2].map(left => anOwnedPackage('KLASIK', { left: { 9: left } }));
    await openStep({ packages });
    expect(option(/Kalan Kullanım: 5 Adet, 1 Adet$/)).toBeChecked();

    await tap('Paket Değiştir');
    const rows = await screen.findAllByTestId('credit_score_payment_method_btn_changePackageBtn');
    // The rows keep the order of the packages, so the first is the spent one, which can be neither
    // picked nor preselected.
    expect(rows[0]).toBeDisabled();
    expect(screen.getAllByRole('radio', { checked: true })).toContain(rows[1]);
    expect(rows[0]).not.toBeChecked();
    await move(() => fireEvent.press(rows[2]!));
    await press(CONTINUE);

    // The picked row is the one with 2 uses. Its sale id must be handed on, since the package code
    // would fit all three.
    expect(await handedOn()).toMatchObject({
      selectedPackageForPayment: { packageSaleId: packages[2]?.packageSaleId },
    });
  });

  it('leaves the card open when the recommended package is spent', async () => {
    const paymentOptionsList = [
      { paymentOption: 'P', paymentOptionDesc: 'Paket', amount: 0 },
      { paymentOption: 'K', paymentOptionDesc: 'Kart', amount: 70 },
    ];
    // The server recommends P although the only package has no use left, so the recommendation
    // cannot be followed and the preselection moves on to the card.
    await openStep({ packages: [anOwnedPackage('MINI', { left: { 9: 0 } })] }, backend =>
      backend.answer(Options, { errorCode: 'E000', recommendedPaymentOption: 'P', paymentOptionsList }),
    );

    expect(option(/^Paket/)).toBeDisabled();
    expect(option(/^Kart, 70 TL$/)).toBeChecked();
  });

  // Only the first row leaves the preselection alone, and there the late package takes over.
  // Tapping the option already selected, or typing into its form, makes it the member's own
  // choice, which must stay.
  it.each([
    ['nothing is chosen', async () => {}, /^Paketinden Öde/],
    ['the preselection is tapped', () => tap('Banka & Kredi Kartı'), /^Banka/],
    ['a card is being typed', () => typeInto('Kart Numarası', '1111'), /^Banka/],
  ])('lets late packages change only a preselection: %s', async (_, step, selected) => {
    const backend = await connectBackend({ members: [aMember({ balance: 0, packages: [anOwnedPackage('KLASIK')] })] });
    const answer = backend.hang(Packages);
    // `openStep` waits for the store to settle, so this test opens the step by hand while the
    // package reply is still held back.
    await renderNavigator({ loggedIn: { backend } });
    await move(() => navigate('CreditScorePaymentMethod'));
    await screen.findByLabelText('Kart Numarası');
    await step();

    answer();
    await screen.findByText('Paketinden Öde');
    expect(option(selected)).toBeChecked();
  });

  it('does not pass an unread balance off as an empty one', async () => {
    const { backend } = await openStep({}, it => it.fail(Endpoints.Account.UserBalance));
    // A failed request must not look like a balance of zero: the member is told that it cannot be
    // shown, and can ask again.
    expect(screen.getByText('Bakiyeniz şu anda görüntülenemiyor.')).toBeVisible();

    backend.restore(Endpoints.Account.UserBalance);
    await tap('Tekrar Dene');
    expect(await screen.findByText('Bakiyenden Öde')).toBeVisible();
  });

  it('leads nowhere without options, and asks for them again', async () => {
    const { backend } = await openStep({}, it => it.fail(Options));
    // With no options there is nothing to hand on, so pressing the button must not leave the step.
    await press(CONTINUE);
    expect(getCurrentScreen()).toBe('CreditScorePaymentMethod');

    backend.restore(Options);
    await tap('Tekrar Dene');
    expect(await screen.findByText('Bakiyenden Öde')).toBeVisible();
  });

  it('prices a risk report about someone else as such', async () => {
    const purchaseForOther = { type: 'corporate', formData: {}, isThirdPartyPurchase: true } as const;
    const { backend } = await openStep({}, undefined, { screenVariant: 'riskReport', purchaseForOther });
    // A report about someone else has three steps, and this is the second of them.
    expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 2, max: 3 });
    await press('credit_score_payment_method_btn_riskReport_button');

    // Options and packages must be asked for under the same product id, or the prices and the
    // remaining uses would belong to different products.
    expect([Options, Packages].map(path => backend.requests(path)[0]?.body?.productId)).toEqual(['4', '4']);
    expect(engagement.recentEvents().at(-1)?.event).toMatchObject({ ea: 'Bireysel', eb: 'Diğer Kişi Risk Raporu' });
  });
});

describe('paying by card', () => {
  // Without a balance or packages the card is preselected, so its form is open from the start.
  const noBalance = { balance: 0 };

  it('stays on an incomplete card', async () => {
    await openStep(noBalance);
    await typeInto('Kart Numarası', '1111');
    await press(CONTINUE);

    expect(screen.getByText('Kart numarası 16 haneli olmalıdır')).toBeVisible();
    // The number has its own message for being too short; the three fields left untouched are
    // reported as empty.
    expect(screen.getAllByText('Bu alan boş bırakılamaz')).toHaveLength(3);
    expect(getCurrentScreen()).toBe('CreditScorePaymentMethod');
  });

  it('hands on the card with its instalments, keeps it out of the store, and has forgotten it on the way back', async () => {
    const { backend, store } = await openStep(noBalance);
    await typeCard(TEST_CARDS.ordinary);
    await screen.findByText('3 x 23,30 TL');
    await tap('3 Taksit');
    // The box starts out ticked, so this press gives up 3-D Secure.
    await press(THREE_D_BOX);
    await press(CONTINUE);

    expect(await handedOn()).toMatchObject({
      selectedPaymentMethod: { paymentOption: 'K' },
      selectedCardForPayment: { expiredDate: '12/99', cvv: '123', use3DSecure: false, installment: '3' },
    });
    // Typing sixteen digits leads to a single check, which gets only the first eight and the last
    // four of them.
    expect(backend.requests(ThreeDRequired).map(it => it.body)).toMatchObject([
      { amount: 69.9, firstBinNumber: TEST_CARDS.ordinary.slice(0, 8), lastFourNumber: TEST_CARDS.ordinary.slice(12) },
    ]);
    // Searching the serialized store for the first eight digits finds the number wherever it might
    // have been kept, whole or in part.
    expect(JSON.stringify(store.getState())).not.toContain(TEST_CARDS.ordinary.slice(0, 8));

    await move(goBack);
    // Card data lasts only until it is handed on, so coming back shows an empty form, without
    // instalments.
    expect(['Kart Numarası', 'CVV'].map(valueOf)).toEqual(['', '']);
    expect(screen.queryByText('Taksit Seçenekleri')).toBeNull();
  });

  it('forgets the instalments of the number before, and sends the row that looks chosen', async () => {
    await openStep(noBalance);
    await typeCard(TEST_CARDS.ordinary);
    await screen.findByText('3 Taksit');
    await tap('3 Taksit');
    // Another number may come with other instalment terms, so the 3 chosen for the former must not
    // be sent with it.
    await typeInto('Kart Numarası', '9999888877776543');
    await press(CONTINUE);

    // After the change the single payment is the row that looks chosen, and '1' is what it stands
    // for.
    expect(await handedOn()).toMatchObject({ selectedCardForPayment: { installment: '1' } });
  });

  it('takes no instalments that the member has not seen', async () => {
    const taksitBilgiBean = { taksitListesi: [{ taksitSayisi: '6' }] };
    const { backend } = await openStep(noBalance);
    backend.answer(InstallmentDetail, { hataKodu: 'E000', taksitBilgiBean });
    // The check is held back so that the button is pressed before any instalment row is on the
    // screen.
    const answer = backend.hang(ThreeDRequired);
    await typeCard(TEST_CARDS.ordinary);
    await tap('Devam Et');
    answer();

    // The list would offer 6 instalments, but the member agreed to none, so the count is handed on
    // empty.
    expect(await handedOn()).toMatchObject({ selectedCardForPayment: { installment: '' } });
  });

  it('waits for the check, whose demand for 3-D Secure overrides the member', async () => {
    const { backend } = await openStep(noBalance);
    const answer = backend.hang(ThreeDRequired);
    // The member unticks the box before typing, so the `true` at the end can only come from the
    // check.
    await press(THREE_D_BOX);
    await typeCard(TEST_CARDS.debit);
    await tap('Devam Et');
    await waitFor(() => expect(backend.requests(ThreeDRequired)).toHaveLength(1));
    // The press is remembered but not yet carried out: the step moves on once the check has
    // answered.
    expect(getCurrentScreen()).toBe('CreditScorePaymentMethod');

    answer();
    expect(await handedOn()).toMatchObject({ selectedCardForPayment: { use3DSecure: true } });
  });

  it('takes no verdict on a number that has been corrected meanwhile', async () => {
    const { backend } = await openStep(noBalance);
    const answer = backend.hang(ThreeDRequired);
    await typeCard(TEST_CARDS.foreign);
    await tap('Devam Et');
    await waitFor(() => expect(backend.requests(ThreeDRequired)).toHaveLength(1));
    // The number changes while the check of the foreign card is still running, which makes its
    // answer obsolete.
    await typeInto('Kart Numarası', TEST_CARDS.ordinary);

    answer();
    await screen.findByText('3 Taksit');
    // Neither the refusal nor the earlier press may carry over: the corrected number gets its own
    // instalments, and the member has to continue anew.
    expect(screen.queryByText(/^Yurt dışı kartlarla/)).toBeNull();
    expect(getCurrentScreen()).toBe('CreditScorePaymentMethod');
  });

  // Each row leaves the check incomplete in a different way. The member has unticked the box every
  // time, yet the card goes through 3-D Secure, since nothing has confirmed that it may do
  // without.
  it.each([
    ['fails', (backend: Backend) => backend.fail(ThreeDRequired)],
    ['is refused without a word', (backend: Backend) => backend.answer(ThreeDRequired, { errorCode: 'E999' })],
    ['brings no instalments', (backend: Backend) => backend.fail(InstallmentDetail)],
  ])('goes through 3-D Secure when the check %s', async (_, spoil) => {
    await openStep(noBalance, spoil);
    await press(THREE_D_BOX);
    await typeCard(TEST_CARDS.ordinary);
    await press(CONTINUE);

    expect(await handedOn()).toMatchObject({ selectedCardForPayment: { use3DSecure: true } });
  });

  it('tells why a card is refused, and keeps the name and the 3-D choice for the next', async () => {
    await openStep(noBalance);
    await typeCard(TEST_CARDS.foreign);
    await press(CONTINUE);
    expect(await screen.findByText(/^Yurt dışı kartlarla/)).toBeVisible();
    await tap('Tekrar Dene');

    await waitFor(() => expect(valueOf('Kart Numarası')).toBe(''));
    // Number, expiry date and CVV belong to the refused card and are cleared; the name is likely
    // to fit the next card as well.
    expect(['Kart Üzerindeki İsim', 'Son Kullanma Tarihi', 'CVV'].map(valueOf)).toEqual(['Deniz Yılmaz', '', '']);
    expect(screen.getByTestId(THREE_D_BOX)).toBeChecked();
    expect(getCurrentScreen()).toBe('CreditScorePaymentMethod');
  });
});
