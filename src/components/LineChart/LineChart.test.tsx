import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@test/renderScreen';

import { verticalRange } from './chartGeometry';
import { LineChart } from './LineChart';

it.each([
  [[1850, 1500, 1350, 1400, 1427, 1900], 690, 2560],
  [[1000, 1000, 1000], 830, 1170],
  [[300, 310], 169, 441],
  [[100, 100, 100, 20, 40, 60], -76, 196],
  [[0, 0, 0, 0], -136, 136],
])('draws %p between %p and %p', (scores, minY, maxY) => {
  expect(verticalRange(scores)).toEqual({ minY, maxY });
});

it("moves the score's bubble when a touch starts, and for a screen reader's press", () => {
  const data = [
    { ay: 'Ocak', yil: 2026, score: 1400 },
    { ay: 'Şubat', score: 1427 },
  ];
  renderScreen(<LineChart dataProps={{ data, defaultMonthIndex: 0 }} />);
  const february = screen.getByLabelText('Şubat: 1427');
  expect(screen.getByText('1400')).toBeOnTheScreen();

  fireEvent(february, 'pressIn');
  expect(screen.queryByText('1400')).toBeNull();
  fireEvent.press(february);
  expect(screen.getByText('1427')).toBeOnTheScreen();

  fireEvent.press(february);
  expect(screen.queryByText('1427')).toBeNull();
});
