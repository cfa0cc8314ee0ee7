/*
 * Tests the order and matching of filterOptions on plain labels, then the rendered SelectList:
 * what a search without a match shows, and which row is checked as the default changes.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@test/renderScreen';

import { filterOptions } from './filterOptions';
import { SelectList } from './SelectList';

/**
 * Frozen, so a filter that sorted the given array in place would throw.
 */
const optionsOf = (labels: string[]) => Object.freeze(labels.map(value => ({ key: value, value })));
const CITIES = optionsOf(['İskenderun', 'Bursa', 'Kilis', 'Isparta']);

beforeEach(() => jest.useFakeTimers());

// "is" does not find Isparta, whose first letter becomes a dotless ı in Turkish. In the last case
// 3, 6 and 12 fill the three places that held numbers, and Diğer keeps the third place.
it.each([
  [['Kilis', 'İskenderun', 'Bursa', 'Isparta'], 'is', ['İskenderun', 'Kilis']],
  [['Sarı', 'Çarşı', 'Arz', 'Dar', 'Ara'], 'AR', ['Arz', 'Ara', 'Çarşı', 'Dar', 'Sarı']],
  [['12', '3', '24'], ' ', ['3', '12', '24']],
  [['Ocak', 'Şubat', 'Mart'], '', ['Ocak', 'Şubat', 'Mart']],
  [['12', '3', 'Diğer', '6'], '', ['3', '6', 'Diğer', '12']],
])('finds in %j for "%s" %j', (labels, search, found) => {
  expect(filterOptions(optionsOf(labels), search).map(({ value }) => value)).toEqual(found);
});

// With isFiltered off the typed text changes nothing, so all four cities stay.
it.each([
  [true, 0],
  [false, 4],
])('with isFiltered %s shows %d rows for a search without a match', (isFiltered, count) => {
  renderScreen(<SelectList options={CITIES} isSearchable isFiltered={isFiltered} onSelect={jest.fn()} />);
  fireEvent.changeText(screen.getByPlaceholderText('Ara'), 'van');
  expect(screen.queryAllByRole('radio')).toHaveLength(count);
  expect(screen.queryByText('Aradığınız kriterlere göre sonuç bulunamadı') !== null).toBe(isFiltered);
});

it("takes a late default, but never over the member's choice", () => {
  const onSelect = jest.fn();
  const list = (key?: string) => (
    <SelectList testId="city" options={CITIES} defaultSelection={key} onSelect={onSelect} />
  );
  const { rerender } = renderScreen(list());

  rerender(list('Bursa'));
  expect(screen.getByTestId('city_list_item_Bursa')).toBeChecked();

  fireEvent.press(screen.getByText('Kilis'));
  rerender(list('Isparta'));
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Kilis');
  // A default that is merely shown is not reported; only the press is.
  expect(onSelect.mock.calls).toEqual([[{ key: 'Kilis', value: 'Kilis' }]]);
});
