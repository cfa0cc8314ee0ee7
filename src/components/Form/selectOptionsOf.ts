import type { SelectOption } from './SelectOption';

/** The choices of a list that the server sent. An entry without a label is left out, since nobody could choose it. */
export function selectOptionsOf<Entry>(entries: Entry[] | undefined, toOption: (entry: Entry) => SelectOption) {
  if (!Array.isArray(entries)) return [];
  return entries
    .filter(Boolean)
    .map(toOption)
    .filter(({ value }) => typeof value === 'string');
}
