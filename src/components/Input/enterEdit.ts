import { refuse, type Entry, type TextEdit } from '../FieldFrame/textEdit';
import type { TypingRun } from '../FieldFrame/typingRun';

export interface EntryRules {
  format: (edit: TextEdit) => Entry;
  /**
   * How long the formatted text may be. The native field knows no limit: it would cut a pasted text before its blanks
   * and points are gone.
   */
  maxLength?: number;
}

/** What is too long loses the end of what was inserted. */
function fit(edit: TextEdit, { format, maxLength = Infinity }: EntryRules): Entry {
  const entry = format(edit);
  const excess = entry.text.length - maxLength;
  if (excess <= 0 || !edit.inserted) return entry;
  const inserted = edit.inserted.slice(0, -excess);
  const head = edit.text.slice(0, edit.caret - edit.inserted.length) + inserted;
  const shorter = { ...edit, text: head + edit.text.slice(edit.caret), caret: head.length, inserted };
  return fit(shorter, { format, maxLength });
}

/** What a field shows after an edit. */
export function enterEdit(edit: TextEdit, typing: TypingRun, rules: EntryRules): Entry {
  const { before, text, inserted } = edit;
  const isFull = rules.maxLength !== undefined && before.length >= rules.maxLength;
  if (isFull && inserted && text.length === before.length + inserted.length) return refuse(edit);

  const joined = typing.join(edit);
  const entry = fit(joined, rules);
  typing.settle(joined, entry);
  return entry;
}
