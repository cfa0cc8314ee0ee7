/*
 * Reads one group straight from the current content and reduces its items to the fields of one
 * language; an unknown or malformed group gives an empty list.
 */
import { contentLanguage } from '../translations/i18n';
import { orderedItemsOf, type CmsFields, type CmsItem, type ContentLanguage } from './cmsContent';
import { getCurrentContent } from './currentContent';

export interface OrderedItem extends CmsFields {
  key: string;
  title?: string;
}

const FIELD_SUFFIX = { tr: 'Tr', eng: 'Eng' };

/**
 * For `tr`, `tr` becomes `title`, `descTr` becomes `desc`, and `imageEng` is left out. A list is
 * joined with commas, so `tagsTr: ['a', 'b']` gives `tags: 'a,b'`.
 */
function extractFields(key: string, item: CmsItem, language: ContentLanguage) {
  const suffix = FIELD_SUFFIX[language];
  const fields: OrderedItem = { key };
  for (const [field, value] of Object.entries(item)) {
    if (value == null) continue;
    if (field === language) fields.title = String(value);
    else if (field.endsWith(suffix)) fields[field.slice(0, -suffix.length).toLowerCase()] = String(value);
  }
  return fields;
}

/** One group of the content as a list, in its order and with its repeated keys. */
export function getOrderedItems(groupKey: string, language = contentLanguage()): OrderedItem[] {
  return orderedItemsOf(getCurrentContent()[groupKey]).map(([key, item]) => extractFields(key, item, language));
}
