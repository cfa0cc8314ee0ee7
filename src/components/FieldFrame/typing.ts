import { digitsOf } from '@/services/format';

import { isAddition, keepDrawn, type Entry, type TextEdit } from './textEdit';

/** What a field shows after an edit, and what the member has made of it. */
interface Step extends Entry {
  own: Omit<TextEdit, 'before'>;
  /** What the last key has found; a paste is not taken back whole. */
  previous?: Step;
}

export type Typing = ReturnType<typeof createTyping>;

const figuresOf = ({ text }: Entry) => text.replace(/[^\d,]/g, '');

/** What stands before the caret, without the points that the field has drawn. */
const headOf = ({ text, caret, inserted }: Step['own']) =>
  text.slice(0, caret - inserted.length).replaceAll('.', '') + inserted;

/** "12.500": read together with one more digit, it would be 12 and its decimals. */
const endsInGroup = (own: Step['own']) => /^\d{1,3}(\.\d{3})+$/.test(headOf(own));

/** All that was typed at one place, as one insertion. */
function join({ own }: Step, { before, inserted }: TextEdit): TextEdit {
  const typed = own.inserted + inserted;
  const head = own.text.slice(0, own.caret - own.inserted.length) + typed;
  return { before, text: head + own.text.slice(own.caret), caret: head.length, inserted: typed };
}

/**
 * Remembers the member's own text while a field shows another. Typing that goes on where it stopped goes on in that text,
 * so that it means the same as if it were pasted, and a key that is taken back leaves what it has found. What is shown
 * cannot tell: the field may have added a comma or a 0, or dropped them.
 */
export function createTyping() {
  let last: Step | undefined;

  /** `show` gets the member's own text, and the last edit alone. */
  function enter(edit: TextEdit, show: (own: TextEdit, change: TextEdit) => Entry): Entry {
    const { before, text, caret, inserted, key } = edit;
    const start = key === 'backspace' ? caret + before.length - text.length : caret - inserted.length;
    const isHere = last?.text === before && last.caret === start;
    const found =
      last && isHere ? last : { text: before, caret: start, own: { text: before, caret: start, inserted: '' } };

    const { previous } = found;
    if (key === 'backspace' && previous && digitsOf(previous.text).length < digitsOf(before).length) {
      last = previous;
      return previous;
    }

    const isAdded = isAddition(edit);
    const change = keepDrawn(edit);
    const goesOn = isAdded && !(endsInGroup(found.own) && /^\d/.test(inserted));
    const own = goesOn ? join(found, edit) : change;
    const shown = show(own, change);
    const isAsTyped = !/\D/.test(own.inserted) && figuresOf(own) === figuresOf(shown);
    // An empty field hides nothing.
    if (isAsTyped || !shown.text) last = undefined;
    else last = { ...shown, own, previous: isAdded && inserted.length === 1 && !shown.isOverruled ? found : undefined };
    return shown;
  }

  /**
   * Decimals that a field has dropped would swallow the next digits of whoever comes back to it. But "8.7" may yet become
   * "8.750".
   */
  enter.leave = () => {
    if (last && !last.text.includes(',') && /,|\d{4}\./.test(headOf(last.own))) last = undefined;
  };
  return enter;
}
