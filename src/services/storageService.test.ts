import { onboardingStorageService, storageService } from './storageService';

it('gives a versioned item for its own version only', () => {
  storageService.setVersionedItem('content', 12, { title: 'Merhaba' });

  expect(storageService.getVersionObject('content', 12)).toEqual({ title: 'Merhaba' });
  expect(storageService.getVersionObject('content', 13)).toBeUndefined();
  expect(storageService.getStringItem('content_version')).toBe('12');
});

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
