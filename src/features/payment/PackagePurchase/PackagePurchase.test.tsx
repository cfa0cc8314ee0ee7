/*
 * Plays whole package purchases through the real purchase, bank and result pages, against a test
 * backend whose answers each case can refuse, delay or hold back. The helpers build on each other:
 * openPurchase lands on the payment options, goOnAndApprove reaches the summary, buy confirms it
 * and goToBank stops at the 3-D Secure page. The cases then check what was sent to the backend,
 * which text is shown and which routes remain open. Two smaller groups at the end cover links and
 * the rules for reporting and retrying a package.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { setSelectedPackage } from '@/features/packages/packagesSection';
import { PACKAGE_TAB_INDEX } from '@/features/packages/packageTabs';
import { getCurrentScreen, navigate } from '@/navigation/navigationService';
import { engagement } from '@/platform/engagement/engagement';
import { dayjs } from '@/services/calendar';
import { Endpoints } from '@/services/endpoints';
import { accepted, refused } from '@backend/envelope';
import type { Backend } from '@backend/startBackend';
import { TEST_CARDS } from '@backend/world/cards';
import { anInvoiceAddress } from '@backend/world/invoiceAddress';
import { aMember, type Member } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach, typeInto, typeIntoField } from '@test/memberSteps';
import { pressBackButton } from '@test/platform/backButton/backButton';
import {
  anOption,
  approveAgreements,
  followUnknownEnding,
  offerOf,
  postForm,
  shownResult,
  typeCard,
} from '@test/purchase';
import { move, openRoutes, renderNavigator, shownParams } from '@test/renderNavigator';

import { THREE_D_SECURE_ERROR_URL, THREE_D_SECURE_SUCCESS_URL } from '../bank/returnAddresses';
import { purchaseAttributes, retryRoutes } from '../PackageResult/packageResultRules';

// The pages around a purchase are plain ones here.
jest.mock('@/navigation/routes', () => {
  // Only these four pages keep their real code, because they pass the order, the bank's proof and
  // the result to each other.
  const { PackagePurchase, CreditCard3DSecure, BkmExpress, PackageResult } =
    jest.requireActual('@/navigation/routes').routes;
  const plain = jest.requireActual('@test/plainRoutes').routes;
  // The real pages must come after the spread, or the plain ones of the same name would replace
  // them.
  return { routes: { ...plain, PackagePurchase, CreditCard3DSecure, BkmExpress, PackageResult } };
});

const { Account, Metadata, Packages, Payment } = Endpoints;
/**
 * The ids are written out rather than taken from the ids object, so a changed id shows up here as
 * a failure.
 */
const BUY = 'package_purchase_btn_paymentOptionStep_continueButton';
const CONFIRM = 'package_purchase_btn_summary_confirmButton';
const DATE = 'firstReportDate';
const BOUGHT = 'Satın Alma İşlemi Tamamlandı';

/**
 * Gives the body of each sale request in the order sent, so the length of the list tells how often
 * a sale was tried.
 */
const sales = (backend: Backend) => backend.requests(Payment.SellPackage).map(({ body }) => body);
const option = (name: RegExp) => screen.getByRole('radio', { name });

/**
 * Starts with enough balance and a saved address unless the case overrides them, so a case names
 * only what matters to it.
 */
async function openPurchase(code: string, member: Partial<Member> = {}) {
  const members = [aMember({ balance: 1000, invoiceAddress: anInvoiceAddress(), ...member })];
  const backend = await connectBackend({ members });
  // The offer has to be in the store before the page opens, since the page reads the selected
  // package from there and not from its route.
  const { store } = await renderNavigator({ loggedIn: { backend }, actions: [setSelectedPackage(offerOf(code))] });
  await move(() => navigate('PackagePurchase'));
  // The payment options come from the backend, so the helper returns only once one of them is
  // drawn.
  await screen.findByText('Banka & Kredi Kartı');
  return { backend, store };
}

/**
 * Ends on the summary with the agreements approved and nothing sold yet, which lets a case change
 * the backend's answers before it confirms.
 */
async function goOnAndApprove() {
  await press(BUY);
  await screen.findByText('Paket Türü');
  await approveAgreements();
}

