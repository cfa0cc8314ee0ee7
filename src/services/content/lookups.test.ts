/*
 * Checks the two ways to read content, by key across all groups and as the list of one group,
 * against the same stored data. The last test covers stored data that cannot serve as content.
 */
import { storageService } from '../storageService';
import { clearFlatMapCache } from './currentContent';
import { getFlatMap, lookUpEntry } from './flatMap';
import { getOrderedItems } from './getOrderedItems';

/**
 * `q1` is in two groups, `twice` repeats within one and `half` has no English text. The null
 * element and the null group must be passed over without an error.
 */
const CONTENT = {
  faq: {
    orderedItems: [
      { q1: { tr: 'Soru', eng: 'Question', descTr: 'Yanıt', imageEng: 'a.svg' } },
      { twice: { tr: 'İlk', eng: 'First' } },
      { twice: { tr: 'Son', eng: 'Last' } },
      { half: { tr: 'Yarım', descTr: 'Açıklama', tagsTr: ['a', 'b'] } },
      null,
    ],
  },
  categories: { orderedItems: [{ q1: { tr: 'Kategori', eng: 'Category' } }] },
  values: { item: { plain: 'Düz metin', score: 1511, nothing: 'null' } },
  broken: null,
};

function store(content: string | object) {
  storageService.setVersionedItem('content', 1, content);
  // Parsed content is kept in memory, so without this a test would read what an earlier one
  // stored.
  clearFlatMapCache();
}

// `q1` mixes two groups: `categories` comes later and replaces the text, while `desc` remains from
// `faq` because the later item has none. `half` gets no value, as it lacks `eng`.
it.each([
  ['tr', 'q1', { value: 'Kategori', desc: 'Yanıt' }],
  ['eng', 'q1', { value: 'Category', image: 'a.svg' }],
  ['tr', 'twice', { value: 'Son' }],
  ['tr', 'half', { desc: 'Açıklama' }],
  ['eng', 'plain', { value: 'Düz metin' }],
  ['tr', 'score', { value: '1511' }],
  ['tr', 'nothing', { value: 'null' }],
  ['tr', ' q1', {}],
  ['tr', 'E100', {}],
] as const)('finds in %s the entry of "%s"', (language, key, entry) => {
  store(CONTENT);
  expect(lookUpEntry(getFlatMap(), language, key)).toEqual(entry);
});

it('lists a group in its order, with its own texts and its repeated keys', () => {
  store(CONTENT);
  expect(getOrderedItems('faq')).toEqual([
    { key: 'q1', title: 'Soru', desc: 'Yanıt' },
    { key: 'twice', title: 'İlk' },
    { key: 'twice', title: 'Son' },
    { key: 'half', title: 'Yarım', desc: 'Açıklama', tags: 'a,b' },
  ]);
  // An item without any field in the language still keeps its place in the list, with its key
  // alone.
  expect(getOrderedItems('faq', 'eng').at(-1)).toEqual({ key: 'half' });
  expect(['values', 'broken', 'unknown'].flatMap(group => getOrderedItems(group))).toEqual([]);
});

// One text is broken JSON and the others parse but hold no group. The lookups do not load the
// built-in copy themselves, so it has to be in place before they run.
it.each(['{"faq":', '[]', '7', '{}'])('reads the built-in copy when storage holds %s', text => {
  store(text);
  expect(getOrderedItems('krssorulari')[0]).toEqual({ key: 'KONUT', title: 'Konut Kredisi' });
  expect(lookUpEntry(getFlatMap(), 'tr', 'E095').value).toMatch(/^Son 3 şifrenizden/);
});
