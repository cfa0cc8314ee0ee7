/*
 * Pins the shortening: outer spaces go, inner ones stay, and a single word remains whole.
 */
import { nameShorter } from './nameShorter';

it.each([
  ['Ayşe', 'Ayşe'],
  ['Ayşe Nur Demir', 'Ayşe Nur D.'],
  [' ali veli\n', 'ali V.'],
  ['ali  veli', 'ali  V.'],
  ['can ipek', 'can I.'],
  [undefined, ''],
])('shortens %j to %j', (name, shortened) => {
  expect(nameShorter(name)).toBe(shortened);
});
