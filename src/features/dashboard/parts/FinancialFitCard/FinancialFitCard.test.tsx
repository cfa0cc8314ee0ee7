/*
 * Checks the order in which useFinancialFitCards puts the cards, and where a press on a card of
 * FinancialFitCard leads. Navigation is replaced by a mock, so that only the requested destination
 * is observed.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { navigate } from '@/navigation/navigationService';
import { renderController, renderScreen } from '@test/renderScreen';

import { FinancialFitCard } from './FinancialFitCard';
import { warningCard } from './financialFitCards';
import { useFinancialFitCards } from './useFinancialFitCards';

// Only navigate is replaced; the rest of the module stays real for the code that imports it.
jest.mock('@/navigation/navigationService', () => ({
  ...jest.requireActual<object>('@/navigation/navigationService'),
  navigate: jest.fn(),
}));
// Without this, lastCall would still hold the previous row's destination, and the row that expects
// no navigation would fail.
beforeEach(() => jest.mocked(navigate).mockClear());

const movement = { id: 'movement', title: 'Son Hareketler', description: 'Kredi kartı açıldı' };

// The card that says there are no movements appears only when the list is missing.
it.each([
  [false, undefined, ['financialfit-single', 'last-transaction-static']],
  [true, [movement], ['warning-card', 'movement', 'financialfit-single']],
])('orders the cards (warning: %p, movements: %j)', (showWarning, movements, ids) => {
  const { result } = renderController(() =>
    useFinancialFitCards(showWarning ? { text: 'Dikkat', target: '' } : null, movements),
  );
  expect(result.current.allCardsData.cards.map(card => card.id)).toEqual(ids);
});

// Without data the default card is drawn, and it opens the tutorial. A warning with an unknown
// target, 'başka', leads nowhere.
it.each([
  ['Revurazo Rud Önerileri', undefined, ['FinancialFitTutorial']],
  ['Uyarı', [warningCard({ text: '', target: 'paketlerim' })], ['MyPackages']],
  ['Uyarı', [warningCard({ text: '', target: 'başka' })], undefined],
])('follows a press on "%s" of %j to %j', (title, data, expected) => {
  renderScreen(<FinancialFitCard data={data} />);
  fireEvent.press(screen.getByText(title));
  expect(jest.mocked(navigate).mock.lastCall).toEqual(expected);
});
