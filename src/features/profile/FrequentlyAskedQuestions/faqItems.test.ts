/*
 * Checks how questions are joined with categories and then found, and that the filters of the
 * built-in content lead to questions.
 */
import { getOrderedItems } from '@/services/content/getOrderedItems';

import { faqItemsOf, matchingFaqItems } from './faqItems';

/**
 * q2 has no category and falls out, yet q3 keeps id 2, as ids are given before that. The
 * categories stand in another order to show that keys join the lists.
 */
const items = faqItemsOf(
  [
    { key: 'q1', title: 'KREDİ NOTU nedir?', desc: 'Bir sayıdır.' },
    { key: 'q2', title: 'Sınıfsız', desc: 'Kredi notu' },
    { key: 'q3', title: 'Rapor', desc: 'Sıkça kredi notu sorulur.' },
  ],
  [
    { key: 'q3', title: 'Risk Raporu' },
    { key: 'q1', title: 'Kredi Notu' },
  ],
);

it.each([
  [{ search: '' }, [0, 2]],
  [{ search: 'kredi notu' }, [0, 2]],
  [{ search: 'sikca' }, [2]],
  [{ search: 'not', category: 'Risk Raporu' }, [2]],
  [{ search: 'çek' }, []],
])('finds for %j the questions %j', (wanted, ids) => {
  expect(matchingFaqItems(items, wanted).map(({ id }) => id)).toEqual(ids);
});

it.each(['tr', 'eng'] as const)('has a built-in question behind every filter in %s', language => {
  const list = (name: string) => getOrderedItems(`helpcontactus.${name}`, language);
  const builtIn = faqItemsOf(list('faq'), list('faq.categories'));
  // The first filter is left out; each of the others must be some question's category.
  const [, ...filters] = list('faq.filter.categories');
  expect(builtIn).toHaveLength(list('faq').length);
  expect(filters.filter(({ title }) => !builtIn.some(({ category }) => category === title))).toEqual([]);
});
