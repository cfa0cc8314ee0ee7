import { ROLE_PAGE_MAPPING_FALLBACK } from '@/navigation/roles';
import { getShownAlert } from '@/platform/alert/alert';
import { CMS_CONTENT_FALLBACK } from '@/services/content/builtIn';
import { clearFlatMapCache } from '@/services/content/currentContent';
import { getOrderedItems } from '@/services/content/getOrderedItems';
import { defaultStorageService, storageService } from '@/services/storageService';
import type { Backend } from '@backend/startBackend';
import { connectBackend } from '@test/connectBackend';
import { createTestStore } from '@test/createTestStore';
import { setConnected } from '@test/platform/connectivity/connectivity';

import { initializeAppData } from './initializeAppData';

const METADATA = '/metadata/all';
const VERSION = '/cache/cms-version';
const DATA = '/cache/cms';

const contentSaying = (tr: string) => ({ news: { orderedItems: [{ headline: { tr, eng: tr } }] } });

async function start() {
  const store = createTestStore();
  clearFlatMapCache();
  expect(await initializeAppData(store.dispatch)).toEqual({ success: true });
  return store.getState();
}

it('asks for the metadata, then for the content, and for the content again only when it has changed', async () => {
  const backend = await connectBackend({ sealActive: true, content: contentSaying('İlk') });
  expect((await start()).secureSdk.sdkEnabled).toBe(true);
  expect(backend.requests(METADATA)[0]?.body).toMatchObject({
    neededMetadataList: [{ key: '175' }, { key: 'SEAL_ACTIVE' }],
  });

  await start();
  expect(backend.requests().map(({ path }) => path)).toEqual([METADATA, VERSION, DATA, METADATA, VERSION]);

  backend.world.content = contentSaying('Yeni');
  const { content } = await start();
  expect(getOrderedItems('news')[0]?.title).toBe('Yeni');
  expect(content.version).toBe(storageService.getStringItem('content_version'));
});

it.each<[string, (backend: Backend) => void]>([
  ['the version is a text', backend => backend.answer(VERSION, { cmsVersion: '8' })],
  ['the version request fails', backend => backend.fail(VERSION)],
  ['the content request is dropped', backend => backend.drop(DATA)],
  ['the content is null', backend => backend.answer(DATA, { cmsData: null })],
  ['the content is a list', backend => backend.answer(DATA, { cmsData: [] })],
  ['the content has no group', backend => backend.answer(DATA, { cmsData: {} })],
])('takes the stored content, or else the built-in, when %s', async (_name, spoil) => {
  spoil(await connectBackend());
  expect((await start()).content).toEqual({ version: '0', data: CMS_CONTENT_FALLBACK });
  expect(storageService.getStringItem('content')).toBeUndefined();

  storageService.setVersionedItem('content', 7, contentSaying('Eski'));
  expect((await start()).content).toEqual({ version: '7', data: contentSaying('Eski') });
});

const STORED = { 3: ['Stored'] };

it.each([
  [{ roleMenuList: [] }, {}],
  [
    {
      roleMenuList: [
        { role: 6, menuList: ['A'] },
        null,
        { role: 0, menuList: ['B'] },
        { role: 7 },
        { role: 6, menuList: ['C'] },
      ],
    },
    { 6: ['C'] },
  ],
  [{ hataKodu: 'E100', roleMenuList: [{ role: 8, menuList: ['D'] }] }, { 8: ['D'] }],
  [{ hataKodu: 'E100' }, STORED],
])('reads and keeps the role limits of the reply %j', async (reply, mapping) => {
  (await connectBackend()).answer(METADATA, reply);
  defaultStorageService.setItem('rolePageMapping', STORED);
  expect((await start()).rolePageMapping.mapping).toEqual(mapping);
  expect(defaultStorageService.getObjectItem('rolePageMapping')).toEqual(mapping);
});

it('starts offline with the built-in role limits, which it does not store', async () => {
  const backend = await connectBackend();
  backend.drop('*');
  setConnected(false);
  expect((await start()).rolePageMapping.mapping).toEqual(ROLE_PAGE_MAPPING_FALLBACK);
  expect(defaultStorageService.getStringItem('rolePageMapping')).toBeUndefined();
  expect(backend.requests().map(({ path }) => path)).toEqual([VERSION]);
  expect(getShownAlert()?.title).toBe('Bağlantı Problemi');
});
