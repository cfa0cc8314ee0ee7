import { isScreenName } from '@/navigation/screenNames';
import type { OrderedItem } from '@/services/content/getOrderedItems';

/** The content names a screen as if it were a site: "https://Packages/all?tab=1" is `Packages`. */
export function deriveScreenName(link?: string) {
  const address = (link ?? '').replace(/^(https?:\/{1,2})?\/?/i, '').trim();
  const [name = ''] = address.split(/[/?#]/);
  return isScreenName(name) ? name : undefined;
}

const rankOf = ({ key }: OrderedItem) => Number(/\.(\d+)$/.exec(key)?.[1] ?? 0);

/** The items that lead somewhere, in the order of the numbers that end their keys. */
export function quickActionsOf(items: OrderedItem[]) {
  return [...items]
    .sort((a, b) => rankOf(a) - rankOf(b))
    .flatMap(({ key, title = '', desc = '', link }) => {
      const navigateTo = deriveScreenName(link);
      return navigateTo ? [{ key, title, desc, navigateTo }] : [];
    });
}
