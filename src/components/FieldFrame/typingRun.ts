import type { Entry, TextEdit } from './textEdit';

/** What was typed at one place, while the field shows it otherwise or not at all. */
interface Run extends Entry {
  head: string;
  inserted: string;
}

export type TypingRun = ReturnType<typeof createTypingRun>;

const figuresBefore = ({ text, caret }: Entry) => text.slice(0, caret).replace(/[^\d.,]/g, '');

/**
 * Typing that goes on where it stopped counts as one insertion, so that a text means the same whether it is typed or
 * pasted. The field's own text cannot tell: it may have added a comma, or dropped one.
 */
export function createTypingRun() {
  let run: Run | undefined;

  return {
    join(edit: TextEdit): TextEdit {
      const { before, text, caret, inserted } = edit;
      const goesOn = inserted && run?.text === before && run.caret === caret - inserted.length;
      if (!run || !goesOn) return edit;
      const typed = run.inserted + inserted;
      const head = run.head + typed;
      return { before, text: head + text.slice(caret), caret: head.length, inserted: typed };
    },

    /** Takes a joined edit, and what the field has made of it. */
    settle(edit: TextEdit, shown: Entry) {
      const { text, caret, inserted } = edit;
      const isAsTyped = figuresBefore(edit) === figuresBefore(shown);
      run = inserted && !isAsTyped ? { ...shown, head: text.slice(0, caret - inserted.length), inserted } : undefined;
    },
  };
}