async function buy() {
  await goOnAndApprove();
  await press(CONFIRM);
}

/**
 * MINI costs 289, so a balance of 288.99 falls one hundredth short, and the card can be typed
 * without choosing its option first.
 */
async function goToBank() {
  const opened = await openPurchase('MINI', { balance: 288.99 });
  await typeCard(TEST_CARDS.ordinary);
  await buy();
  await reach('CreditCard3DSecure');
  // Object.assign changes the backend's own payment record and returns that same object, so the
  // backend sees the approval and the case can read the proof and transaction id from it.
  return { ...opened, payment: Object.assign(opened.backend.world.cardPayments[0]!, { state: 'approved' }) };
}

describe('from the balance', () => {
  it('sells once, however often it is confirmed, and leaves nothing to go back to', async () => {
    // The balance equals the price to the unit, the lowest one that still pays, and the option is
    // expected to be checked without a tap.
    const { backend } = await openPurchase('MINI', { balance: 289 });
    expect(option(/^Bakiyenden Öde/)).toBeChecked();
    await goOnAndApprove();
    const eventsBefore = engagement.recentEvents().length;
    // The slice below starts one past this count to leave out the sale itself: after 7 requests
    // the sale has index 7, and the reads that follow it start at index 8.
    const askedBefore = backend.requests().length;

    // The sale stays unanswered until answer() is called, so the five presses and the back button
    // all fall while it is under way.
    const answer = backend.hang(Payment.SellPackage);
    for (let count = 0; count < 5; count++) await move(() => fireEvent.press(screen.getByTestId(CONFIRM)));
    // Going back is held off while a sale is pending, so the summary must still be there.
    await move(pressBackButton);
    expect(screen.getByText('Paket Türü')).toBeOnTheScreen();
    answer();

    expect(await shownResult()).toEqual([BOUGHT, expect.stringMatching(/^Notlu Risk Raporu Kalan Kullanım: 2 Adet\n/)]);
    // toMatchObject also compares the length of an array, so a second sale would fail here even
    // with the same fields.
    expect(sales(backend)).toMatchObject([
      { paketKodu: 'MINI', odemeSekli: 'H', il: '34', ilce: '3407', postaKodu: '' },
    ]);
    // The catalogue names what the member has, and is asked for anew.
    const askedAfter = backend
      .requests()
      .slice(askedBefore + 1)
      .map(({ path }) => path);
    expect(askedAfter).toEqual(expect.arrayContaining([Packages.GetProductUsageInfo, Packages.GetPackageInfo]));
    await move(pressBackButton);
    expect(openRoutes()).toEqual(['BottomNavigation', 'PackageResult']);
    // One event for the whole purchase: neither the repeated presses nor the result page may add
    // another.
    expect(engagement.recentEvents().slice(eventsBefore)).toMatchObject([
      { event: { code: 'thvai', eb: 'Mini Paket' } },
    ]);
  });

  it('asks for an address where there is none, and offers no districts of the city before', async () => {
    const { backend } = await openPurchase('MINI', { invoiceAddress: undefined });
    await press(BUY);
    await pressText('Ankara');
    await screen.findByText('Çankaya');
    // Returns from the districts to the cities, so that a second city is picked after the
    // districts of the first were already loaded.
    await press('bottomSheet_iconButton_back');
    // The failure is set only now, when the cities are on screen, so it hits just the districts of
    // the second city.
    backend.fail(Metadata.All);
    await move(() => fireEvent.changeText(screen.getByPlaceholderText('Ara'), 'Isparta'));
    await pressText('Isparta');
    await screen.findByText('Tekrar Dene');
    // With the read for Isparta failed, leftover districts of Ankara could otherwise be saved
    // under the wrong city.
    expect(screen.queryByText('Çankaya')).toBeNull();

    backend.restore(Metadata.All);
    await pressText('Tekrar Dene');
    await pressText('Eğirdir');
    await typeInto('Adres', 'Göl Sokak 5');
    await pressText('Devam Et');
    await screen.findByText('Paket Türü');
    await approveAgreements();
    await press(CONFIRM);

    expect(await screen.findByText('Fatura adresiniz başarıyla kaydedildi')).toBeOnTheScreen();
    // The sale carries the codes of the city and district picked last, not those of Ankara.
    expect(sales(backend)).toMatchObject([{ adres: 'Göl Sokak 5', il: '32', ilce: '3201' }]);
  });

  it('goes on only with a first report within thirty days', async () => {
    const { backend } = await openPurchase('DUZENLI_RISK_2');
    await typeIntoField(DATE, '');
    await press(BUY);
    expect(screen.getByText('Geçerli bir tarih giriniz')).toBeOnTheScreen();
    expect(engagement.recentEvents().at(-1)?.event).toMatchObject({ ee: 'Geçerli bir tarih giriniz' });
    // The date is checked before the invoice address is asked for, so a wrong date costs no
    // request.
    expect(backend.requests(Account.UserInvoice)).toEqual([]);

    // Thirty days ahead is the last day allowed, so this tests the edge from the inside.
    const lastDay = dayjs().add(30, 'day');
    await typeIntoField(DATE, lastDay.format('DD.MM.YYYY'));
    await buy();
    await shownResult();
    // The date is typed with dots between day, month and year, and sent as the same digits without
    // them.
    expect(sales(backend)).toMatchObject([{ tarihZorunlu: true, ilkRaporUretimTarihi: lastDay.format('DDMMYYYY') }]);
  });

  it('stays on the summary after each failure, but leads to the package once it may have been sold', async () => {
    const { backend } = await openPurchase('RISK_RAPOR_10', { balance: 5000 });
    await goOnAndApprove();
    // The first failure is a refusal inside a successful response and shows the backend's own
    // text. The second has an error status and an empty body, so the app's general text stands in.
    const failures = [
      [refused('F100', 'Bakiye yetersiz.'), 200, 'Bakiye yetersiz.'],
      [{}, 400, 'Ödeme işlemi gerçekleştirilemedi.'],
    ] as const;
    for (const [body, status, text] of failures) {
      backend.answer(Payment.SellPackage, body, { status });
      await press(CONFIRM);
      await screen.findByText(text);
      await pressText('Tekrar Dene');
      // The old message has to be gone before the next round, or its button could be pressed again
      // in place of the new one.
      await waitFor(() => expect(screen.queryByText(text)).not.toBeOnTheScreen());
    }

    // It says yes, but names no sale.
    backend.answer(Payment.SellPackage, accepted);
    await press(CONFIRM);
    await followUnknownEnding();
    // The purchase page is no longer open, so the member cannot confirm a second time a package
    // that may already be theirs.
    expect(openRoutes()).toEqual(['BottomNavigation', 'MyPackages']);
    expect(shownParams()).toEqual({ tabIndex: PACKAGE_TAB_INDEX.commercial });
  });

  it('tells of a paid package whose uses cannot be read, and leads on without the alert settings', async () => {
    const { backend } = await openPurchase('KLASIK');
    await goOnAndApprove();
    backend.fail('*');
    // This has to follow the failure of all endpoints: it gives the sale an answer again, while
    // the reads after it go on failing.
    backend.delay(Payment.SellPackage, 0);
    await press(CONFIRM);

    // The text starts with the notifications and not with the remaining uses, because those could
    // not be read, yet the purchase still counts as complete.
    expect(await shownResult()).toEqual([BOUGHT, expect.stringMatching(/^Finansal bildirimler/)]);
    await pressText('Finansal Bildirim Oluştur');
    await reach('Operations');
  });
});

