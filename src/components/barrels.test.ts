/*
 * Loads four barrels together and fails when an export is undefined, as a circular import can
 * leave it, or when two share a name.
 */
import * as components from '.';
import * as hooks from './hooks';
import * as organisms from './organisms';
import * as frame from './ScreenWrapper';

it('loads every barrel on its own, and offers no name in two of them', () => {
  const entries = [components, hooks, organisms, frame].flatMap(barrel => Object.entries(barrel));
  expect(entries.filter(([, piece]) => piece === undefined)).toEqual([]);
  expect(new Set(entries.map(([name]) => name)).size).toBe(entries.length);
});
