/*
 * Turns the academy content into what a filterable, sortable list needs: its rows, whether a
 * filter is on, and a sheet with options for each choice. Only the two chosen keys are state;
 * category and rows are worked out again at each render, so new content or another language needs
 * no syncing.
 */
import { useState } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ALL_CATEGORY, listArticles, NEWEST_FIRST, SORT_OPTIONS } from '../academyArticles';
import { useVeltoraAcademyCms } from '../useVeltoraAcademyCms';

export function useVeltoraAcademyContent(openedWith?: string) {
  const { t } = useAppTranslation();
  const { contents, filterCategories } = useVeltoraAcademyCms();
  // `openedWith` is just the starting value: a different one passed later does not move the
  // filter.
  const [chosenKey, chooseFilter] = useState(openedWith);
  const [sortKey, chooseSort] = useState(NEWEST_FIRST);
  const filterSheet = useSheet();
  const sortSheet = useSheet();
  // The home has categories of its own, which the filter need not know.
  const category = filterCategories.find(({ key }) => key === chosenKey) ?? ALL_CATEGORY;

  return {
    articles: listArticles(contents, category.key, sortKey),
    isFiltered: category.key !== ALL_CATEGORY.key,
    filter: {
      sheet: filterSheet,
      options: filterCategories.map(({ key, title = '' }) => ({ key, value: title })),
      selectedKey: category.key,
      onSelect: ({ key }: { key: string }) => chooseFilter(key),
    },
    sort: {
      sheet: sortSheet,
      options: SORT_OPTIONS.map(({ key, title }) => ({ key, value: t(title) })),
      selectedKey: sortKey,
      onSelect: ({ key }: { key: string }) => chooseSort(key),
    },
  };
}
