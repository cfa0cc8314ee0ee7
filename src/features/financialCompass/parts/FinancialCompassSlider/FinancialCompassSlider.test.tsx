/*
 * Tests the slider's hook and component together, from server replies to totals, wording and
 * navigation. Most cases build replies in memory, pass them through the real readers and inspect
 * the hook's model or the rendered slider. The last two connect a fake backend and count the
 * requests made. Helpers at the top vary one part of a base input, so a case states just what
 * differs.
 */
import type { Action } from '@reduxjs/toolkit';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { Read } from '@/components/screenHooks/useRead';
import { readCommercialLimits, type CommercialLimits } from '@/features/reports/commercialLimits';
import type { CommercialLimitRiskResponse } from '@/features/reports/commercialLimitTypes';
import * as navigation from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { LoginType, setMemberType } from '@/store/authSection';
import { aCompanyMember } from '@backend/world/members';
import { aReport } from '@backend/world/reports';
import { aReadyRead } from '@test/aReadyRead';
import { connectBackend } from '@test/connectBackend';
import { renderController, renderScreen } from '@test/renderScreen';

import { readCards, readLoans } from '../../compassReplies';
import type { CreditCardInfoResult, CreditInfoResult } from '../../compassTypes';
import { FinancialCompassSlider } from './FinancialCompassSlider';
import type { ProductReads } from './sliderModel';
import { useFinancialCompassSlider } from './useFinancialCompassSlider';

/**
 * The presence of `krediList` picks the loan reader, even when the list is empty; any other reply
 * is read as cards.
 */
const ready = (reply: CreditCardInfoResult & CreditInfoResult) =>
  aReadyRead(reply.krediList ? readLoans(reply) : readCards(reply));
/**
 * Replies that came but carry no list, so none of these three cards is visible.
 */
const NO_LISTS: ProductReads = { card: ready({}), loan: ready({}), overdraft: ready({}) };
/**
 * An empty list is enough to make the card visible.
 */
const cards = (toplamBorc?: string) => ({ card: ready({ toplamBorc, bankaKartList: [] }) });
const loans = (toplamBorc?: string, toplamVadesiGecmisBorc?: string) => ({
  loan: ready({ toplamBorc, toplamVadesiGecmisBorc, krediList: [] }),
});

type Inputs = Parameters<typeof useFinancialCompassSlider>[0];

/**
 * The dashboard never shows the commercial card, though its debt still enters the total.
 */
const ON_DASHBOARD: Inputs = { compass: NO_LISTS, screenVariant: 'Dashboard', showCommercialLimit: false };
/**
 * A report shows the commercial card as well, provided there is a limit or a debt to put on it.
 */
const IN_A_REPORT: Inputs = { compass: NO_LISTS, referenceNo: 'VL77', showCommercialLimit: true };
const showing = (inputs: Inputs, reads: Partial<ProductReads>): Inputs => ({
  ...inputs,
  compass: { ...NO_LISTS, ...reads },
});

/**
 * Runs the reply through the real reader, so cases can use the server's own field names.
 */
function limitsOf(reply: CommercialLimitRiskResponse): Read<CommercialLimits> {
  const value = readCommercialLimits(reply);
  return { kind: 'ready', value, lastValue: value, reload() {} };
}

const modelOf = (inputs: Inputs, actions: Action[] = []) =>
  renderController(() => useFinancialCompassSlider(inputs), { actions }).result.current;

/**
 * Joins the hook to the component as a page would. `isCommercialDashboard` is split off because it
 * belongs to the component and not to the hook.
 */
function Slider({ isCommercialDashboard, ...inputs }: Inputs & { isCommercialDashboard?: boolean }) {
  const model = useFinancialCompassSlider(inputs).FINANCIAL_COMPASS_SLIDER;
  return <FinancialCompassSlider {...model} screenVariant="Dashboard" isCommercialDashboard={isCommercialDashboard} />;
}

/**
 * Works only for a slider rendered on the Dashboard route, whose name begins these ids.
 */
const press = (name: string) => fireEvent.press(screen.getByTestId(`dashboard_btn_financialCompassSlider${name}`));

// Puts the real `navigate` back after the cases that spy on it.
afterEach(() => jest.restoreAllMocks());

