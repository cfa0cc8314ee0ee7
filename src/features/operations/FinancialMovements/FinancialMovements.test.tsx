/*
 * Runs the member's purchase list and its filter screen against a test backend, and judges most
 * choices by the body of the last request. Each test starts with openPurchases, which logs a
 * member in with two purchases, opens the list and waits for its first row. From there the tests
 * cover the quick date choices, recovery after a failed request, and the filter form with its
 * reset.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { goBack, navigate } from '@/navigation/navigationService';
import { dayjs } from '@/services/calendar';
import { Endpoints } from '@/services/endpoints';
import { aMember } from '@backend/world/members';
import type { Purchase } from '@backend/world/purchases';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach, typeInto, typeIntoField } from '@test/memberSteps';
import { move, renderNavigator } from '@test/renderNavigator';

const MOVEMENTS = Endpoints.Account.FinancialMovements;
/**
 * The request body while nothing is chosen, where null stands for a filter that is not set. Tests
 * name only the fields that they change.
 */
const NO_CHOICE = {
  order: 'ISLEM_TARIHINE_GORE_YENI',
  baslangicTarihi: null,
  bitisTarihi: null,
  sayfaNo: 0,
  minTutar: null,
  maxTutar: null,
  raporTuru: null,
  paketTuru: null,
  sonHareketleriGetir: null,
};

/**
 * Months count from 0 here, so 4 is May, and the row shows 05.2024.
 */
const at = new Date(2024, 4, 12, 14, 33, 10);
/**
 * Both happen at the same moment, so the date cannot tell them apart. The second has an amount of
 * 0, which the list shows as "Ücretsiz".
 */
const purchases: Purchase[] = [
  { at, name: 'Klasik Paket', packageCode: 'KLASIK', paymentType: 'K', amount: 1149.9 },
  { at, name: 'Risk Raporu', packageCode: 'RISK', productId: 3, paymentType: 'P', amount: 0 },
];

const firstRow = (part: string) => screen.findByTestId(`financial_movements_list_item_0_${part}`);
const apply = () => press('financial_movements_filter_button');

async function openPurchases() {
  const backend = await connectBackend({ members: [aMember({ purchases })] });
  const { store } = await renderNavigator({ loggedIn: { backend }, link: 'operations' });
  await move(() => navigate('FinancialMovements'));
  // Looks at the last request only and retries until it matches. The untouched choices are merged
  // in, so a filter left over from an earlier step fails the check.
  const expectRequest = (choices: object) =>
    waitFor(() => expect(backend.requests(MOVEMENTS).at(-1)?.body).toMatchObject({ ...NO_CHOICE, ...choices }));
  await firstRow('name');
  return { backend, store, expectRequest };
}

async function chooseDate(title: string) {
  await press('financial_movements_date_filter');
  await pressText(title);
}

it('narrows the range chosen before to its last ten, and starts every visit afresh', async () => {
  const { expectRequest } = await openPurchases();
  await expectRequest({});
  expect(await firstRow('price')).toHaveTextContent('Ücretsiz');
  expect(await firstRow('month_and_year')).toHaveTextContent('05.2024');
  expect(await firstRow('transaction_time')).toHaveTextContent('14:33:10');

  // The space after the day ends the date and leaves the time of day open.
  const onDay = (daysAgo: number) => expect.stringContaining(dayjs().subtract(daysAgo, 'day').format('YYYY-MM-DD '));
  await chooseDate('Bu Hafta');
  await screen.findByText('Finansal Hareketlerde Sonuç Bulunamadı');
  await chooseDate('Son 10 Hareket');
  // The week chosen before stays in the request, and the flag for the last movements is added to
  // it.
  await expectRequest({ baslangicTarihi: onDay(7), bitisTarihi: onDay(0), sonHareketleriGetir: true });

  await move(goBack);
  await move(() => navigate('FinancialMovements'));
  // Leaving the screen must drop both the range and the flag.
  await expectRequest({});
});

it('fills the list again when the member goes back from a choice that failed', async () => {
  const { backend } = await openPurchases();
  backend.fail(MOVEMENTS, 500);
  // The failing choice puts an error in place of the rows, so the row found at the end must come
  // from a new load and not from what was already on screen.
  await chooseDate('1 Yıldan Eski');
  await screen.findByText('Beklenmedik bir hata oluştu.');
  backend.restore(MOVEMENTS);
  await chooseDate('Tümü');
  expect(await firstRow('name')).toHaveTextContent('Risk Raporu');
});

it('filters by days, by a lone amount and by a package type, and offers that package', async () => {
  const { store, expectRequest } = await openPurchases();
  await press('financial_movements_navigate_filter_button');
  // The digits go in without separators, day first. With the same day at both ends the range runs
  // from 00:00:00 to 23:59:59, which takes in the purchase at 14:33:10.
  await typeInto('Başlangıç Tarihi', '12052024');
  await typeInto('Bitiş Tarihi', '12052024');
  // Typed with a decimal comma and sent as the number 1149.9. It equals the price of the package,
  // which must still be found, and the upper limit stays null.
  await typeIntoField('minimum_price', '1149,9');
  await press('financial_movements_filter_report_type_button');
  await press('financial_movements_filter_btn_tab_tabButton_Paket');
  await press('financial_movements_filter_bottom_sheet_list_item_KLASIK');
  await apply();

  await expectRequest({
    baslangicTarihi: '2024-05-12 00:00:00',
    bitisTarihi: '2024-05-12 23:59:59',
    minTutar: 1149.9,
    paketTuru: 'KLASIK',
  });
  await screen.findByText('1 hareket bulundu');
  expect(await firstRow('price')).toHaveTextContent('1149.9 ₺');
  await pressText('Klasik Paketleri');
  await reach('IndividualPackageDetail');
  // The row's link has to select the package in the store as well as open its page.
  expect(store.getState().packages.selectedPackage?.paketKodu).toBe('KLASIK');

  await move(goBack);
  await press('financial_movements_navigate_filter_button');
  // The applied amount is still there when the filter screen opens again, now written with its
  // thousands separator and two decimals.
  await screen.findByDisplayValue('1.149,90');
  await pressText('Filtreleri Kaldır');
  // Clearing sends the unfiltered request at once and stays on the filter screen, where no field
  // may keep a digit.
  await expectRequest({});
  await reach('FinancialMovementsFilter');
  expect(screen.queryByDisplayValue(/\d/)).toBeNull();
});
