import type { Entry, TextEdit } from '../FieldFrame/textEdit';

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

/** Takes an edit back. */
export const refuse = ({ before, caret, inserted }: TextEdit): Entry => ({
  text: before,
  caret: caret - inserted.length,
});
