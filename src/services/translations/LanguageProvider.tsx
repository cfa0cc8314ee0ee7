/*
 * Feeds content into the i18n bundles and hands the current language to the views below. On mount
 * one promise loads the stored or built-in texts; the effect on the store's content waits for it,
 * adds the newer texts and only then lets the children draw. The language itself lives in i18n,
 * outside React, and is read through a subscription.
 */
import { createContext, use, useEffect, useLayoutEffect, useState, useSyncExternalStore, type ReactNode } from 'react';

import { log } from '@/platform/log/log';
import { setPageLanguage } from '@/platform/pageTitle/pageTitle';
import { useAppSelector } from '@/store/hooks';

import { getStoredContent, loadBuiltInContent } from '../content/currentContent';
import { STORAGE_KEYS, storageService } from '../storageService';
import { DEFAULT_LANGUAGE, i18n, type Language } from './i18n';

const LanguageContext = createContext({ language: DEFAULT_LANGUAGE, changeLanguage: (_code: Language) => {} });

export const useLanguage = () => use(LanguageContext);

/**
 * i18n ignores a code that is already current, but the storage is written either way, so both
 * agree after each call.
 */
function changeLanguage(code: Language) {
  i18n.changeLanguage(code);
  storageService.setItem(STORAGE_KEYS.LANGUAGE, code);
}

async function buildFirstBundles() {
  try {
    i18n.addContent(getStoredContent() ?? (await loadBuiltInContent()));
  } catch (error) {
    // Swallowing the error lets firstBundles resolve, so the children are still drawn, with own
    // texts or bare keys.
    log.error('The built-in texts could not be loaded:', error);
  }
}

/** Keeps the translations in step with the content, and draws nothing until they are there. Each start is in Turkish. */
export function LanguageProvider({ children }: { children: ReactNode }) {
  const content = useAppSelector(state => state.content.data);
  const language = useSyncExternalStore(i18n.subscribe, () => i18n.language);
  // The initializer keeps one promise per mount, so later content waits for the same load instead
  // of starting another.
  const [firstBundles] = useState(buildFirstBundles);
  const [isReady, setIsReady] = useState(false);

  // i18n outlives an unmount, so a new mount would otherwise go on in the language chosen before.
  useLayoutEffect(() => changeLanguage(DEFAULT_LANGUAGE), []);

  useEffect(() => setPageLanguage(language), [language]);

  useEffect(() => {
    // The server's texts go over the built-in ones, also when they arrive before them.
    void firstBundles.then(() => {
      // Texts first, then readiness: the other order could draw children with bare keys.
      if (content) i18n.addContent(content);
      setIsReady(true);
    });
  }, [firstBundles, content]);

  return isReady ? <LanguageContext value={{ language, changeLanguage }}>{children}</LanguageContext> : null;
}
