/*
 * Checks from when on a press counts, for ordinary buttons and for those that commit the member.
 * The tests move a stopped clock by hand and press at chosen moments. A press that comes too early
 * is itself remembered for a committing button, so the order of presses and waits matters.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';

import { stopClock } from '@test/platform/steadyClock/steadyClock';

import { TouchableOpacity } from '../TouchableOpacity/TouchableOpacity';
import { COMMIT_IN_SIGHT_MS, IN_SIGHT_MS, uncoverAll, veilAll } from './sight';
import { Surface } from './Surface';
import { useIsTooNew, useSight } from './useSight';

let pass: (ms: number) => void;
const onPress = jest.fn();

const page = (commits: boolean, isShown = true) => (
  <Surface isShown={isShown}>
    <TouchableOpacity commits={commits} onPress={onPress} />
  </Surface>
);

/** Whether a press counts now. */
function isTaken() {
  onPress.mockClear();
  fireEvent.press(screen.getByRole('button'));
  return onPress.mock.calls.length > 0;
}

beforeEach(() => {
  jest.useFakeTimers();
  pass = stopClock();
});

describe.each([
  ['a button', false, IN_SIGHT_MS],
  ['a button that commits the member', true, COMMIT_IN_SIGHT_MS],
])('%s', (_, commits, needed) => {
  it.each<[string, () => void]>([
    ['it has appeared', () => {}],
    [
      'its page is shown again',
      () => {
        // Long enough for the button to take presses, so that only its coming into sight anew can
        // explain the dropped one.
        pass(10_000);
        screen.rerender(page(commits, false));
        screen.rerender(page(commits));
      },
    ],
    [
      'a layer above it has gone',
      () => {
        pass(10_000);
        act(uncoverAll);
      },
    ],
  ])('takes its first press no sooner than it can be read after %s', (__, comeIntoSight) => {
    render(page(commits));
    comeIntoSight();
    pass(needed - 1);
    expect(isTaken()).toBe(false);

    // The dropped press at 999 ms delays a committing button to 999 + 650 = 1649 ms. An ordinary
    // one forgets it and is ready at 500.
    pass(commits ? 650 : 1);
    expect(isTaken()).toBe(true);
    // The second press of a hurried finger still means the same button.
    expect(isTaken()).toBe(true);
  });
});

// Each dropped press sets the moment to at least 650 ms after itself, but never past 3000. Presses
// every 600 ms therefore wait for that limit. At 700 the first is dropped and the moment becomes
// 1350, so the one at 1400 counts.
it.each([
  // Too fast to be looking: nothing counts before it must have been seen.
  { every: 250, taken: 3000 },
  { every: 600, taken: 3000 },
  // Again and again, since nothing happened.
  { every: 700, taken: 1400 },
  { every: 860, taken: 1720 },
  { every: 1100, taken: 1100 },
])('presses every $every ms commit the member after $taken ms', ({ every, taken }) => {
  render(page(true));
  let time = 0;
  do {
    pass(every);
    time += every;
  } while (!isTaken());
  expect(time).toBe(taken);
});

it('looks locked for as long as it is', () => {
  const looksLocked = renderHook(() => useIsTooNew(useSight(), true)).result;
  // The clock moves before the timers, because the timer's callback reads the clock to decide
  // whether the lock is over.
  const wait = (ms: number) => {
    pass(ms);
    act(() => jest.advanceTimersByTime(ms));
  };
  wait(COMMIT_IN_SIGHT_MS - 1);
  expect(looksLocked.current).toBe(true);
  wait(1);
  expect(looksLocked.current).toBe(false);

  act(uncoverAll);
  expect(looksLocked.current).toBe(true);
});

it('does not count the time under the loading cover, unless the member had read the page before', () => {
  const lift = veilAll();
  render(page(true));
  pass(2000);
  act(lift);
  expect(isTaken()).toBe(false);

  // The first cover went at 2000 ms, so by 3000 the page has been in sight for its full second.
  // The next cover begins only then, and its two seconds do not make the page new again.
  pass(COMMIT_IN_SIGHT_MS);
  const liftNext = veilAll();
  pass(2000);
  act(liftNext);
  expect(isTaken()).toBe(true);
});
