import { CMS_CONTENT_FALLBACK } from '@/services/content/builtIn';
import { clearFlatMapCache, provideBuiltInContent } from '@/services/content/currentContent';
import { i18n } from '@/services/translations/i18n';

/** The built-in texts in Turkish, ready at once, as they are when a first start has ended. */
export function resetTexts() {
  provideBuiltInContent(CMS_CONTENT_FALLBACK);
  clearFlatMapCache();
  i18n.changeLanguage('tr');
  i18n.addContent(CMS_CONTENT_FALLBACK);
}
