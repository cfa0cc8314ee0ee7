/*
 * Checks what a member meets around the end of a purchase: the agreement text kept for a product,
 * and the buttons of the success and error results. The navigation cases run a real store and
 * navigator against the test backend, press a button's `onPress` and then read which routes are
 * open.
 */
import { setReport } from '@/features/reports/creditScoreReportSection';
import { navigationRef } from '@/navigation/navigationService';
import { connectBackend } from '@test/connectBackend';
import { createTestStore } from '@test/createTestStore';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';

import { selectAgreementText } from './paymentSection';
import { paymentService } from './paymentService';
import { errorResult, successResult } from './result/paymentResults';

// Jest lifts this call above the imports, so the navigator is built from the plain routes. The
// factory loads its module itself because the imports are not ready at that point.
jest.mock('@/navigation/routes', () => jest.requireActual('@test/plainRoutes'));

const { getAgreementInfo } = paymentService.endpoints;

it("never shows one product's contract for another", async () => {
  const store = createTestStore({ loggedIn: { backend: await connectBackend() } });
  // Type `2` stands for `infoForm`, so just one agreement of one product is loaded. The two
  // undefined results below show that the text is found by both keys: another product misses it,
  // and so does the other agreement of the same product.
  await store.dispatch(getAgreementInfo.initiate({ packageCode: 'SAHSI_SOLO_SKOR', agreementType: '2' }));

  expect(selectAgreementText(store.getState(), 'infoForm', 'SAHSI_SOLO_SKOR')).toContain('Veltora Kredi Notu');
  expect(selectAgreementText(store.getState(), 'infoForm', 'SAHSI_SOLO_RISK_SKOR')).toBeUndefined();
  expect(selectAgreementText(store.getState(), 'serviceAgreement', 'SAHSI_SOLO_SKOR')).toBeUndefined();
});

// Each row gives the product, the flags of the stored report, the expected route stack and the
// parameters expected besides the reference number.
describe('the main button of a result', () => {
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
    // The result is built before the report is stored. The button must therefore look the report
    // up when it is pressed; a reference taken earlier would lack `VL1`.
    const { mainButton } = successResult(store, { screenVariant });
    await move(() => store.dispatch(setReport({ report: { ...report, referenceNo: 'VL1' } })));
    await move(mainButton.onPress);

    expect(openRoutes()).toEqual(routes);
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ referenceNo: 'VL1', ...params });
  });

  // The flag alone decides the first step here, as both rows use the same product. The empty error
  // description must stay empty and not be replaced by a default text.
  it.each([
    [false, 'CreditScorePaymentMethod'],
    [true, 'PurchaseForSomeoneElse'],
  ])('starts a failed purchase anew (for someone else: %p)', async (isThirdPartyPurchase, firstStep) => {
    const { store } = await renderNavigator({ loggedIn: { backend: await connectBackend() } });
    const result = errorResult(store, { screenVariant: 'riskReport', isThirdPartyPurchase, errorDescription: '' });
    await move(result.mainButton.onPress);

    expect(result).toMatchObject({ message: 'İşleminiz Başarısız', description: '' });
    expect(openRoutes()).toEqual([firstStep]);
  });

  // No report is put into this store and no reference is given, so the buttons lead to the
  // transactions and the home page instead of a report.
  it("offers no report while it waits for its owner's consent", () => {
    expect(successResult(createTestStore(), { isThirdPartyPurchase: true })).toMatchObject({
      mainButton: { label: 'İşlemler' },
      secondaryButton: { label: 'Ana Sayfa' },
    });
  });
});
