import type { OrderedItem } from '@/services/content/getOrderedItems';
import { slugify } from '@/services/format';

export interface FaqItem {
  /** Its place among all questions. */
  id: number;
  question: string;
  answer: string;
  category: string;
}

/** A question's key stands in both lists. One without a category is left out. */
export const faqItemsOf = (questions: OrderedItem[], categories: OrderedItem[]): FaqItem[] =>
  questions.flatMap(({ key, title = '', desc = '' }, id) => {
    const category = categories.find(entry => entry.key === key);
    return category ? [{ id, question: title, answer: desc, category: category.title ?? '' }] : [];
  });

/** The search ignores case and the Turkish letters' marks. */
export function matchingFaqItems(items: FaqItem[], { search, category }: { search: string; category?: string }) {
  const wanted = slugify(search);
  return items
    .filter(item => !category || item.category === category)
    .filter(({ question, answer }) => slugify(question).includes(wanted) || slugify(answer).includes(wanted));
}