describe('by card', () => {
  it('counts a single payment as 1 at the bank and 0 in the sale, and keeps the card out of the store', async () => {
    const { backend, store, payment } = await goToBank();
    // Looks for digits from the middle of the card number, with or without the space between
    // groups, at a point where the card has already been used.
    expect(JSON.stringify(store.getState())).not.toMatch(/1111 ?2222/);
    await postForm(THREE_D_SECURE_SUCCESS_URL, payment.proof);

    expect((await shownResult())[0]).toBe(BOUGHT);
    // The bank is told the price and one payment, while the sale below says 0 instalments for the
    // same purchase. Mixing up the two counts would fail one of these lines.
    expect(backend.requests(Payment.ThreeDForm)[0]?.body).toMatchObject({ satisTutar: 289, taksitSayisi: 1 });
    expect(sales(backend)).toMatchObject([{ taksitSayisi: 0, odemeModel: '3d', transactionId: payment.transactionId }]);
  });

  // The two rows return from the bank by different addresses: in the first the bank itself says
  // no, in the second it agrees and the sale fails afterwards.
  it.each([
    ['the bank refuses', THREE_D_SECURE_ERROR_URL, 'Satın Alma\nİşlemi Tamamlanamadı'],
    ['the sale is refused without a text', THREE_D_SECURE_SUCCESS_URL, 'Ödeme Gerçekleştirilemedi'],
  ])('ends on the failure page when %s, and tries again from nothing', async (_, action, message) => {
    const { backend } = await goToBank();
    // The answer holds a code but no text, so the failure page has to supply a message of its own.
    backend.answer(Payment.SellPackage, { errorCode: 'P001' });
    await postForm(action, 'proof');
    expect((await shownResult())[0]).toBe(message);
    expect(openRoutes()).toEqual(['BottomNavigation', 'PackageResult']);

    await pressText('Tekrar Dene');
    // The empty card number shows that the retry opens a fresh purchase page and does not bring
    // back the old form.
    expect((await screen.findByLabelText('Kart Numarası')).props.value).toBe('');
  });

  it('sells in instalments without the bank, and forgets them when the option is tapped again', async () => {
    const { backend } = await openPurchase('MINI');
    // The default balance of 1000 covers the price, so the card option has to be tapped before its
    // form can be filled in.
    await pressText('Banka & Kredi Kartı');
    await typeCard(TEST_CARDS.ordinary);
    await pressText('3 Taksit');
    // Tapping the option that is already chosen puts the three instalments back to a single
    // payment.
    await pressText('Banka & Kredi Kartı');
    expect(option(/^Tek Çekim/)).toBeChecked();
    await press(BUY);
    await screen.findByText('Paket Türü');

    await move(pressBackButton);
    // Coming back from the summary finds the card field empty, so the card has to be typed once
    // more before instalments can be picked.
    expect((await screen.findByLabelText('Kart Numarası')).props.value).toBe('');
    await typeCard(TEST_CARDS.ordinary);
    await pressText('2 Taksit');
    // Turns 3-D Secure off, which lets the confirmation sell directly. The empty list of bank
    // forms at the end proves it.
    await press('package_purchase_icon_use3DSecure');
    await goOnAndApprove();
    expect(screen.getByLabelText('İşlem Tutarı').props.value).toBe('289,00 TL');
    // Two instalments of 289.00 make 144.50 each, and the total above stays the same.
    expect(screen.getByLabelText('Taksit').props.value).toBe('2 x 144,50 TL');
    await press(CONFIRM);
    await shownResult();
    // Without the bank's page in between, the sale request itself has to carry the card number.
    expect(sales(backend)).toMatchObject([{ odemeSekli: 'K', kartNo: TEST_CARDS.ordinary, taksitSayisi: 2 }]);
    expect(backend.requests(Payment.ThreeDForm)).toEqual([]);
  });

  it('heeds no refusal of instalments once the bank demands 3-D Secure', async () => {
    const { backend } = await openPurchase('MINI', { balance: 0 });
    backend.answer(Payment.InstallmentDetail, refused('K100', 'Taksit yapılamıyor.'));
    await typeCard(TEST_CARDS.debit);
    await press(BUY);

    expect(await screen.findByText('Paket Türü')).toBeOnTheScreen();
    // Shows that the instalments really were asked for, so the refusal was set aside and not
    // merely avoided.
    expect(backend.requests(Payment.InstallmentDetail)[0]?.body).toMatchObject({ paketKodu: 'MINI' });
  });
});

