import { isRecord } from '../isRecord';

/** The names that the content gives its two languages. */
export type ContentLanguage = 'tr' | 'eng';

/** `tr` and `eng`, and pairs of further fields such as `descTr` and `descEng`. */
export type CmsItem = Record<string, string | string[] | null | undefined>;

export interface CmsGroup {
  /** Each element holds exactly one item under its key. A key may repeat. */
  orderedItems?: Record<string, CmsItem>[];
  /** One value for both languages. */
  item?: Record<string, string | number | boolean | null>;
}

export type CmsContent = Record<string, CmsGroup>;

/** Without a single group there is nothing to show: such content has not come, and would hide the built-in copy. */
export const isContent = (value: unknown): value is CmsContent =>
  isRecord(value) && Object.values(value).some(isRecord);

/** The paired fields of an item in one language. */
export interface CmsFields {
  desc?: string;
  /** A path that follows `OBJECT_STORAGE_API_BASE_URL` as it stands. */
  image?: string;
  detail?: string;
  terms?: string;
  link?: string;
  date?: string;
  [field: string]: string | undefined;
}

/** How the files of `builtIn/` write an item. */
export type BuiltInItem = [
  key: string,
  tr: string,
  eng: string,
  fields?: Partial<Record<`${'desc' | 'image' | 'detail' | 'terms' | 'link' | 'date'}${'Tr' | 'Eng'}`, string>>,
];

// The content is the server's and stays stored: a malformed group or item is passed over, not left to break each start.

export function orderedItemsOf(group: CmsGroup | undefined): [key: string, item: CmsItem][] {
  const elements = Array.isArray(group?.orderedItems) ? group.orderedItems : [];
  return elements.flatMap(element => Object.entries(element ?? {}).slice(0, 1)).filter(([, item]) => isRecord(item));
}

export function plainValuesOf(group: CmsGroup | undefined): [key: string, text: string][] {
  return Object.entries(group?.item ?? {}).flatMap(([key, value]) => (value == null ? [] : [[key, String(value)]]));
}
