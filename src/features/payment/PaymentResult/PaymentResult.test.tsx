/*
 * Renders the result page of a report purchase and checks its description for several payment
 * codes. Each case names a code, the fields that differ from the shared params, and a text that
 * must appear.
 */
import { screen } from '@testing-library/react-native';

import { shownResult } from '@test/purchase';
import { renderScreen } from '@test/renderScreen';

import type { PaymentResultParams } from '../paymentRoutes';
import { PaymentResult } from './PaymentResult';

/**
 * A count of zero still makes a line, while the entry without a count must not, as the text
 * expected for 'P' shows.
 */
const uses = [
  { urunAdi: 'Kredi Notu', kalanToplamAdet: 2 },
  { urunAdi: 'Risk Raporu', kalanToplamAdet: 0 },
  { urunAdi: 'Uyarı Hizmeti' },
];
const forOther = { isThirdPartyPurchase: true, maskedName: 'A** K***', maskedPhone: '+90 (500) 444 55 66' };

// The second case has a balance, but its status is an error, so the given description stays. The
// last two differ only in the reference number, which selects the text about a finished report.
it.each<[string, Partial<PaymentResultParams>, string]>([
  ['H', {}, 'As given'],
  ['H', { status: 'error', userBalance: { balanceFormatted: '5,00 TL' } }, 'As given'],
  [
    'P',
    { remainingUsage: { paketKullanimList: uses } },
    'Kredi Notu Kalan Kullanım: 2 Adet\nRisk Raporu Kalan Kullanım: 0 Adet',
  ],
  ['K', { ...forOther, referenceNo: 'VL1' }, 'Rapor talebiniz kapsamında A** K*** adına Risk Raporunuz oluşturuldu.'],
  ['K', forOther, 'Talebiniz +90 (500) *** ** 66 numaralı rapor sahibine iletildi.'],
])('describes a purchase paid with %s and %j', async (paidBy, fields, description) => {
  // The fields of the case come last, so they can replace a default such as the status.
  const params: PaymentResultParams = {
    screenVariant: 'riskReport',
    testId: 'risk_report',
    status: 'success',
    message: 'Done',
    description: 'As given',
    mainButton: { label: 'On', onPress: () => {} },
    paidBy,
    ...fields,
  };
  renderScreen(<PaymentResult route={{ name: 'PaymentResult', params }} />);

  expect((await shownResult())[1]).toContain(description);
  // The button's id ends with the testId from the params.
  expect(screen.getByTestId('operation_result_btn_main_risk_report')).toBeOnTheScreen();
});
