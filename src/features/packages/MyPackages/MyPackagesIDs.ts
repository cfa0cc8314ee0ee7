/*
 * Holds the element ids of the owned packages page, its cards and its sheets, mostly as fixed
 * strings.
 */
import { ElementIDs, fixedID } from '@/components/elementIds/elementIds';

const SHEET = 'my-packages-bottom-sheet';

export const MyPackagesIDs = {
  tab: (key: string) => ElementIDs.tab('MyPackages', key),
  list: fixedID('my-packages-list'),
  empty: 'my-packages-empty',
  button: fixedID('packages-button'),
  card: (id: number) => fixedID(`my-packages-list-${id}`),
  // Contains the package id, not the list position, so it stays with its package when the order
  // changes; MyPackages.test.tsx presses cards by this string.
  cardButton: (id: number) => fixedID(`my-packages-products-package-button-${id}`),
  sheet: fixedID(SHEET),
  sheetContent: fixedID(`${SHEET}_container`),
  sheetTitle: fixedID(`${SHEET}_main_title`),
  option: fixedID('bottom-sheet-options-0'),
  optionTitle: fixedID(`${SHEET}_option_title_0`),
  warningSheet: fixedID(`${SHEET}-regularReportExists-false`),
  warningTitle: fixedID('regular-report-not-exists_main_title'),
};
