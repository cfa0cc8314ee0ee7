/*
 * Checks the storage wrapper on working, broken and full stores: versioned items, unreadable
 * values, separate clearing, and the memory that takes over when a write fails.
 */
import { openStore } from '@/platform/storage/storage';

import { createStorageService, onboardingStorageService, storageService } from './storageService';

it('gives a versioned item for its own version only', () => {
  storageService.setVersionedItem('content', 12, { title: 'Merhaba' });

  expect(storageService.getVersionObject('content', 12)).toEqual({ title: 'Merhaba' });
  expect(storageService.getVersionObject('content', 13)).toBeUndefined();
  expect(storageService.getStringItem('content_version')).toBe('12');
});

// The earlier object is stored first, so that a leftover of it would show. `undefined` removes the
// item, and a stored "null" counts as none.
it.each(['', '{"broken', 'null', undefined])('reads %j as no object', value => {
  storageService.setItem('content', { earlier: true });
  storageService.setItem('content', value);

  expect(storageService.getObjectItem('content')).toBeUndefined();
});

it('clears one store and leaves the others', () => {
  for (const service of [storageService, onboardingStorageService]) service.setItem('flag', true);
  storageService.clearAll();

  expect(storageService.getBooleanItem('flag')).toBeUndefined();
  expect(onboardingStorageService.getBooleanItem('flag')).toBe(true);
});

const fail = () => {
  throw new Error('No access');
};

// Every call of this store throws, so whatever is read back comes from memory.
it('goes on from memory when the store is broken', () => {
  const service = createStorageService({
    set: fail,
    getString: fail,
    getBoolean: fail,
    remove: fail,
    getAllKeys: fail,
  });
  expect([service.getStringItem('time'), service.getBooleanItem('flag')]).toEqual([undefined, undefined]);

  service.setItem('time', '1');
  service.setItem('flag', true);
  expect(service.getStringItem('time')).toBe('1');

  // The store cannot list its keys, so those held in memory are the ones cleared.
  service.clearAllStorageExcept(['flag']);
  expect([service.getStringItem('time'), service.getBooleanItem('flag')]).toEqual([undefined, true]);
});

it('uses a new version that finds no room for this run, and leaves the old one whole for the next', () => {
  const store = openStore('main-storage');
  storageService.setVersionedItem('content', 1, { title: 'Eski' });
  const full = createStorageService({
    ...store,
    // Only the content fails, while its version could still be written. Were it written, the old
    // content would pass for version 2.
    set: (key, value) => (key === 'content' ? fail() : store.set(key, value)),
  });

  full.setVersionedItem('content', 2, { title: 'Yeni' });
  expect(full.getVersionObject('content', 2)).toEqual({ title: 'Yeni' });
  // Read through the other service, which knows nothing of the first one's memory: the store still
  // holds version 1 with its own content.
  expect(storageService.getVersionObject('content', 1)).toEqual({ title: 'Eski' });
});
