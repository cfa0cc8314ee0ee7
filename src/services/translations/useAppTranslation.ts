import { useSyncExternalStore } from 'react';

import type { ContentLanguage } from '../content/cmsContent';
import { getFlatMap, lookUpEntry, type CmsEntry, type CmsFlatMap } from '../content/flatMap';
import { contentLanguage, i18n, t, type Translate } from './i18n';

export interface AppTranslation {
  /** The text of a key. */
  t: Translate;
  /** The text of a key with its description, image and other fields. */
  c: (key: string) => CmsEntry;
  lang: ContentLanguage;
  ready: boolean;
}

let current: { revision: number; flatMap: CmsFlatMap; translation: AppTranslation } | undefined;

function getTranslation() {
  const flatMap = getFlatMap();
  if (current?.revision !== i18n.revision || current.flatMap !== flatMap) {
    const lang = contentLanguage();
    // New functions for new texts: the compiler keeps what a view drew for as long as they stay the same.
    const translation: AppTranslation = {
      t: (key, values) => t(key, values),
      c: key => lookUpEntry(flatMap, lang, key),
      lang,
      ready: true,
    };
    current = { revision: i18n.revision, flatMap, translation };
  }
  return current.translation;
}

export function useAppTranslation() {
  return useSyncExternalStore(i18n.subscribe, getTranslation);
}