// Amounts are added in whole kuruş. 10,10 and 20,20 become 1010 + 2020 = 3030, shown as 30,3 TL.
// In the fourth row 1,009 is cut to 100 kuruş, and with 29 it makes 1,29 TL. Text without a number
// counts as zero, because the lists are empty and no product's debt is left unknown.
it.each([
  ['10,10 TL', '20,20 TL', undefined, '30,3 TL'],
  [undefined, 'yok', undefined, '0 TL'],
  ['1.500,00 TL', '-1.750,25 TL', undefined, '-250,25 TL'],
  ['0,29 TL', '1,009 TL', undefined, '1,29 TL'],
  ['999.999.999,99 TL', '0,02 TL', '1.000,00 TL', '1.000.001.000,01 TL'],
])('adds %s, %s and a hidden commercial debt of %s to %s', (cardDebt, loanDebt, toplamBorc, total) => {
  const inputs = showing(ON_DASHBOARD, { ...cards(cardDebt), ...loans(loanDebt) });
  const model = modelOf({ ...inputs, commercialLimitProp: limitsOf({ toplamBorc }) });
  expect(model.FINANCIAL_COMPASS_SLIDER.financialCompassTotalLimit).toBe(total);
});

// The numbers are the ids of the visible cards, which are also their positions: 0 for cards, 1 for
// loans, 3 for commercial limits.
it.each<[string, Inputs, number[]]>([
  ['answers without lists', ON_DASHBOARD, []],
  ['empty lists', showing(ON_DASHBOARD, { ...cards(), ...loans() }), [0, 1]],
  ['a commercial limit', { ...IN_A_REPORT, commercialLimitProp: limitsOf({ toplamLimit: '9 TL' }) }, [3]],
])('%s', (_, inputs, shown) => {
  const { FINANCIAL_COMPASS_SLIDER: model, isFinancialCompassPresent } = modelOf(inputs);
  expect(model.product.filter(item => item.isVisible).map(item => item.id)).toEqual(shown);
  expect(isFinancialCompassPresent).toBe(shown.length > 0);
});

// A dash is not a known amount, so it gives neither the reassuring sentence nor the warning. One
// kuruş is enough to count as overdue.
it.each([
  ['0,00 TL', 'Ödenmemiş kredi borcu bulunmuyor 👏', null],
  ['-', undefined, null],
  ['0,01 TL', 'Vadesi geçmiş kredi ödemeniz bulunuyor', 'infoRound'],
])("words the member's own card: %s overdue", (overdue, infoText, infoIcon) => {
  const { product } = modelOf(showing(ON_DASHBOARD, loans('5 TL', overdue))).FINANCIAL_COMPASS_SLIDER;
  expect(product[1]).toMatchObject({ title: 'Kredi Borçlarım', infoText, infoIcon });
});

it.each([
  ["somebody else's", true, 'Kredi Borçları'],
  ["the member's own", false, 'Kredi Borçlarım'],
])('words the answers of %s report', (_, isThirdPerson, title) => {
  // The loan card keeps position 1 and its title even while it is not visible, so no list is
  // needed here.
  const { product } = modelOf({ ...IN_A_REPORT, isThirdPerson }).FINANCIAL_COMPASS_SLIDER;
  expect(product[1]?.title).toBe(title);
});

it('states no total while a part of it has failed to come, and offers to ask again', () => {
  // The cards' 10 TL is known, yet showing it alone would pass a partial sum off as the total.
  const inputs = showing(ON_DASHBOARD, { ...cards('10 TL'), loan: { kind: 'failed', reload() {} } });
  renderScreen(<Slider {...inputs} />, { route: 'Dashboard' });
  expect(screen.getByText('Toplam Borç: -')).toBeOnTheScreen();
  expect(screen.getByText('Tekrar Dene')).toBeOnTheScreen();
});

it('states no total while the debt on some cards is not known', () => {
  // One card is listed but the reply has no total debt, so the sum is unknown even though the
  // loans report 5 TL.
  const inputs = showing(ON_DASHBOARD, { card: ready({ bankaKartList: [{}] }), ...loans('5 TL') });
  expect(modelOf(inputs).FINANCIAL_COMPASS_SLIDER.financialCompassTotalLimit).toBe('-');
});

