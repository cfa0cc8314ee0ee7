import { findEdit, type Entry, type Selection, type TextEdit } from '@/components/FieldFrame/textEdit';
import { createTyping, type Typing } from '@/components/FieldFrame/typing';

const steps: Partial<Record<string, number>> = { '←': -1, '→': 1 };

/**
 * Enters each piece at the caret of a field, as a key or a pasted text. The caret is written "|", and twice around a
 * selection. "⌫" is a backspace, "⌦" deletes forward, "←" and "→" move the caret.
 */
export function typeKeys(start: string, pieces: Iterable<string>, enterEdit: (edit: TextEdit, enter: Typing) => Entry) {
  const enter = createTyping();
  const [head = '', selected = '', tail] = start.split('|');
  let text = start.replaceAll('|', '');
  let selection: Selection = { start: head.length, end: head.length + (tail === undefined ? 0 : selected.length) };

  for (const piece of pieces) {
    const { start: from, end } = selection;
    let caret = from + (steps[piece] ?? 0);
    if (!steps[piece]) {
      const isKeyAlone = from === end;
      const typed = piece === '⌫' || piece === '⌦' ? '' : piece;
      const kept = text.slice(0, isKeyAlone && piece === '⌫' ? from - 1 : from) + typed;
      const rest = text.slice(isKeyAlone && piece === '⌦' ? end + 1 : end);
      ({ text, caret } = enterEdit(findEdit(text, kept + rest, selection, kept.length), enter));
    }
    selection = { start: caret, end: caret };
  }
  return `${text.slice(0, selection.start)}|${text.slice(selection.start)}`;
}
