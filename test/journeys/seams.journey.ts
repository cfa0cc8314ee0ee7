/*
 * Walks one long path across packages, report sharing, alerts, cheques and account movements, with
 * two members taking turns in the same tab. Deniz buys a package and asks for Elif's report, Elif
 * approves, and Deniz comes back to read it and go on. Each stage relies on what the earlier ones
 * left in the backend, so their order cannot be changed. After a change of member or a logout,
 * `tracesOfDeniz` searches the browser for anything of his that remained.
 */
import type { Page } from '@playwright/test';

import type { Backend } from '@backend/startBackend';
import { TEST_CARDS } from '@backend/world/cards';
import { CHEQUES, qrContentOf } from '@backend/world/chequeLeaves';
import type { Member } from '@backend/world/members';

import { payFromBalance, register } from './chequeSteps';
import { holdUp, withFakeCamera } from './fakeCamera';
import { expect, test } from './journey';
import { logIn, typeCredentials, typeOtp } from './logIn';
import { field, press, shown } from './memberSteps';
import { approveAgreements, giveInvoiceAddress, resultMessage, typeBankCode, typeCard } from './purchaseSteps';
import { approveOnlyRequest, nameOtherPerson } from './sharingSteps';

test.use(withFakeCamera);
test.slow();

/** Names, numbers and amounts that Deniz sees on his way. */
const SEEN_BY_DENIZ = /Deniz Y|Akasya|E\*\*\* D|10000000146|5001112233|VL\d{8}|200\.129|Moda Caddesi|1111 ?\*/g;

/**
 * The presses run strictly one after another, because each text may appear only after the press
 * before it.
 */
async function pressAll(page: Page, ...texts: string[]) {
  for (const text of texts) await press(page, text);
}

/**
 * Uses the app's own back button and not the browser's, so the count means presses on that button.
 */
async function goBack(page: Page, pages = 1) {
  for (let left = pages; left > 0; left--) await page.getByRole('button', { name: 'Geri', exact: true }).click();
}

const logOut = (page: Page) => pressAll(page, 'Profil', 'Güvenli Çıkış', 'Güvenli Çıkış Yap');

/**
 * Expects the logged-out start page, and returns once the dashboard offers packages.
 */
async function logInNext(page: Page, backend: Backend, member: Member) {
  await press(page, 'Giriş Yap');
  await typeCredentials(page, member);
  await typeOtp(page, backend);
  await expect(shown(page, 'Paket Satın Al')).toBeVisible();
}

async function buyPackage(page: Page, backend: Backend) {
  await pressAll(
    page,
    'Paket Satın Al',
    'Ticari',
    'Notlu Risk Raporu Paketleri',
    '10 Adet Notlu Risk Raporu',
    'Satın Al',
  );
  await typeCard(page, TEST_CARDS.ordinary);
  await pressAll(page, 'Tek Çekim', 'Satın Al');
  await giveInvoiceAddress(page);
  await approveAgreements(page);
  await press(page, 'Onayla');
  // This is the only card payment of the whole run, so the first entry is the right one.
  await typeBankCode(page, () => backend.world.cardPayments[0]!.code);
  await expect(resultMessage(page)).toHaveText('Satın Alma İşlemi Tamamlandı');
  await press(page, 'İşlemler');
}

async function askForReport(page: Page, owner: Member) {
  await page.getByRole('button', { name: 'Risk Raporu: Detaylı Bilgi' }).click();
  await press(page, 'Yeni Rapor Al');
  await nameOtherPerson(page, owner);
  // The package bought before has to be preselected as the means of payment; without `buyPackage`
  // this option would be missing.
  await expect(page.getByRole('radio', { name: /10 Adet Notlu Risk Raporu/ })).toBeChecked();
  await pressAll(page, 'Devam Et', 'Onayla');
  // The outcome is only a request. The report can be read after its owner has approved it.
  await expect(resultMessage(page)).toHaveText('Rapor Talebiniz Oluşturuldu');
  await press(page, 'Ana Sayfa');
}

async function readReportAndItsCompass(page: Page) {
  await pressAll(page, 'Geçmiş Raporlar', 'Risk Raporu', 'Elif Demir');
  // Opens the compass from within Elif's report, so the figures checked next are hers and not
  // those of the reader.
  await page.getByTestId('risk_report_detail_btn_financialCompassSliderNavigateButton').click();
  await expect(shown(page, 'A Kurumu')).toBeVisible();
  await expect(shown(page, '9.475,30 TL')).toBeVisible();
  await goBack(page, 3);
}