// A failed read may still succeed, so the total waits for it and a retry is offered. A refused one
// is final for the sum, which then counts the remaining 10 TL.
it('states no total without the commercial debt, unless that is refused', () => {
  const reload = jest.fn();
  const inputs = showing(ON_DASHBOARD, cards('10 TL'));
  renderScreen(<Slider {...inputs} commercialLimitProp={{ kind: 'failed', reload }} />, { route: 'Dashboard' });
  expect(screen.getByText('Toplam Borç: -')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Tekrar Dene'));
  expect(reload).toHaveBeenCalled();

  screen.rerender(<Slider {...inputs} commercialLimitProp={{ kind: 'refused', message: '', reload }} />);
  expect(screen.getByText('Toplam Borç: 10 TL')).toBeOnTheScreen();
});

// A card passes its tab number. The header's button passes none, and `toEqual` treats the
// undefined parameters as absent.
it("opens the compass on the pressed card's tab", () => {
  // The empty implementation records the calls without leaving the screen.
  const navigate = jest.spyOn(navigation, 'navigate').mockImplementation(() => {});
  const inputs = showing(ON_DASHBOARD, { ...cards('10 TL'), ...loans('5 TL') });
  renderScreen(<Slider {...inputs} />, { route: 'Dashboard' });
  expect(screen.getByText('Toplam Borç: 15 TL')).toBeOnTheScreen();

  press('ItemButton_1');
  press('NavigateButton');
  expect(navigate.mock.calls).toEqual([
    ['FinancialCompass', { selectedTabs: 1, screenVariant: 'Dashboard' }],
    ['FinancialCompass', { screenVariant: 'Dashboard' }],
  ]);
});

// A company's header shows the reported total as it came, with no adding up. Its cards lead to the
// commercial page instead of a tab of the personal one.
it("shows a company its two limits under the server's own total", () => {
  const navigate = jest.spyOn(navigation, 'navigate').mockImplementation(() => {});
  renderScreen(
    <Slider {...ON_DASHBOARD} commercialLimitProp={limitsOf({ toplamBorc: '1.200,50 TL' })} isCommercialDashboard />,
    {
      route: 'Dashboard',
      actions: [setMemberType(LoginType.Commercial)],
    },
  );
  expect(screen.getByText('Toplam Borç: 1.200,50 TL')).toBeOnTheScreen();
  expect(screen.getByText('Gayri Nakdi Limitlerim')).toBeOnTheScreen();

  press('ItemButton_0');
  expect(navigate).toHaveBeenCalledWith('FinancialCompassCommercial', {
    viewType: 'institution',
    isFromDashboard: true,
  });
});

// The ratio may come as a number or as text with a percent sign on either side and a decimal
// comma. Text without a number leaves the bar empty.
it.each([
  [42, 42],
  ['%42', 42],
  ['42,5%', 42.5],
  ['-', 0],
])("fills a company's bars from the ratio %j", (ratio, fill) => {
  const commercialLimitProp = limitsOf({
    toplamNakdiLimitBorcOrani: ratio,
    toplamGayriNakdiLimitBorcOrani: ratio,
  });
  const model = modelOf({ ...ON_DASHBOARD, commercialLimitProp }, [setMemberType(LoginType.Commercial)]);
  expect(model.FINANCIAL_COMPASS_SLIDER.product.map(card => card.progress)).toEqual([fill, fill]);
});

// No `commercialLimitProp` is passed, so the hook asks for the limits itself, using the report's
// reference number.
it("fetches a report's commercial limits by itself", async () => {
  const backend = await connectBackend({ members: [aCompanyMember({ reports: [aReport({ requestId: 77 })] })] });
  const { result } = renderController(() => useFinancialCompassSlider(IN_A_REPORT), {
    loggedIn: { backend },
  });
  // The debt arrives only after the request, and `totalDebt` is a plain number in lira, not
  // formatted text.
  await waitFor(() => expect(result.current.totalDebt).toBe(4_762_180.45));
  expect(backend.requests(Endpoints.FinancialCompass.GetLimitRisk)).toMatchObject([
    { body: { raporReferansNo: 'VL77' } },
  ]);
});

// `limitsOf` runs inside the callback, so every render gets a new object with the same reference
// number, as a refresh would give.
it('fetches the report behind the limits once, however often they are refreshed', async () => {
  const backend = await connectBackend();
  const { referenceNo } = backend.world.members[0]!.reports[0]!;
  const { store, rerender } = renderController(
    () =>
      useFinancialCompassSlider({
        ...ON_DASHBOARD,
        commercialLimitProp: limitsOf({ detayReferansNo: referenceNo }),
      }),
    { loggedIn: { backend } },
  );
  rerender({});
  await waitFor(() => expect(store.getState().creditScoreReport.selfReport).toMatchObject({ referenceNo }));
  // `toMatchObject` also compares the length of the array, so a second request would fail this.
  expect(backend.requests(Endpoints.Report.RequestDetail)).toMatchObject([
    { body: { referenceNo, reportSource: '', recordId: '', reportDate: '' } },
  ]);
});
