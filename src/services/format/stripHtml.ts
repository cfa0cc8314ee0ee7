const STEPS: [RegExp, string][] = [
  [/<\/?(script|style)[^>]*>/gi, ''],
  [/<br\s*\/>/gi, '\n'],
  [/<\/?p[^>]*>/gi, '\n'],
  [/<li[^>]*>/gi, '• '],
  [/<\/?[uo]l[^>]*>/gi, '\n'],
  [/<[^>]*>/g, ''],
  [/\n{2,}/g, '\n\n'],
];

/** The plain text of a consent, with its paragraphs and bullets. It is drawn as text, never as markup. */
export const stripHtml = (html = '') =>
  STEPS.reduce((text, [pattern, replacement]) => text.replace(pattern, replacement), html).trim();
