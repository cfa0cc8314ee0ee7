/*
 * Runs the payment hook, its store slice and the result pages' buttons against a test backend and
 * a real store. The first part follows a card from the form to the request body and the stored
 * bank page, then checks what the slice keeps of contracts and of the profile. The second part
 * builds a result page's parameters, presses its main button and reads the navigator to see where
 * it led.
 */
import { act } from '@testing-library/react-native';

import { setReport } from '@/features/reports/creditScoreReportSection';
import { navigationRef } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { connectBackend } from '@test/connectBackend';
import { createTestStore } from '@test/createTestStore';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';
import { renderController } from '@test/renderScreen';

import { selectAgreementText } from './paymentSection';
import { paymentService } from './paymentService';
import { errorResult, successResult } from './result/paymentResults';
import { usePayment } from './usePayment';

// The replacement is required inside the factory because jest lifts this call above the imports,
// where an imported name would not be set yet.
jest.mock('@/navigation/routes', () => jest.requireActual('@test/plainRoutes'));

const { getAgreementInfo, userProfileInfo } = paymentService.endpoints;

it('asks for the bank form with the card as the bank wants it, and keeps the page cleaned', async () => {
  const backend = await connectBackend();
  // The page arrives wrapped in quotes, with its tab written as a backslash and a t. Both must be
  // gone from what is stored, which leaves <form>.
  backend.answer(Endpoints.Payment.ThreeDForm, { errorCode: 'E000', formContent: '"<form\\t>"', transactionId: 't1' });
  const { result, store } = renderController(() => usePayment({ screenVariant: 'riskReport' }), {
    loggedIn: { backend },
  });

  await act(() =>
    result.current.handleCreditCard3DForm({
      cardNumber: '1111 2222 3333 4444',
      nameOnCard: 'Deniz',
      expiredDate: '12/40',
      cvv: '123',
      use3DSecure: true,
      installment: '3',
      paymentOptionData: { paymentOption: 'K', amount: 124.9 },
    }),
  );

  // Blanks leave the card number, the slash leaves the date (12/40 becomes 1240), and the
  // instalment goes from the text '3' to a number.
  expect(backend.requests(Endpoints.Payment.ThreeDForm)[0]?.body).toMatchObject({
    satisTutar: 124.9,
    kartNo: '1111222233334444',
    cvv: '123',
    sonKullanimTarihi: '1240',
    taksitSayisi: 3,
    successUrl: expect.stringMatching(/\/ers\/anasayfa\/odeme\/ThreeDSecureGateWay_success$/),
  });
  // Read from the payment slice, since the hook resets the mutation, and with it the request's own
  // entry, as soon as the reply is in.
  expect(store.getState().payment.threeDFormContent).toMatchObject({ formContent: '<form>', transactionId: 't1' });
});

it("never shows one product's contract for another", async () => {
  const store = createTestStore({ loggedIn: { backend: await connectBackend() } });
  await store.dispatch(getAgreementInfo.initiate({ packageCode: 'SAHSI_SOLO_SKOR', agreementType: '2' }));

  expect(selectAgreementText(store.getState(), 'infoForm', 'SAHSI_SOLO_SKOR')).toContain('Veltora Kredi Notu');
  // A text belongs to one package and one agreement together, so changing either of the two must
  // find nothing.
  expect(selectAgreementText(store.getState(), 'infoForm', 'SAHSI_SOLO_RISK_SKOR')).toBeUndefined();
  expect(selectAgreementText(store.getState(), 'serviceAgreement', 'SAHSI_SOLO_SKOR')).toBeUndefined();
});

it('keeps the profile when a later reply brings none', async () => {
  const backend = await connectBackend();
  const store = createTestStore({ loggedIn: { backend } });
  await store.dispatch(userProfileInfo.initiate());
  backend.answer(Endpoints.Account.User, { errorCode: 'E500' });
  await store.dispatch(userProfileInfo.initiate());

  // The reply set up last holds an error code and no profileBean, so this member type must stem
  // from the first one.
  expect(store.getState().payment.userProfileInfo?.profileBean?.memberType).toBe('G');
});

describe('the main button of a result', () => {
  // Each row gives the product, the report put into the store, the routes left open and the
  // parameters besides referenceNo. The report's flags decide as well as the product:
  // veltoraCreditScore opens CreditScoreDetail for an individual report,
  // CommercialRiskReportDetail for a masked one.
  it.each([
    ['veltoraCreditScore', { individual: true }, ['BottomNavigation', 'CreditScoreDetail'], {}],
    ['riskReport', { individual: true }, ['BottomNavigation', 'RiskReportDetail'], {}],
    [
      'veltoraCreditScore',
      { masked: true },
      ['BottomNavigation', 'CommercialRiskReportDetail'],
      { routeAuthKey: 'diger' },
    ],
    ['checkReport', {}, ['CheckReportDetail'], { routeAuthKey: 'kendim' }],
  ] as const)('opens the bought %s %j', async (screenVariant, report, routes, params) => {
    const { store } = await renderNavigator({ loggedIn: { backend: await connectBackend() } });
    const { mainButton } = successResult(store, { screenVariant });
    // The report enters the store after the button was made, so the press has to look it up at
    // that moment to find VL1.
    await move(() => store.dispatch(setReport({ report: { ...report, referenceNo: 'VL1' } })));
    await move(mainButton.onPress);

    expect(openRoutes()).toEqual(routes);
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ referenceNo: 'VL1', ...params });
  });

  it.each([
    [false, 'CreditScorePaymentMethod'],
    [true, 'PurchaseForSomeoneElse'],
  ])('starts a failed purchase anew (for someone else: %p)', async (isThirdPartyPurchase, firstStep) => {
    const { store } = await renderNavigator({ loggedIn: { backend: await connectBackend() } });
    const result = errorResult(store, { screenVariant: 'riskReport', isThirdPartyPurchase, errorDescription: '' });
    await move(result.mainButton.onPress);

    expect(result).toMatchObject({ message: 'İşleminiz Başarısız', description: '' });
    // The whole stack is compared: the first step stands alone, with no failed page beneath it to
    // go back to.
    expect(openRoutes()).toEqual([firstStep]);
  });

  it("offers no report while it waits for its owner's consent", () => {
    expect(successResult(createTestStore(), { isThirdPartyPurchase: true })).toMatchObject({
      mainButton: { label: 'İşlemler' },
      secondaryButton: { label: 'Ana Sayfa' },
    });
  });
});
