import type { TextInput } from 'react-native';

let isMouseDown = false;
const waiting: (() => void)[] = [];

function endPress() {
  isMouseDown = false;
  // What gets the click is settled by now. The click's own work, which may reset the form, must come last.
  waiting.splice(0).forEach(action => action());
}

addEventListener('mousedown', ({ button }) => void (isMouseDown = button === 0), true);
for (const ending of ['mouseup', 'dragend', 'contextmenu']) addEventListener(ending, endPress, true);

/** An e-mail field has no selection to read or to set. */
function selectableElement(field: unknown) {
  const isText = field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement;
  return isText && field.selectionStart !== null ? field : undefined;
}

export const textEntry = {
  scrollsOnlyWhenEditable: false,
  needsCodeCollector: false,
  smsCodeHint: 'one-time-code' as 'one-time-code' | 'sms-otp',
  hasScreenKeyboard: false,
  refocusDelay: 40,
  caretSettlingTime: 0,

  /** A field loses the focus as the button goes down. Whatever moves the page before it comes up spoils the click. */
  afterPress(action: () => void) {
    if (isMouseDown) waiting.push(action);
    else action();
  },

  caretOf: (field: TextInput | null) => selectableElement(field)?.selectionStart ?? undefined,

  selectText: (field: TextInput | null, _length: number) => selectableElement(field)?.select(),

  placeCaret(field: TextInput | null, position: number) {
    const element = selectableElement(field);
    if (!element) return;
    // After a refused edit React puts the old text back last of all, which throws the caret to the end.
    queueMicrotask(() => {
      // Some browsers give the focus to a field whose caret is moved.
      if (element === document.activeElement) element.setSelectionRange(position, position);
    });
  },
};