// Opens the BKM Express page directly with a hand-made order, so the case covers only the way from
// the wallet's answer to the sale.
it("completes a sale with BKM Express's fields and order number", async () => {
  const { backend } = await openPurchase('MINI');
  const order = {
    offer: offerOf('MINI'),
    selectedPaymentMethod: anOption('B'),
    firstReportDate: '',
    invoiceAddress: { address: 'Moda', city: '34', district: '3407' },
    isAddressNew: false,
  };
  await move(() => navigate('BkmExpress', { order, form: { formContent: '<form>', siparisNo: 'S1' } }));
  await postForm(THREE_D_SECURE_SUCCESS_URL, '&amp;quot;a&quot;');

  await shownResult();
  const threeDResponseParams = { kodDegerList: [{ kod: 'PaRes', deger: '&quot;a&quot;' }] };
  // The entity &amp; is undone once and &quot; is left as it is: &amp;quot;a&quot; goes in and
  // &quot;a&quot; is sold with.
  expect(sales(backend)).toMatchObject([{ odemeSekli: 'B', siparisNo: 'S1', threeDResponseParams }]);
});

it('sells a package that was chosen as a guest on the terms of the own list, and not before those are there', async () => {
  const backend = await connectBackend({ members: [aMember({ balance: 0, invoiceAddress: anInvoiceAddress() })] });
  backend.fail(Packages.GetPackageInfo);
  await renderNavigator({ loggedIn: { backend }, actions: [setSelectedPackage(offerOf('MINI'))] });
  await move(() => navigate('PackagePurchase'));
  await screen.findByText('Tekrar Dene');
  // Until the member's own list has been read, the price may be wrong, so not even the payment
  // options are requested.
  expect(backend.requests(Payment.Options)).toEqual([]);

  // The own list has another price and a compulsory report date. The date field and the 1250.5
  // sent to the bank show that these terms replace the ones chosen as a guest.
  const own = { ...offerOf('MINI'), paketFiyati: 1250.5, ilkRaporUretimiZorunlu: true };
  backend.answer(Packages.GetPackageInfo, { ...accepted, paketListesi: [own] });
  await pressText('Tekrar Dene');
  await screen.findByText('Rapor Üretim Tarihi');
  await typeCard(TEST_CARDS.ordinary);
  await buy();
  await reach('CreditCard3DSecure');
  expect(backend.requests(Payment.ThreeDForm)[0]?.body).toMatchObject({ satisTutar: 1250.5 });
});

