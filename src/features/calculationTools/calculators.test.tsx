/*
 * Drives the calculators through the rendered app against a test backend. The tests open a screen
 * by a link or from the menu, fill in its form, and check the texts shown, the requests sent or
 * the store. The backend is connected before the app renders, so a test can change a reply before
 * the first screen asks for it. Tests that leave a screen and return rely on the app keeping its
 * store and cached replies in between.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { goBack, navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { refused } from '@backend/envelope';
import type { Backend } from '@backend/startBackend';
import { aCompanyMember } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach, typeInto, typeIntoField } from '@test/memberSteps';
import { move, openLink, openRoutes, renderNavigator } from '@test/renderNavigator';

const { Calculate, FetchItems } = Endpoints.CalculationTool;
const LOAN = 'credit_type_calculator';
const AMOUNT = 'calcInput_creditAmount_value';
const RATE = 'calcInput_interestRate_value';

/**
 * Pass prepare to spoil a reply that the screen fetches on opening; after this function returns it
 * would be too late for that first request.
 */
async function open(link: string, prepare?: (backend: Backend) => void) {
  const backend = await connectBackend();
  prepare?.(backend);
  const { store } = await renderNavigator({ link });
  return { backend, store };
}

/**
 * The rate is typed as bare digits and the field sets the comma, so "189" stands for 1,89 percent.
 */
async function fillLoan(amount: string, rate: string) {
  await typeIntoField(AMOUNT, amount);
  await typeIntoField(RATE, rate);
}

async function calculateCard(limit: string, debt: string) {
  await typeInto('Kredi Kartı Limiti', limit);
  await typeInto('Dönem Borcu', debt);
  await press('credit_card_min_payment_btn_calculation');
}

/**
 * Raises the slider by one step through its accessibility action, which needs no layout or
 * gesture. From 3 months it goes to 6.
 */
const slideUp = () =>
  act(async () =>
    fireEvent(screen.getByRole('slider'), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } }),
  );

/**
 * The figures of the latest calculation, or undefined if none was sent.
 */
const sentFigures = (backend: Backend) => backend.requests(Calculate).at(-1)?.body?.deger;

it('opens a loan form from the menu, and sends the term that it shows', async () => {
  const { backend } = await open('calculation-tools');
  await pressText('Kredi Ara Ödeme');
  await pressText('Kredi Hesapla');
  await pressText('Konut');
  expect(await screen.findByText('12 ay')).toBeVisible();
  expect(screen.getByText('Konut Kredisi Hesapla')).toBeVisible();

  await fillLoan('1000000', '2');
  await press(`${LOAN}_btn_calculation`);
  // The monthly payment for 1,000,000 at 2 percent a month over 12 months: 1,000,000 × 0.02 / (1 −
  // 1.02^−12).
  expect(await screen.findByText('94.559,60 TL')).toBeVisible();
  // A home loan is not taxed, so the exact match also proves that ekVergilerHesaplansin is absent.
  expect(sentFigures(backend)).toEqual({ aylikFaizOrani: 2, vadeSayisi: 12, krediTutari: 1_000_000 });
});

it('gives a loan form that a link has opened its limits, its bands and its taxes', async () => {
  const { backend, store } = await open('credit-type-calculator');
  await fillLoan('100000', '189');
  // The link passes by the menu, where a type would have been chosen, and the store starts with
  // the rent calculator and an empty loan type. Opening the screen has to set both.
  expect(store.getState().calculationTools).toMatchObject({
    calculationToolType: 'KREDI_HESAPLAMA',
    creditType: 'IHTIYAC',
  });

  await slideUp();
  // 125,000 still belongs to the band of 100,000, so the 6 months chosen by the slider stay. One
  // lira more enters the next band, where a new slider starts again at 3.
  await typeIntoField(AMOUNT, '125000');
  expect(screen.getByText('6 ay')).toBeVisible();
  await typeIntoField(AMOUNT, '125001');
  expect(screen.getByText('3 ay')).toBeVisible();

  await press(`${LOAN}_btn_calculation`);
  await reach('CalculationResult');
  expect(sentFigures(backend)).toEqual({
    aylikFaizOrani: 1.89,
    vadeSayisi: 3,
    krediTutari: 125_001,
    ekVergilerHesaplansin: true,
  });
});

