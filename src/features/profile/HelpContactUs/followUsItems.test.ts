/*
 * Checks which entries the ids select and how icons are split into rows.
 */
import { followUsItems, splitRows } from './followUsItems';

/**
 * 0 and 25 lie just outside the numbers 1 to 24 that are looked up, so they must not appear.
 */
const held = ['icon.7', 'icon.1', 'icon.3', 'icon.0', 'icon.25'];
const texts = { t: (key: string) => key, c: (key: string) => (held.includes(key) ? { image: 'a.svg' } : {}) };

it.each([
  [[], ['icon.1', 'icon.3', 'icon.7']],
  [
    ['x2', 'abc', 1, ' 2'],
    ['icon.1', 'icon.2', 'icon.2'],
  ],
])('gives for the ids %j the entries %j', (ids, keys) => {
  expect(followUsItems(ids, 'icon', texts).map(({ id }) => id)).toEqual(keys);
});

it.each([
  [0, []],
  [5, [5]],
  [7, [4, 3]],
  [9, [5, 4]],
  [10, [4, 4, 2]],
  [12, [4, 4, 4]],
  [13, [4, 4, 3, 2]],
])('puts %i icons into rows of %j', (count, rows) => expect(splitRows(count)).toEqual(rows));
