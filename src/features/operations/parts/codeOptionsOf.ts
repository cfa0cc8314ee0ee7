import type { ContentLanguage } from '@/services/content/cmsContent';
import { getOrderedItems } from '@/services/content/getOrderedItems';

/** The choices of a content group in which each item's description is its code. */
export const codeOptionsOf = (group: string, lang: ContentLanguage) =>
  getOrderedItems(group, lang).map(({ title = '', desc = '' }) => ({ key: desc, value: title }));
