/*
 * Keeps the search text and the category of the question page and works out the questions to show
 * on each render.
 */
import { useEffect, useState } from 'react';

import { getOrderedItems } from '@/services/content/getOrderedItems';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { faqItemsOf, matchingFaqItems } from './faqItems';

const SEARCH_DELAY_MS = 300;

export function useFrequentlyAskedQuestions() {
  const { t, lang } = useAppTranslation();
  // Is both the filter's first value and the sign that none is set, so it is compared by text.
  const all = t('helpcontactus.faq.categories.all');
  const [typed, setTyped] = useState('');
  const [search, setSearch] = useState('');
  const [filter, setFilter] = useState(all);

  useEffect(() => {
    const wait = setTimeout(() => setSearch(typed), SEARCH_DELAY_MS);
    // A new keystroke cancels the running wait: typing at 0 and 200 ms gives one search, at 500
    // ms.
    return () => clearTimeout(wait);
  }, [typed]);

  const items = faqItemsOf(
    getOrderedItems('helpcontactus.faq', lang),
    getOrderedItems('helpcontactus.faq.categories', lang),
  );
  const isFiltered = filter !== all;

  return {
    data: matchingFaqItems(items, { search, category: isFiltered ? filter : undefined }),
    filters: getOrderedItems('helpcontactus.faq.filter.categories', lang).map(({ title = '' }) => title),
    typed,
    setTyped,
    filter,
    setFilter,
    isFiltered,
  };
}
