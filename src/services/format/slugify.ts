/**
 * Turns a text, such as a title, into a slug by a fixed chain of steps, each working on the result
 * of the one before. Turkish letters become plain ones first, so that lower-casing and the
 * optional ASCII-only filter meet letters they can handle. Underscores then become blanks, the
 * ends are trimmed, and blanks become the replacement, whose runs shrink to one: "_Ödeme  Planı_"
 * gives "odeme-plani". Nothing given yields an empty slug.
 */
type LocaleMap = Partial<Record<string, string>>;

// prettier-ignore
const defaultLocaleMap: LocaleMap = {
  ç: 'c', ğ: 'g', ı: 'i', ö: 'o', ş: 's', ü: 'u',
  Ç: 'c', Ğ: 'g', İ: 'I', Ö: 'o', Ş: 's', Ü: 'u',
};

const turkishCharsRegex = /[çÇğĞıİöÖşŞüÜ]/g;
const removeCharPatternRegex = /[^\w\s-]/g;
const replaceUnderscoreRegex = /_/g;
const replaceSpacesRegex = /\s+/g;
const removeDuplicatesRegex = /[-/\\^$*+?.()|[\]{}]/g;

interface SlugOptions {
  /** `null` leaves the Turkish letters as they are. */
  localeMap?: LocaleMap | null;
  toLowerCase?: boolean;
  replacement?: string;
  removeCharPattern?: boolean;
  replaceUnderscore?: boolean;
  replaceSpaces?: boolean;
  removeDuplicates?: boolean;
}

export function convertToLocale({ text, localeMap }: { text?: string | null; localeMap?: LocaleMap }): string {
  return (text ?? '').replace(turkishCharsRegex, letter => (localeMap ?? defaultLocaleMap)[letter] ?? letter);
}

export function slugify(text?: string | null, options: SlugOptions = {}): string {
  const {
    localeMap = defaultLocaleMap,
    toLowerCase = true,
    replacement = '-',
    removeCharPattern = false,
    replaceUnderscore = true,
    replaceSpaces = true,
    removeDuplicates = true,
  } = options;

  let slug = localeMap ? convertToLocale({ text, localeMap }) : (text ?? '');
  // Not by Turkish rules: "I" must become "i", or the slug would hold a Turkish letter again.
  if (toLowerCase) slug = slug.toLowerCase();
  // `\w` knows ASCII letters only, so a Turkish letter left by a `null` map is dropped here.
  if (removeCharPattern) slug = slug.replace(removeCharPatternRegex, '');
  if (replaceUnderscore) slug = slug.replace(replaceUnderscoreRegex, ' ');
  slug = slug.trim();
  // A function, so that a "$" in the replacement is taken literally.
  if (replaceSpaces) slug = slug.replace(replaceSpacesRegex, () => replacement);
  // "a - b" has become "a---b" by now and ends as "a-b". An empty replacement has no runs to
  // shrink.
  if (removeDuplicates && replacement) {
    const runs = new RegExp(`(?:${replacement.replace(removeDuplicatesRegex, '\\$&')})+`, 'g');
    slug = slug.replace(runs, () => replacement);
  }
  return slug;
}
