import { digitsOf } from '@/services/format';

import { refuse, type Entry, type TextEdit } from '../FieldFrame/textEdit';
import type { Typing } from '../FieldFrame/typing';

export interface EntryRules {
  format: (edit: TextEdit) => Entry;
  /** A text in which every character is the member's own. */
  isPlain?: boolean;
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
export function enterEdit(edit: TextEdit, enter: Typing, rules: EntryRules): Entry {
  const { maxLength = Infinity, isPlain } = rules;

  function show(own: TextEdit, change: TextEdit) {
    // Not by the length alone: a 0 that the field has filled in gives way.
    const isFull = own.before.length >= maxLength && digitsOf(own.text).length > digitsOf(own.before).length;
    return isFull ? refuse(change) : fit(own, rules);
  }

  return isPlain ? show(edit, edit) : enter(edit, show);
}