async function setAlertFromOwnCompass(page: Page) {
  // Kept as a function because the compass is opened twice: once to set the limit, and once more
  // to see that it was saved.
  const openCompass = () => page.getByTestId('dashboard_btn_financialCompassSliderNavigateButton').click();
  await openCompass();
  await pressAll(page, 'Uyarı Hizmeti', 'Finansal Bildirim Ayarları');
  await field(page, 'totalDebt').fill('150000');
  await press(page, 'Kaydet');
  await expect(shown(page, 'Ayarlarınız kaydedildi')).toBeVisible();
  await goBack(page);
  await press(page, 'Ana Sayfa');
  await openCompass();
  // The limit entered as 150000 must come back formatted, as 150.000 TL.
  await expect(shown(page, '150.000 TL / 30.415,25 TL')).toBeVisible();
  await goBack(page);
}

async function checkAndRegisterCheque(page: Page) {
  // The code is held up before the scanning page opens, so the camera has it in view from the
  // start.
  holdUp(qrContentOf(CHEQUES.company));
  await pressAll(page, 'İşlemler', 'Karekodlu Çek Raporu', 'Rapor Al', 'Devam Et');
  await payFromBalance(page);
  await press(page, 'Raporu Görüntüle');
  await expect(shown(page, CHEQUES.company.drawer.id)).toBeVisible();
  await goBack(page);
  await pressAll(page, 'Çek Kayıt Sistemi', 'Yeni Çek Kaydı Yap');
  await register(page, { editedByTckn: '70000000096', editedByBirthday: '05111979' });
  await press(page, 'Ana Sayfa');
}

async function findPurchases(page: Page) {
  await pressAll(page, 'Profil', 'Ayarlar', 'Fatura Ayarları', 'Finansal Hareketler');
  const prices = page.getByTestId(/^financial_movements_list_item_[0-2]_price$/);
  // Given an array, the assertion wants exactly three elements in this order. The latest comes
  // first: the cheque report from the balance, the report paid by the package and therefore free,
  // and the package itself.
  await expect(prices).toHaveText(['54.9 ₺', 'Ücretsiz', '1250 ₺']);
  await goBack(page, 3);
}

/** Looks into the page with what it hides, the storage, and every entry of the tab's history with its title. */
async function tracesOfDeniz(page: Page) {
  // The tab's list of entries with address and title is not available to page scripts, so it is
  // read over the DevTools protocol, which ties this to Chromium.
  const browser = await page.context().newCDPSession(page);
  const left = JSON.stringify([
    await page.content(),
    await page.context().storageState({ indexedDB: true }),
    await page.evaluate(() => JSON.stringify([sessionStorage, history.state])),
    await browser.send('Page.getNavigationHistory'),
  ]);
  // Returns an excerpt around each match, so a failing test shows where the trace was: a match at
  // 1000 gives characters 920 to 1039. `matchAll` throws unless the pattern has the global flag.
  return [...left.matchAll(SEEN_BY_DENIZ)].map(({ index }) => left.slice(index - 80, index + 40));
}

test('a member goes across the features by presses alone, and leaves nothing for the next', async ({
  page,
  backend,
}) => {
  const [deniz, elif] = [backend.world.members[0]!, backend.world.members.find(it => it.firstName === 'Elif')!];
  await logIn(page, backend, deniz);
  await buyPackage(page, backend);
  await askForReport(page, elif);
  await logOut(page);

  await logInNext(page, backend, elif);
  await expect(shown(page, 'Toplam Borç: 11.305,75 TL')).toBeVisible();
  // Has to come before Elif opens the approvals, since Deniz's name rightly appears there as the
  // one who asks.
  expect(await tracesOfDeniz(page)).toEqual([]);
  await pressAll(page, 'Profil', 'Ayarlar', 'Rapor Paylaşım Onayları');
  await approveOnlyRequest(page, deniz);
  await press(page, 'Profil');
  await logOut(page);

  // Deniz has to return after the approval, because only now is there a report for him to read.
  await logInNext(page, backend, deniz);
  await readReportAndItsCompass(page);
  await setAlertFromOwnCompass(page);
  await checkAndRegisterCheque(page);
  await findPurchases(page);
  await logOut(page);

  await expect(shown(page, 'Üye Ol')).toBeVisible();
  // Forward, to where the purchases were.
  await page.evaluate(() => new Promise(arrive => (addEventListener('popstate', () => arrive(true)), history.go(4))));
  // The promise above settles on `popstate`, so the jump has happened by now, and even from there
  // the address must be the start page.
  await expect(page).toHaveURL('/');
  expect(await tracesOfDeniz(page)).toEqual([]);
  // Moves once more in both directions, in case an entry brings an old page back when it is
  // revisited.
  await page.goBack();
  await page.goForward();
  await expect(shown(page, 'Üye Ol')).toBeVisible();
  expect(await tracesOfDeniz(page)).toEqual([]);
});
