import { digitsOf } from '@/services/format';

import { isAddition, refuse, type Entry, type TextEdit } from '../FieldFrame/textEdit';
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

/** Takes back the end of what was inserted. */
function shorten(edit: TextEdit, count: number): TextEdit {
  const inserted = edit.inserted.slice(0, -count);
  const head = edit.text.slice(0, edit.caret - edit.inserted.length) + inserted;
  return { ...edit, text: head + edit.text.slice(edit.caret), caret: head.length, inserted };
}

function fit(edit: TextEdit, rules: EntryRules): Entry {
  const { format, maxLength = Infinity } = rules;
  const entry = format(edit);
  const excess = entry.text.length - maxLength;
  // A digit may take a separator along.
  return excess > 0 && edit.inserted ? fit(shorten(edit, Math.ceil(excess / 2)), rules) : entry;
}

/** What a field shows after an edit. A full one refuses what is added, and cuts what replaces something. */
export function enterEdit(edit: TextEdit, enter: Typing, rules: EntryRules): Entry {
  const { maxLength = Infinity, isPlain } = rules;

  function show(own: TextEdit, change: TextEdit): Entry {
    // Not by the length alone: a 0 that the field has filled in gives way.
    const excess = own.before.length < maxLength ? 0 : digitsOf(own.text).length - digitsOf(own.before).length;
    if (excess > 0 && isAddition(edit)) return refuse(change);
    // What stands alone is read as in an empty field; otherwise the digits behind it keep their place.
    return fit(excess > 0 && own.inserted !== own.text ? shorten(own, excess) : own, rules);
  }

  return isPlain ? fit(edit, rules) : enter(edit, show);
}
