import { digitsOf } from '@/services/format';

export interface Selection {
  start: number;
  end: number;
}

export interface Entry {
  text: string;
  caret: number;
  /** The field has put a value of its own in the typed one's place. It is deleted as it stands. */
  isOverruled?: boolean;
}

/** A field as the member's edit has left it, before any format or mask. */
export interface TextEdit extends Entry {
  before: string;
  /** What was typed or pasted; empty for a deletion. */
  inserted: string;
  /** A deletion without a selection, and on which side of the caret. */
  key?: 'backspace' | 'delete';
}

/**
 * A text field reports only its new text. The selection before the edit, and in browsers the caret after it, tell apart
 * runs of equal characters.
 */
export function findEdit(before: string, text: string, selection: Selection, caretNow = 0): TextEdit {
  let tail = 0;
  const longestTail = Math.min(before.length - selection.end, text.length - caretNow);
  while (tail < longestTail && before.at(-1 - tail) === text.at(-1 - tail)) tail++;

  const caret = text.length - tail;
  const isReplaced = selection.start < selection.end;
  // A phone's caret may have moved without a word, but a selection is always told.
  const longestHead = Math.min(caret, isReplaced ? selection.start : before.length - tail);
  let head = 0;
  while (head < longestHead && before[head] === text[head]) head++;

  const inserted = text.slice(head, caret);
  if (inserted || isReplaced) return { before, text, caret, inserted };
  return { before, text, caret, inserted, key: selection.start === caret ? 'delete' : 'backspace' };
}

/** What a key makes of a text at its caret. No character is a backspace. */
function press({ text, caret }: Entry, key: string): Entry {
  const head = key ? text.slice(0, caret) + key : text.slice(0, Math.max(0, caret - 1));
  return { text: head + text.slice(caret), caret: head.length };
}

/** The one key that has made `text` of an entry. */
function keyBetween(entry: Entry, text: string): string | undefined {
  const key = text.length > entry.text.length ? text.charAt(entry.caret) : '';
  return press(entry, key).text === text ? key : undefined;
}

/**
 * Reads what a field reports after its `last` report. A phone's key may come before the field shows what the one before
 * has led to. It then stands in the text of that one, but is meant for the caret that is shown.
 */
export function readReport(before: string, text: string, selection: Selection, last?: Entry, caretNow?: number) {
  const shown: Entry = { text: before, caret: selection.start };
  const lateKey = last && keyBetween(shown, text) === undefined ? keyBetween(last, text) : undefined;
  if (last && lateKey !== undefined) {
    return { edit: findEdit(before, press(shown, lateKey).text, selection), reported: press(last, lateKey) };
  }
  const edit = findEdit(before, text, selection, caretNow);
  return { edit, reported: { text, caret: edit.caret } };
}

/**
 * In a field of digits a deletion takes only what was typed. The separators between the others stay, and a key that has
 * met one takes the next digit beyond it.
 */
export function keepDrawn(edit: TextEdit): TextEdit {
  const { before, text, caret, inserted, key } = edit;
  const head = text.slice(0, caret - inserted.length);
  const tail = text.slice(caret);
  const deleted = before.slice(head.length, before.length - tail.length);
  const drawn = deleted.replace(/\d/g, '');
  const isOwnComma = deleted === ',' && !/^\d/.test(tail);
  if (!drawn || isOwnComma || /\D/.test(inserted)) return edit;

  if (!inserted && drawn === deleted && /[TL]/.test(drawn)) {
    // Who deletes a letter of " TL" is led before it, and who deletes all three characters takes the last digit along.
    const digits = digitsOf(text.slice(0, -1));
    return { ...edit, text: digits, caret: digits.length };
  }
  if (deleted.length > 1 || !key) return /\d/.test(tail) ? { ...edit, text: head + inserted + drawn + tail } : edit;

  const at = key === 'backspace' ? head.search(/\d\D*$/) : before.length - tail.length + tail.search(/\d/);
  if (!/\d/.test(before.charAt(at))) return edit;
  return { ...edit, text: before.slice(0, at) + before.slice(at + 1), caret: at };
}

/** Whether all that stood in the field is still there. */
export const isAddition = ({ before, text, inserted }: TextEdit) =>
  inserted !== '' && text.length === before.length + inserted.length;

/** Takes an edit back. */
export const refuse = ({ before, caret, inserted }: TextEdit): Entry => ({
  text: before,
  caret: caret - inserted.length,
});

const SEPARATOR = /[ .,/]/;

/** Finds the caret's place again after a format has dropped characters and moved separators. */
function caretAfterFormat({ text, caret }: Entry, formatted: string): number {
  if (caret === text.length) return formatted.length;
  // The format has filled an empty whole part with a 0, which the next digit replaces.
  if (text.startsWith(',') && formatted.startsWith('0,')) {
    return caretAfterFormat({ text: `0${text}`, caret: caret + 1 }, formatted);
  }
  let place = 0;
  for (const character of text.slice(0, caret)) {
    let next = place;
    while (formatted[next] !== character && SEPARATOR.test(formatted.charAt(next))) next++;
    if (formatted[next] === character) place = next + 1;
  }
  return place;
}

/** An edit whose text a format has turned into `text`. */
export const reformatted = (edit: Entry, text: string): Entry => ({ text, caret: caretAfterFormat(edit, text) });
