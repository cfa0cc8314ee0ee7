/*
 * Covers how links become screen names and how tiles are ordered.
 */
import { deriveScreenName, quickActionsOf } from './quickActions';

// Only the first segment counts, so example.com/Packages gives nothing. The word constructor
// guards against names that plain objects inherit.
it.each([
  ['https://Packages/all?tab=1', 'Packages'],
  ['HTTP:/Packages#top', 'Packages'],
  ['/Packages ', 'Packages'],
  ['https://example.com/Packages', undefined],
  ['https://constructor', undefined],
  ['', undefined],
])('reads the link %j as %s', (link, screen) => {
  expect(deriveScreenName(link)).toBe(screen);
});

// A key without a number ranks as 0 and leads; 2 precedes 10.
it('orders the tiles by the numbers of their keys, and drops those that lead nowhere', () => {
  const items = ['a.10', 'a.2', 'a.1', 'a.first'].map(key => ({ key, link: '/Packages' }));
  const tiles = quickActionsOf([...items, { key: 'a.3', link: '/Nowhere' }]);
  expect(tiles.map(({ key }) => key)).toEqual(['a.first', 'a.1', 'a.2', 'a.10']);
});
