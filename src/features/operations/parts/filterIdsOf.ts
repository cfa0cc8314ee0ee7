/*
 * Derives the element ids of the filter controls from the screen's name, so each screen's ids
 * differ.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';

export const filterIdsOf = (screen: string) => ({
  filterButton: ElementIDs.button(screen, 'FilterButton'),
  clearFilterButton: ElementIDs.button(screen, 'ClearFilterButton'),
  clearFilterText: ElementIDs.text(screen, 'ClearFilterText'),
});
