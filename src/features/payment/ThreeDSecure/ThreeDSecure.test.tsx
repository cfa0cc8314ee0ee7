/*
 * Takes purchases to the bank's page and checks what follows from what that page reports. The
 * tests play the bank by firing `forms` or `loadFailure` on its view, then look at the result
 * shown, the open routes and the report requests the backend received. Repeated, late and covered
 * reports are included, because a payment must lead to one sale at most and a refusal to none.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { goBack, navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { forceLogout } from '@/store/authSection';
import { accepted } from '@backend/envelope';
import type { Backend } from '@backend/startBackend';
import { connectBackend } from '@test/connectBackend';
import { pressText, reach } from '@test/memberSteps';
import { pressBackButton } from '@test/platform/backButton/backButton';
import { aCard, anOption, approveAndConfirm, openConfirmation, posted, postForm, shownResult } from '@test/purchase';
import { move, openLink, openRoutes, shownParams } from '@test/renderNavigator';

import { THREE_D_SECURE_ERROR_URL, THREE_D_SECURE_SUCCESS_URL } from '../bank/returnAddresses';
import type { BankVisit, ReportOrder } from '../paymentRoutes';

const { Account, Auth, Payment, Report } = Endpoints;

/**
 * Stops on the bank's page with a card payment started but not decided, so each test chooses the
 * outcome itself.
 */
async function goToBank(backend: Backend) {
  const view = await openConfirmation(backend, { selectedCardForPayment: aCard() });
  await approveAndConfirm();
  await reach('ThreeDSecure');
  return view;
}

it('charges the card once for an approval that is reported several times', async () => {
  const backend = await connectBackend();
  const { store } = await goToBank(backend);
  // `Object.assign` changes the backend's own record and returns it, so the sale finds an approved
  // payment and the later look at `state` sees what the backend made of it.
  const payment = Object.assign(backend.world.cardPayments[0]!, { state: 'approved' });
  // The result has to appear although this request fails.
  backend.fail(Account.User);
  // The back button must not leave the bank's page: the view is still found right after it.
  await move(pressBackButton);

  const bank = screen.getByTestId('bank-view');
  // Two equal approvals and a load failure arrive in one go, so the first has to win before the
  // screen is gone.
  await move(() => {
    fireEvent(bank, 'forms', posted(THREE_D_SECURE_SUCCESS_URL, payment.proof));
    fireEvent(bank, 'forms', posted(THREE_D_SECURE_SUCCESS_URL, payment.proof));
    fireEvent(bank, 'loadFailure');
  });
  expect(screen.queryByText('İşlemler')).toBeNull();

  expect(await shownResult()).toEqual(['Kredi Notunuz Oluşturuldu', '']);
  expect(backend.requests(Report.Requests)).toHaveLength(1);
  expect(payment.state).toBe('charged');
  // The card's digits must not end up in the store, written with or without a space.
  expect(JSON.stringify(store.getState())).not.toMatch(/1111 ?2222/);
});

// Either failure has to replace the bank's page, so that the route is gone and the member cannot
// step back to it, and neither may send a report request.
it.each([
  ['refuses', ['forms', posted(THREE_D_SECURE_ERROR_URL)], 'Satın Alma\nİşlemi Tamamlanamadı'],
  ['cannot be reached', ['loadFailure'], 'İşleminiz Başarısız'],
])('gives its place to the failure when the bank %s', async (_, [event = '', forms], message) => {
  const backend = await connectBackend();
  // The form's content carries a card number on purpose, so that the check of the store below has
  // something to find.
  backend.answer(Payment.ThreeDForm, { ...accepted, formContent: '<input name="pan" value="1111222233334444">' });
  const { store } = await goToBank(backend);

  await move(() => fireEvent(screen.getByTestId('bank-view'), event, forms));
  expect((await shownResult())[0]).toBe(message);
  expect(openRoutes()).not.toContain('ThreeDSecure');
  expect(backend.requests(Report.Requests)).toEqual([]);
  expect(JSON.stringify(store.getState())).not.toMatch(/1111 ?2222/);
});

