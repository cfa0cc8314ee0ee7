import { findEdit, type Entry, type TextEdit } from '@/components/FieldFrame/textEdit';
import { createTypingRun, type TypingRun } from '@/components/FieldFrame/typingRun';

/**
 * Enters each piece at the caret of a field, as a key or a pasted text. The caret is written "|", "⌫" is a backspace, and
 * "←" and "→" move it.
 */
export function typeKeys(start: string, pieces: Iterable<string>, enter: (edit: TextEdit, typing: TypingRun) => Entry) {
  const typing = createTypingRun();
  let { text, caret } = { text: start.replace('|', ''), caret: start.indexOf('|') };
  for (const piece of pieces) {
    if (piece === '←' || piece === '→') caret += piece === '→' ? 1 : -1;
    else {
      const head = piece === '⌫' ? text.slice(0, caret - 1) : text.slice(0, caret) + piece;
      ({ text, caret } = enter(findEdit(text, head + text.slice(caret), { start: caret, end: caret }), typing));
    }
  }
  return `${text.slice(0, caret)}|${text.slice(caret)}`;
}
