export interface Selection {
  start: number;
  end: number;
}

export interface Entry {
  text: string;
  caret: number;
}

/** A field as the member's edit has left it, before any format or mask. */
export interface TextEdit extends Entry {
  before: string;
  /** What was typed or pasted; empty for a deletion. */
  inserted: string;
  /** What was deleted stood before the caret, not behind it. */
  isBackspace?: boolean;
}

/** A text field reports only its new text. The selection before the edit tells apart runs of equal characters. */
export function findEdit(before: string, text: string, selection: Selection): TextEdit {
  let tail = 0;
  const longestTail = Math.min(before.length - selection.end, text.length);
  while (tail < longestTail && before.at(-1 - tail) === text.at(-1 - tail)) tail++;

  const caret = text.length - tail;
  let head = 0;
  while (head < Math.min(selection.start, caret) && before[head] === text[head]) head++;

  const inserted = text.slice(head, caret);
  return { before, text, caret, inserted, isBackspace: !inserted && selection.start > caret };
}

/** Takes an edit back. */
export const refuse = ({ before, caret, inserted }: TextEdit): Entry => ({
  text: before,
  caret: caret - inserted.length,
});

const SEPARATOR = /[ .,/]/;

/** Finds the caret's place again after a format has dropped characters and moved separators. */
function caretAfterFormat({ text, caret }: Entry, formatted: string): number {
  if (caret === text.length) return formatted.length;
  let place = 0;
  for (const character of text.slice(0, caret)) {
    let next = place;
    while (formatted[next] !== character && SEPARATOR.test(formatted.charAt(next))) next++;
    if (formatted[next] === character) place = next + 1;
  }
  // The format has filled an empty whole part with a 0, which the next digit replaces.
  return text.startsWith(',') && formatted.startsWith('0,') ? Math.max(place, 1) : place;
}

/** An edit whose text a format has turned into `text`. */
export const reformatted = (edit: Entry, text: string): Entry => ({ text, caret: caretAfterFormat(edit, text) });
