import { getOrderedItems } from '@/services/content/getOrderedItems';

/**
 * The periods of the movements' filter, each under its code ("3-m"). They are read once, when this file is loaded, so
 * only a screen may import it: a store section is loaded before there is any content.
 * @public The list of last movements will read it.
 */
export const LAST_TRANSACTION_PERIOD = {
  periods: getOrderedItems('lasttransaction.periodselection').map(({ title = '', desc = '' }) => ({
    key: desc,
    value: title,
  })),
};
