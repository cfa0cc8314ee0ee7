import { Endpoints } from '@/services/endpoints';
import { pushTransaction } from '@backend/world/bindings';
import { CHEQUES, qrContentOf } from '@backend/world/chequeLeaves';

import { logIn } from './logIn';
import type { Phone } from './Phone';
import { expect, test } from './phoneTest';

test.beforeEach(async ({ phone }) => logIn(phone));

/** A legal text's page tells, when it is asked, that it has been read to its end. */
function readLegalTexts({ native }: Phone) {
  native.listenToCommands((view, command, [text]) => {
    const key = /nonce=\\?"(\w+)/.exec(JSON.stringify(view.props))?.[1];
    if (command === 'postMessage' && text === key) native.send(view, 'topMessage', { data: `${key} end` });
  });
}

test('a profile photo comes from the gallery, and leaves the phone with its member', async ({ phone }) => {
  await phone.open('profile');
  await phone.press(/profile_btn_profilePhoto$/);
  await phone.press('Galeriden Seç');
  await phone.settle();
  expect(phone.backend.world.members[0]!.photo).toBeTruthy();

  const photos = () => phone.files().filter(uri => uri.endsWith('.jpg'));
  expect(photos()).not.toEqual([]);
  await phone.press(/profile_card_exit$/);
  await phone.press('Güvenli Çıkış Yap');
  await phone.settle();
  expect(photos()).toEqual([]);
});

test('a PDF is shown and shared', async ({ phone }) => {
  await phone.open('profile');
  await phone.press('Belgeler & Sözleşmeler');
  await phone.press('Üyelik Sözleşmesi');
  await phone.press('05.02.2021 10:24');
  await phone.press(/AgreementPdf_share_button$/);
  await phone.settle();
  expect(phone.native.views('RNPDFPdfView')).toHaveLength(1);
  const document = { subject: expect.stringContaining('Üyelik'), type: 'application/pdf' };
  expect(phone.calls).toContainEqual(['RNShare', 'open', [expect.objectContaining(document)]]);
});

test("a card purchase goes through the bank's pages", async ({ phone }) => {
  readLegalTexts(phone);
  await phone.open('credit-score-payment-method');
  await phone.press('Banka & Kredi Kartı');
  await phone.type(/^Kart Numarası$|_input_cardNumber$/, '1111222233334444');
  await phone.type(/^Kart Üzerindeki İsim$|_input_(cardHolder\w*|name\w*)$/, 'Deniz Yılmaz');
  await phone.type(/^Son Kullanma Tarihi$|_input_(expir\w*|lastDate)$/, '1235');
  await phone.type(/^CVV$|_input_cvv$/i, '123');
  await phone.press(/^credit_score_payment_method_btn_veltoraCreditScore_button$/);
  for (const name of ['infoFormAgreement', 'serviceAgreement']) {
    await phone.press(new RegExp(`_checkbox_${name}$`));
    await phone.press('Okudum, onaylıyorum');
  }
  await phone.press(/credit_score_information_btn_veltoraCreditScore_button$/);
  await phone.settle();

  const bank = phone.native.views('RNCWebView').at(-1)!;
  phone.native.send(bank, 'topLoadingFinish', { url: 'https://bank.example' });
  await phone.settle();
  expect(phone.find('İşlemler')).toBeUndefined();
  phone.native.send(bank, 'topHttpError', { url: 'https://bank.example', statusCode: 503 });
  phone.native.send(bank, 'topLoadingFinish', { url: 'https://bank.example' });
  await phone.see('İşlemler');

  const payment = phone.backend.world.cardPayments.at(-1)!;
  payment.state = 'approved';
  const fields = { MD: payment.transactionId, PaRes: payment.proof, mdStatus: '1' };
  const inputs = Object.entries(fields).map(([name, value]) => ({ name, value }));
  const data = JSON.stringify([{ action: payment.successUrl, inputs }]);
  phone.native.send(bank, 'topMessage', { data });
  await phone.see('Kredi Notunuz Oluşturuldu');
});

test('the camera reads a cheque', async ({ phone }) => {
  await phone.open('operations');
  await phone.press('Ticari Çözümler');
  await phone.press('Karekodlu Çek Raporu');
  await phone.press('Rapor Al');
  await phone.settle();
  const code = { data: qrContentOf(CHEQUES.otherCompany), type: 'qr' };
  phone.native.send(phone.native.views('ExpoCamera')[0]!, 'topBarcodeScanned', code);
  await phone.see('Devam Et');
});

test('a pushed transaction is approved', async ({ phone }) => {
  const data = { sealTransactionId: pushTransaction(phone.backend.world, phone.backend.world.members[0]!)!.id };
  const trigger = { type: 'push', channelId: null, remoteMessage: { data, from: '1' }, payload: data };
  const request = { identifier: '1', content: { title: null, body: null, data: {} }, trigger };
  const notification = { date: Date.now(), request };
  phone.native.emitFrom('ExpoNotificationsEmitter', 'onDidReceiveNotification', notification);
  await phone.press('Onayla');
  await phone.settle();
  expect(phone.find('Onayla')).toBeUndefined();
});

test('whoever dictates, or has a page read to them, stays logged in', async ({ phone }) => {
  const FOUR_MINUTES = 240_000;
  const logouts = () => phone.backend.requests(Endpoints.Auth.Logout);
  await phone.open('faq');
  for (const words of ['kredi', 'kredi notu']) {
    await phone.pass(FOUR_MINUTES);
    await phone.type('Ara', words);
  }

  const size = { width: 360, height: 500 };
  const scroll = { contentOffset: { x: 0, y: 90 }, layoutMeasurement: size, contentSize: size };
  const READ = { faq: 'Kredi notu nedir?', 'last-transaction': 'Ek kartınız kapandı.', dashboard: 'Finansal Pusula' };
  for (const [page, text] of Object.entries(READ)) {
    await phone.open(page);
    await phone.pass(FOUR_MINUTES);
    let scroller = await phone.see(text);
    while (scroller.viewName !== 'RCTScrollView') scroller = scroller.parent!;
    phone.native.send(scroller, 'topScroll', scroll);
    await phone.pass(FOUR_MINUTES);
    expect(logouts()).toHaveLength(0);
  }
  await phone.pass(FOUR_MINUTES);
  expect(logouts()).toHaveLength(1);
});

test('in the background nothing is shown', async ({ phone }) => {
  const cover = 'banking-security-blackout';
  phone.native.emit('appStateFocusChange', false);
  phone.native.emit('appStateDidChange', { app_state: 'background' });
  await phone.see(cover);
  phone.native.emit('appStateDidChange', { app_state: 'active' });
  phone.native.emit('appStateFocusChange', true);
  await phone.settle();
  expect(phone.find(cover)).toBeUndefined();
});

test("the system's Back leaves a page", async ({ phone, system }) => {
  test.skip(system === 'ios', 'iPhones have no such key');
  await phone.open('about');
  await phone.see('Uygulama Sahibi');
  phone.native.emit('hardwareBackPress');
  await phone.settle();
  expect(phone.find('Uygulama Sahibi')).toBeUndefined();
});
