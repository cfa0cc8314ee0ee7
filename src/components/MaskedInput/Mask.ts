import type { Entry, TextEdit } from '../FieldFrame/textEdit';
import type { Typing } from '../FieldFrame/typing';

/** The rules of a field that keeps fixed characters in its text. */
export interface Mask {
  /** What an empty field shows once it has the focus. */
  empty: Entry;
  /** Whether the form holds that text too, before anything is typed. */
  storesEmpty: boolean;
  edit(edit: TextEdit): Entry;
  /** The member has moved the caret without typing. */
  move(entry: Entry, previousCaret: number): Entry;
  /** The value of a field that does not have the focus. */
  leave(text: string): string;
}

/** What a masked field shows after an edit. */
export const enterUnderMask = (edit: TextEdit, enter: Typing, mask: Mask): Entry =>
  enter(edit, (_, change) => mask.edit(change));
