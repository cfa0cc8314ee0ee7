import type { TextInput } from 'react-native';

export const textEntry = {
  scrollsOnlyWhenEditable: false,
  needsCodeCollector: false,
  smsCodeHint: 'one-time-code' as 'one-time-code' | 'sms-otp',
  refocusDelay: 40,
  caretSettlingTime: 0,

  placeCaret(field: TextInput | null, position: number) {
    const element: unknown = field;
    const isTextElement = element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;
    // An e-mail field has no selection to set.
    if (!isTextElement || element.selectionStart === null) return;
    // After a refused edit React puts the old text back last of all, which throws the caret to the end.
    queueMicrotask(() => {
      // Some browsers give the focus to a field whose caret is moved.
      if (element === document.activeElement) element.setSelectionRange(position, position);
    });
  },
};
