/*
 * Checks that only a missing value becomes a dash, while zero and empty text stay as given.
 */
import { render, screen } from '@testing-library/react-native';

import { SummaryField } from './SummaryField';

it.each([
  [null, 'Tutar-'],
  [0, 'Tutar0'],
  ['', 'Tutar'],
])('shows a dash only for a missing value: %p', (value, text) => {
  render(<SummaryField label="Tutar" value={value} />);
  expect(screen.root).toHaveTextContent(text);
});
