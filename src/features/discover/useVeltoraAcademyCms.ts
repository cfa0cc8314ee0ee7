import { getOrderedItems } from '@/services/content/getOrderedItems';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ALL_CATEGORY, type AcademyCategory, type AcademyContentItem } from './academyArticles';

/** The three groups share their keys, so each is read by its group: `c(key)` would mix them. */
export function useVeltoraAcademyCms() {
  const { lang } = useAppTranslation();
  const contents: AcademyContentItem[] = getOrderedItems('veltoraacademy.contents', lang).map((item, index) => ({
    ...item,
    index,
  }));
  const contentCategories: AcademyCategory[] = getOrderedItems('veltoraacademy.contents.categories', lang);
  const offered: AcademyCategory[] = getOrderedItems('veltoraacademy.content.filter.categories', lang);

  return {
    contents,
    contentCategories,
    filterCategories: [ALL_CATEGORY, ...offered],
    /** The first of that key, unless `index` names another. */
    getContentByKey(key?: string, index?: number) {
      const matches = contents.filter(article => article.key === key);
      return matches.find(article => article.index === index) ?? matches[0];
    },
  };
}
