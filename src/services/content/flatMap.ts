/*
 * Flattens the whole content into maps by key, so that a text is found without knowing its group.
 * `getFlatMap` builds the maps on first use and keeps them for as long as the current content is
 * the same object; `lookUpEntry` reads one key from them in one language. Groups share one space
 * of names, so a later text replaces an earlier one of the same name.
 */
import { isRecord } from '../isRecord';
import {
  orderedItemsOf,
  plainValuesOf,
  type CmsContent,
  type CmsFields,
  type CmsItem,
  type ContentLanguage,
} from './cmsContent';
import { getCurrentContent } from './currentContent';

export interface CmsEntry extends CmsFields {
  value?: string;
}

export interface CmsFlatMap {
  /** An item's two texts as JSON under its key, and each of its fields under `<key>.<field>`. */
  texts: Map<string, string>;
  /** The same texts by what stands before their last dot, so that no lookup scans them all. */
  fields: Map<string, [name: string, text: string][]>;
}

function flatten(content: CmsContent) {
  const texts = new Map<string, string>();
  for (const group of Object.values(content)) {
    for (const [key, item] of orderedItemsOf(group)) {
      // An item with only one of the languages gets no text under its own key, but its fields are
      // still added below.
      if ('tr' in item && 'eng' in item) texts.set(key, JSON.stringify({ tr: item.tr, eng: item.eng }));
      for (const [field, value] of Object.entries(item)) {
        // In lower case `descTr` of `q1` becomes `q1.desctr`, whose end matches the language code
        // `tr` in `lookUpEntry`.
        const name = `${key}.${field.toLowerCase()}`;
        if (Array.isArray(value)) value.forEach((element, index) => texts.set(`${name}.${index}`, String(element)));
        else if (value != null) texts.set(name, String(value));
      }
    }
    for (const [key, text] of plainValuesOf(group)) texts.set(key, text);
  }
  return texts;
}

function buildFlatMap(content: CmsContent): CmsFlatMap {
  const texts = flatten(content);
  const fields: CmsFlatMap['fields'] = new Map();
  for (const [name, text] of texts) {
    // Cutting at the last dot puts `q1.desctr` under `q1`, but the list element `half.tagstr.0`
    // under `half.tagstr`, so lists stay out of the entry of `half`.
    const dot = name.lastIndexOf('.');
    if (dot < 0) continue;
    const key = name.slice(0, dot);
    const siblings = fields.get(key) ?? [];
    siblings.push([name.slice(dot + 1).toLowerCase(), text]);
    fields.set(key, siblings);
  }
  return { texts, fields };
}

let cached: { content: CmsContent; flatMap: CmsFlatMap } | undefined;

export function getFlatMap() {
  const content = getCurrentContent();
  // Compared by identity: content changed in place would go on giving the old maps.
  if (cached?.content !== content) cached = { content, flatMap: buildFlatMap(content) };
  return cached.flatMap;
}

function readValue(text: string, language: ContentLanguage) {
  try {
    const pair: unknown = JSON.parse(text);
    // A plain value can be valid JSON as well: "1511" and "null" parse, but to no record, so the
    // text itself is the value.
    if (!isRecord(pair)) return text;
    return (pair as CmsItem)[language]?.toString();
  } catch {
    return text;
  }
}

/** What screens know as `c(key)`. There is no fallback from one language to the other. */
export function lookUpEntry({ texts, fields }: CmsFlatMap, language: ContentLanguage, key: string): CmsEntry {
  const text = texts.get(key);
  const entry: CmsEntry = text ? { value: readValue(text, language) } : {};
  for (const [name, value] of fields.get(key) ?? []) {
    // For `tr`, `desctr` gives `desc`. The bare field `tr` is left out because cutting its suffix
    // would leave an empty name.
    if (name !== language && name.endsWith(language)) entry[name.slice(0, -language.length)] = value;
  }
  return entry;
}
