import { CMS_CONTENT_FALLBACK } from '@/services/content/builtIn';
import { orderedItemsOf, type CmsContent, type CmsItem } from '@/services/content/cmsContent';

/** The built-in content, with some fields of some items changed. */
export const contentWith = (changes: Record<string, CmsItem>): CmsContent =>
  Object.fromEntries(
    Object.entries(CMS_CONTENT_FALLBACK).map(([name, group]) => [
      name,
      { ...group, orderedItems: orderedItemsOf(group).map(([key, item]) => ({ [key]: { ...item, ...changes[key] } })) },
    ]),
  );

const leadingTo = (link: string) => ({ linkTr: link, linkEng: link });

/** As an operator would have edited it: the financial fit is on sale, and campaigns lead to what they offer. */
export const SERVED_CONTENT = contentWith({
  'financialfit.isactive': { tr: 'True', eng: 'True' },
  'campaigns.2.specialoffers': leadingTo('/paket'),
  'campaigns.3.compass': leadingTo('/solo'),
  'campaigns.corporate.1.cheques': leadingTo('/solo'),
  'campaigns.corporate.2.partners': leadingTo('/paket'),
});
