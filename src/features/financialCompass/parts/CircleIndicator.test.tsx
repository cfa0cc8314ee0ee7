/*
 * Checks the ring's run-up under fake timers, and that later values are drawn without one, reading
 * the share filled back from the arc's dash offset.
 */
import { act, screen } from '@testing-library/react-native';

import * as motion from '@/platform/motion/motion';
import { renderScreen } from '@test/renderScreen';

import { CircleIndicator } from './CircleIndicator';

const ring = (value: string) => (
  <CircleIndicator
    value={value}
    type="debt_limit"
    label="Oran"
    primaryLegend=""
    secondaryLegend=""
    chartVisible={false}
  />
);

/**
 * Undoes the ring's own sum: the offset is the circumference, 30π for a radius of 15, times the
 * share left empty.
 */
const filled = () =>
  Math.round(
    100 -
      (100 * screen.getByTestId('ratioArc', { includeHiddenElements: true }).props.strokeDashoffset) / (30 * Math.PI),
  );

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it('runs up once, and takes every later value at once', () => {
  jest.useFakeTimers();
  jest.spyOn(motion, 'prefersReducedMotion').mockReturnValue(false);
  renderScreen(ring('%25,5'));
  // Half of the 1500 ms brings the eased run to about 12.5 of 25; the next 1000 ms take it past
  // its end.
  act(() => jest.advanceTimersByTime(750));
  expect(filled()).toBeLessThan(20);
  act(() => jest.advanceTimersByTime(1000));
  expect(filled()).toBe(25);

  // Over 100 is capped, and a text without a number counts as 0.
  for (const [value, percent] of [
    ['%130', 100],
    ['-', 0],
    ['%25,5', 25],
  ] as const) {
    screen.rerender(ring(value));
    expect(filled()).toBe(percent);
  }
});