it('does not sell what the own list lacks', async () => {
  const backend = await connectBackend();
  // Only the id is changed, which is enough for the package not to be found in the member's own
  // list.
  const actions = [setSelectedPackage({ ...offerOf('MINI'), id: 1 })];
  await renderNavigator({ loggedIn: { backend }, actions });
  await move(() => navigate('PackagePurchase'));

  await screen.findByText('Bu paket için satın alım işlemi yapamazsınız.');
});

it('shows a guest the package and the way to the login', async () => {
  const backend = await connectBackend();
  await renderNavigator({ actions: [setSelectedPackage(offerOf('MINI'))] });
  await move(() => navigate('PackagePurchase'));
  await pressText('Giriş Yap');

  expect(getCurrentScreen()).toBe('Login');
  // A guest gets as far as the package and the login, with no request for payment options.
  expect(backend.requests(Payment.Options)).toEqual([]);
});

// These pages depend on data from a purchase in progress, so a link alone must not open them, even
// one that claims success.
it.each(['package-result?status=success&message=Kazandınız', 'bkm-express', 'credit-card-3d-secure'])(
  'leads the link %s to the tabs',
  async link => {
    await renderNavigator({ link, loggedIn: { backend: await connectBackend() } });
    await waitFor(() => expect(openRoutes()).toEqual(['BottomNavigation']));
  },
);

// Each row gives the package code, the attributes to report and the routes between the package
// list and the purchase page. PREMIUM retries through three routes, RISK_RAPOR_10 through two, and
// expect.anything() leaves the attributes of a row open.
it.each([
  ['PREMIUM', ['Premium Paket', '1390', '12 AYLIK', 'Avantajlı Paket'], ['IndividualPackageDetail']],
  ['NOT_DANISMANI', ['Not Danışmanı', '599', '3 AYLIK', null], ['IndividualPackageDetail']],
  ['DUZENLI_RISK_2', expect.anything(), ['IndividualPackageDetail']],
  ['RISK_RAPOR_10', expect.anything(), []],
])('reports and retries %s', (code, attributes, details) => {
  expect(purchaseAttributes(offerOf(code))).toEqual(attributes);
  expect(retryRoutes(offerOf(code)).map(({ name }) => name)).toEqual(['Packages', ...details, 'PackagePurchase']);
});
