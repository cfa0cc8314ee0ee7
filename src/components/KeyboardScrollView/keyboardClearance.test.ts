import { keyboardClearance } from './keyboardClearance';

// The view reaches from 100 to 700 and is scrolled by 50.
it.each([
  ['stays for a field above the keyboard', { top: 200, bottom: 256 }, 500, 200, undefined],
  ['lifts a covered field and its error line', { top: 560, bottom: 616 }, 500, 200, 206],
  ['lifts a field out of a view that was shortened for the keyboard', { top: 690, bottom: 746 }, 720, 0, 136],
  ['keeps the top of a field that is higher than the room left', { top: 300, bottom: 382 }, 190, 510, 250],
])('%s', (_case, field, keyboardTop, covered, offset) => {
  const scene = { viewport: { top: 100, bottom: 700 }, content: { top: 50, bottom: 900 }, field, keyboardTop };
  expect(keyboardClearance(scene)).toEqual({ covered, offset });
});