// In the second case the address reports success but the payment was never approved, so it is the
// sale that is refused.
it.each([
  ['the bank', THREE_D_SECURE_ERROR_URL, 'Satın Alma\nİşlemi Tamamlanamadı'],
  ['the sale', THREE_D_SECURE_SUCCESS_URL, 'Ödeme Gerçekleştirilemedi'],
])('takes away no page that a link has opened when %s refuses, and tells on the way back', async (_, url, message) => {
  const backend = await connectBackend();
  await goToBank(backend);
  // The view is taken before the link opens another page on top, because the bank reports from
  // underneath it.
  const bank = screen.getByTestId('bank-view');
  await openLink('faq');
  await move(() => fireEvent(bank, 'forms', posted(url, 'wrong proof')));
  await waitFor(() => expect(screen.queryByTestId('bank-view')).not.toBeOnTheScreen());
  expect(openRoutes()?.at(-1)).toBe('FrequentlyAskedQuestions');

  // The failure waits below the opened page and shows only once that page is left.
  await move(goBack);
  expect((await shownResult())[0]).toBe(message);
});

it("shows the bank for a second payment while the first one's page is still open", async () => {
  await goToBank(await connectBackend());
  const first = shownParams() as BankVisit<ReportOrder>;
  const bank = screen.getByTestId('bank-view');
  await openLink('faq');
  // The first visit is over now, but its page remains in the stack under the one the link opened.
  await move(() => fireEvent(bank, 'forms', posted(THREE_D_SECURE_ERROR_URL)));

  // Only the transaction differs from the first visit, so a page that kept its finished state
  // would show no bank here.
  await move(() => navigate('ThreeDSecure', { ...first, form: { ...first.form, transactionId: 'second' } }));
  expect(screen.getByTestId('bank-view')).toBeOnTheScreen();
});

it('starts a purchase for someone else anew, not an own one, after the bank has refused it', async () => {
  const purchaseForOther = { type: 'personal', formData: {}, isThirdPartyPurchase: true } as const;
  await openConfirmation(await connectBackend(), { selectedCardForPayment: aCard(), purchaseForOther });
  await approveAndConfirm();
  await reach('ThreeDSecure');

  await postForm(THREE_D_SECURE_ERROR_URL);
  await pressText('Tekrar Dene');
  // The retry keeps the kind of purchase: it leads to the form for another party, and that is the
  // only open route.
  expect(openRoutes()).toEqual(['PurchaseForSomeoneElse']);
});

it('charges nothing for an approval that arrives while the member is being logged out', async () => {
  const backend = await connectBackend();
  const { store } = await goToBank(backend);
  // Holding back the logout's reply keeps the logout under way while the approval is posted;
  // answering any earlier would test a finished logout instead.
  const answerLogout = backend.hang(Auth.Logout);

  await move(() => store.dispatch(forceLogout('idle-background')));
  await postForm(THREE_D_SECURE_SUCCESS_URL, 'proof');
  answerLogout();
  await reach('Dashboard');
  expect(backend.requests(Report.Requests)).toEqual([]);
});

// The address the pages post to decides the outcome: one sale for the success address, none for
// the error address.
it.each([
  [THREE_D_SECURE_SUCCESS_URL, 'Kredi Notunuz Oluşturuldu', 1],
  [THREE_D_SECURE_ERROR_URL, 'Satın Alma\nİşlemi Tamamlanamadı', 0],
])('ends a report paid by BKM Express whose pages post to %s', async (action, message, sales) => {
  const backend = await connectBackend();
  backend.answer(Report.Requests, accepted);
  await openConfirmation(backend, { selectedPaymentMethod: anOption('B') });
  await approveAndConfirm();
  await reach('Bkm');
  await postForm(action, 'proof');

  expect((await shownResult())[0]).toBe(message);
  // Option 'B' starts at the third-party payment endpoint, which has to receive that same option.
  expect(backend.requests(Payment.ThirdParty)[0]?.body).toMatchObject({ satisTutar: 0, odemeSekli: 'B' });
  expect(backend.requests(Report.Requests)).toHaveLength(sales);
});
