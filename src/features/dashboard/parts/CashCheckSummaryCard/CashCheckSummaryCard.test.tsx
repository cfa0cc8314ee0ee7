/*
 * Checks how a server reply ends up on the cheque summary card. The rendering cases send a partial
 * reply through readChequeSummary before drawing, so the reply reader and the card are tested
 * together. One table calls gaugePercentageOf directly, because the gauge's filling is plain
 * arithmetic.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { aReadyRead } from '@test/aReadyRead';
import { renderScreen } from '@test/renderScreen';

import { readChequeSummary } from '../../dashboardReplies';
import type { CashCheckSummaryResponse } from '../../dashboardTypes';
import { CashCheckSummaryCard } from './CashCheckSummaryCard';
import { gaugePercentageOf } from './chequeIndex';

/**
 * The case's fields are spread last, so they override a reply that would otherwise draw the card
 * with index 750.
 */
function show(summary: CashCheckSummaryResponse) {
  const value = readChequeSummary({ hataKodu: 'E000', cekOzetiGosterilecekMi: true, endeks: '750', ...summary });
  renderScreen(<CashCheckSummaryCard read={aReadyRead(value)} />, { route: 'Dashboard' });
}

/**
 * A query rather than a get, so that a missing text gives null and its absence can be asserted.
 */
const text = (name: string) => screen.queryByTestId(`dashboard_text_cashCheck${name}`);
const openSheet = () => fireEvent.press(screen.getByTestId('dashboard_btn_cashCheckCardSheetButton'));

it.each([{ cekOzetiGosterilecekMi: false }, { endeks: '' }])('draws nothing for %j', summary => {
  show(summary);
  expect(screen.queryByText('Çek Özeti')).toBeNull();
});

// '500.9' is cut to 500 and stays in the lower band, while '501' opens the next one. '-' is no
// number and gets no sentence.
it.each([
  ['0', /tüm çekleri karşılıksız/],
  ['500.9', /hâlen ödenmemiş/],
  ['501', /gecikmeli de olsa/],
  ['1000', /zamanında ödenmiş/],
  ['-', /^$/],
])('words the index %s', (endeks, sentence) => {
  show({ endeks });
  expect(text('CardContent')).toHaveTextContent(sentence);
});

// 750 on 1500 is 750 * 100 / 1500 = 50. A scale of 0 falls back to 1000, which gives 75 again.
it.each([
  ['750', 1000, 75],
  ['750', 1500, 50],
  ['750', 0, 75],
  ['-', 1000, 0],
])('puts %s on a scale of %d at %d per cent', (index, scaleEnd, percentage) => {
  expect(gaugePercentageOf(index, scaleEnd)).toBe(percentage);
});

// Two ranges meet four legend rows, so the last two rows keep their label with no range behind it.
// The range 0 to 0 is written as a single '0'.
it("explains the index by the server's ranges", async () => {
  show({
    skorAralikBeanList: [
      { min: 0, max: 0 },
      { min: 1, max: 900 },
    ],
  });
  expect(text('CardMeterEnd')).toHaveTextContent('900');
  openSheet();

  expect(await screen.findByText('750 / 900')).toBeOnTheScreen();
  expect(screen.getAllByText(/^Çek Endeksi:/).map(row => row.props.children)).toEqual(
    ['0', '1 - 900', '', ''].map(range => `Çek Endeksi: ${range}`),
  );
});

it('has no scale row without ranges, and explains the index on a scale of 1000', async () => {
  show({});
  expect(text('CardMeterEnd')).toBeNull();
  openSheet();
  expect(await screen.findByText('750 / 1000')).toBeOnTheScreen();
});
