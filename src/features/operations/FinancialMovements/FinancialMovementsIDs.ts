/*
 * Keeps the element ids of the purchase list in one place, for the page, its header and its rows
 * to share.
 */
import { fixedID } from '@/components/elementIds/elementIds';

export const FinancialMovementsIDs = {
  list: fixedID('financial_movements_list'),
  // The index keeps the rows apart: the fourth one, with index 3, gets
  // `financial_movements_list_item_3`.
  row: (index: number) => fixedID(`financial_movements_list_item_${index}`),
  empty: 'financial_movements_empty',
  packagesButton: fixedID('financial_movements_packages_group_button'),
  dateSheet: 'financial_movements_bottom_sheet_date',
  orderSheet: 'financial_movements_bottom_sheet_order',
  dateButton: fixedID('financial_movements_date_filter'),
  dateText: fixedID('financial_movements_date_filter_val'),
  filterButton: fixedID('financial_movements_navigate_filter_button'),
  orderButton: fixedID('financial_movements_order'),
};
