import type { Entry, TextEdit } from '../FieldFrame/textEdit';
import type { TypingRun } from '../FieldFrame/typingRun';

/** The rules of a field that keeps fixed characters in its text. */
export interface Mask {
  /** What an empty field shows once it has the focus. */
  empty: Entry;
  /** Whether the form holds that text too, before anything is typed. */
  storesEmpty: boolean;
  /** `asTyped` is the text with the keys that the mask has refused just before, which may make sense together. */
  edit(edit: TextEdit, asTyped?: string): Entry;
  /** The member has moved the caret without typing. */
  move(entry: Entry, previousCaret: number): Entry;
  /** The value of a field that does not have the focus. */
  leave(text: string): string;
}

/** What a masked field shows after an edit. */
export function enterUnderMask(edit: TextEdit, typing: TypingRun, mask: Mask): Entry {
  const joined = typing.join(edit);
  const entry = mask.edit(edit, joined.text);
  typing.settle(joined, entry);
  return entry;
}