it('begins anew on another tab, with the limits of its type', async () => {
  const { backend } = await open('credit-type-calculator');
  await fillLoan('5', '15');
  await press(`${LOAN}_btn_calculation`);
  expect(await screen.findByText('Tutar en az 1.000 TL olmalıdır')).toBeVisible();

  await press(`${LOAN}_btn_tab_tabButton_konut`);
  // The error has gone with the old tab's values, and a home loan has no note about its term.
  expect(screen.queryByText(/olmalıdır|Yasal düzenleme/)).toBeNull();
  expect(screen.getByTestId(`${LOAN}_input_${RATE}`)).toHaveDisplayValue('');
  expect(screen.getByText('12 ay')).toBeVisible();

  await fillLoan('5000', '15');
  await press(`${LOAN}_btn_calculation`);
  expect(await screen.findByText('Tutar en az 50.000 TL olmalıdır')).toBeVisible();
  // The minimum rose from 1.000 to 50.000 TL without a second request, since one reply holds the
  // limits of both loan types.
  expect(backend.requests(FetchItems)).toHaveLength(1);
});

it('begins a rent increase on this month', async () => {
  await open('rent-calculator');
  await screen.findByText(new Date().toLocaleDateString('tr-TR', { month: 'long', year: 'numeric' }));
  await press('rent_increase_calculator_select_increaseRate');
  await pressText('Özel Oran');
  await typeInto('Kira Artış Oranı', '2550');
  await typeInto('Mevcut Kira Tutarı', '10000');
  await press('rent_increase_calculator_btn_calculation');
  // The typed "2550" is read as 25,50 percent, so 10.000 TL rises by 2.550.
  expect(await screen.findByText('12.550,00 TL')).toBeVisible();
});

it('keeps good limits for the next visit, and never a refusal', async () => {
  const { backend } = await open('credit-deposit-calculator', it =>
    it.answer(FetchItems, refused('E900', 'Bakımdayız.')),
  );
  expect(await screen.findByText('Bakımdayız.')).toBeVisible();
  backend.restore(FetchItems);

  for (let visit = 0; visit < 2; visit++) {
    await move(goBack);
    await openLink('credit-deposit-calculator');
    expect(await screen.findByDisplayValue('%4,25')).toBeVisible();
  }
  // Three visits make two requests: the refusal of the first is not reused by the second, whose
  // good reply then serves the third.
  expect(backend.requests(FetchItems).map(({ body }) => body?.hesaplamaTipi)).toEqual([
    'KMH_HESAPLAMA',
    'KMH_HESAPLAMA',
  ]);
});

// prettier-ignore
it.each<[string, (backend: Backend) => void, (string | RegExp)[]]>([
  ['is refused', it => it.answer(Calculate, { ...refused('E500', 'Olmadı.'), hataEkAciklama: 'Çünkü.' }), ['Olmadı.', 'Çünkü.']],
  ['is refused without a word', it => it.answer(Calculate, { hataKodu: 'V100' }), ['Eksik veya hatalı bilgi', /kontrol edip/]],
  ['has an empty reply', it => it.answer(Calculate, {}), [/Beklenmeyen bir hata/]],
  ['fails', it => it.fail(Calculate), [/Beklenmeyen bir hata/]],
])('keeps the form and the last result when a calculation %s', async (_, spoil, texts) => {
  // A good calculation comes first, so that there is a result for the spoiled one to leave in
  // place.
  const { backend } = await open('credit-card-calculator');
  await calculateCard('40000', '10000');
  await reach('CalculationResult');
  await move(goBack);

  spoil(backend);
  await calculateCard('90000', '10000');
  for (const text of texts) expect(await screen.findByText(text)).toBeVisible();
  await pressText('Tekrar Dene');
  expect(screen.getByDisplayValue('90.000 TL')).toBeVisible();

  // Both attempts have the same debt, so the limit tells them apart: 40.000 TL has to be shown,
  // not the 90.000 of the failed one.
  await move(() => navigate('CalculationResult'));
  for (const text of ['2.000,00 TL', '40.000 TL']) expect(await screen.findByText(text)).toBeVisible();
});

it('has nothing to share without a result, and leads a company to its own risk report', async () => {
  const backend = await connectBackend({ members: [aCompanyMember()] });
  await renderNavigator({ loggedIn: { backend } });
  await openLink('calculation-result');
  // The store is fresh and its result null, so the screen offers a calculation instead of figures
  // to share.
  expect(await screen.findByText('Hesaplama Yap')).toBeVisible();
  expect(screen.queryByTestId('calculation_result_btn_share')).toBeNull();

  await press('calculation_result_btn_notluRiskRaporu');
  expect(openRoutes()?.at(-1)).toBe('CommercialRiskReportTutorial');
});
