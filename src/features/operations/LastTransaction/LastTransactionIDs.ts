/*
 * Identifiers for the elements of the transaction list, its period picker and its filter button,
 * some derived from the screen name and others fixed strings that do not depend on it.
 */
import { ElementIDs, fixedID } from '@/components/elementIds/elementIds';

const SCREEN = 'LastTransaction';

export const LastTransactionIDs = {
  list: ElementIDs.list(SCREEN, 'lastTransactionList'),
  errorText: ElementIDs.text(SCREEN, 'errorText'),
  periodSheet: ElementIDs.modal(SCREEN, 'period_combo_sheet'),
  periodOptions: 'last_transaction_period_select',
  periodButton: fixedID('last_transaction_item_selector_button'),
  periodText: ElementIDs.text(SCREEN, 'TransactionCount'),
  filterButton: fixedID('last_transaction_filter_button'),
};
