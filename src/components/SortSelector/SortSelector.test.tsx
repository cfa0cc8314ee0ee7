/*
 * Drives the selector as a user would, by pressing the control and then a line of the sheet, and
 * by holding the control. The first group checks what is reported and that the sheet closes, the
 * second when the tooltip names the choice.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@test/renderScreen';

import { SortSelector } from './SortSelector';

const OPTIONS = [
  { id: 'limit-asc', label: 'Limit (Artan)' },
  { id: 'debt-asc', label: 'Borç (Artan)' },
];

beforeEach(() => jest.useFakeTimers());

// Clearing reports the empty id first and `onClear` second; the array fixes that order.
it.each([
  ['Borç (Artan)', ['debt-asc']],
  ['Seçimi Temizle', ['', 'cleared']],
])('reports "%s" and closes', async (choice, expected) => {
  const reports: string[] = [];
  renderScreen(
    <SortSelector
      options={OPTIONS}
      selectedOption="limit-asc"
      showClearButton
      onSelect={id => reports.push(id)}
      onClear={() => reports.push('cleared')}
    />,
  );
  fireEvent.press(screen.getByLabelText('Sırala'));
  // The sheet's content may appear later than the press, so the query waits for it.
  fireEvent.press(await screen.findByText(choice));
  expect(reports).toEqual(expected);
  // The control carries this word only as its label, so a text match could come only from the
  // sheet's heading.
  expect(screen.queryByText('Sırala')).toBeNull();
});

it.each([
  [true, true],
  [false, false],
])('with showSelectedLabel %s names the choice while held: %s', (showSelectedLabel, isNamed) => {
  renderScreen(
    <SortSelector
      options={OPTIONS}
      selectedOption="limit-asc"
      showSelectedLabel={showSelectedLabel}
      onSelect={jest.fn()}
    />,
  );
  // Holding shows the tooltip and letting go hides it, with the sheet closed throughout.
  fireEvent(screen.getByLabelText('Sırala'), 'longPress');
  expect(screen.queryByText('Limit (Artan)') !== null).toBe(isNamed);
  fireEvent(screen.getByLabelText('Sırala'), 'pressOut');
  expect(screen.queryByText('Limit (Artan)')).toBeNull();
});
