import { orderedItemsOf, plainValuesOf, type CmsContent, type ContentLanguage } from '../content/cmsContent';
import { OWN_TEXTS } from './ownTexts';

export type Language = 'tr' | 'en';
export type Translate = (key: string, values?: Record<string, string | number | null | undefined>) => string;

export const DEFAULT_LANGUAGE: Language = 'tr';

/** They begin with the texts that no content holds, and only ever grow. */
const bundles: Record<Language, Map<string, string>> = {
  tr: new Map(OWN_TEXTS.map(([key, tr]) => [key, tr])),
  en: new Map(OWN_TEXTS.map(([key, , en]) => [key, en])),
};

let language: Language = DEFAULT_LANGUAGE;
let revision = 0;
const listeners = new Set<() => void>();

function announceChange() {
  revision += 1;
  for (const listener of listeners) listener();
}

/** A key is taken whole and comes back when no bundle holds it. A placeholder without a value stays in the text. */
export const t: Translate = (key, values) => {
  const text = bundles[language].get(key) ?? bundles.tr.get(key) ?? key;
  if (!values || !text) return text;
  return text.replace(/\{\{\s*(\w+)\s*\}\}/g, (placeholder, name: string) =>
    Object.hasOwn(values, name) ? String(values[name] ?? '') : placeholder,
  );
};

export const contentLanguage = (): ContentLanguage => (language === 'tr' ? 'tr' : 'eng');

export const i18n = {
  t,
  get language() {
    return language;
  },
  /** Rises whenever `t` may answer differently. */
  get revision() {
    return revision;
  },
  changeLanguage(code: Language) {
    if (code === language) return;
    language = code;
    announceChange();
  },
  addContent(content: CmsContent) {
    for (const group of Object.values(content)) {
      for (const [key, { tr, eng }] of orderedItemsOf(group)) {
        if (tr != null) bundles.tr.set(key, String(tr));
        if (eng != null) bundles.en.set(key, String(eng));
      }
      for (const [key, text] of plainValuesOf(group)) {
        bundles.tr.set(key, text);
        bundles.en.set(key, text);
      }
    }
    announceChange();
  },
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
