import { orderedItemsOf, plainValuesOf, type ContentLanguage } from './cmsContent';
import { getCurrentContent } from './currentContent';

/** A list that the content numbers by key: the text of every `<key>.…`, in the content's order, from whichever group. */
export function getTextsBelow(key: string, language: ContentLanguage): string[] {
  const rows = Object.values(getCurrentContent()).flatMap(group => [
    ...orderedItemsOf(group).map(([name, item]) => [name, item[language]] as const),
    ...plainValuesOf(group),
  ]);
  const texts = new Map(rows.filter(([name]) => name.startsWith(`${key}.`)));
  return [...texts.values()].flatMap(text => (text ? String(text) : []));
}
