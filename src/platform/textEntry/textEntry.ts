import { Platform, type TextInput } from 'react-native';

/** The ways in which text fields differ from one system to the next. */
export const textEntry = {
  /** A text field that cannot be edited cannot be scrolled either. */
  scrollsOnlyWhenEditable: Platform.OS === 'android',
  /** The system fills in a one-time code only where a single field can hold all of it. */
  needsCodeCollector: Platform.OS === 'ios',
  /** The autocomplete kind under which a code from an SMS is offered. */
  smsCodeHint: Platform.OS === 'android' ? ('sms-otp' as const) : ('one-time-code' as const),
  /** A keyboard that has sent a form is in the way of what comes. */
  hasScreenKeyboard: true,
  /** Milliseconds after which a keyboard that was dismissed can be called back. */
  refocusDelay: Platform.OS === 'ios' ? 80 : 40,
  /** For this many milliseconds after a text is replaced, the field reports caret positions that nobody chose. */
  caretSettlingTime: 100,

  /** A finger's press takes no focus from a field, so there is never one to wait for. */
  afterPress: (action: () => void) => action(),

  /** Where an edit has left the caret. A phone's field tells it too late. */
  caretOf: (_field: TextInput | null): number | undefined => undefined,

  selectText(field: TextInput | null, length: number) {
    if (field?.isFocused()) field.setSelection(0, length);
  },

  placeCaret(field: TextInput | null, position: number) {
    if (field?.isFocused()) field.setSelection(position, position);
  },
};
