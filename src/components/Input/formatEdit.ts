import { digitsOf, LIRA_SUFFIX } from '@/services/format';

import { reformatted, type FormattedEdit, type TextEdit } from '../FieldFrame/textEdit';
import { applyFormat, type InputFormat } from './inputFormats';

export const caretBeforeLira = (text: string) => Math.max(0, text.length - LIRA_SUFFIX.length);

/** An edit that has broken the " TL" counts as one deletion from the end. */
export function withoutBrokenSuffix(edit: TextEdit): TextEdit {
  const { before, text } = edit;
  const isBroken = before.endsWith(LIRA_SUFFIX) && !text.endsWith(LIRA_SUFFIX);
  const isNearlyAsLong = before.length - text.length <= LIRA_SUFFIX.length;
  return isBroken && isNearlyAsLong ? { ...edit, text: digitsOf(text.slice(0, -1)) } : edit;
}

export function formatEdit(edit: TextEdit, format?: InputFormat, maxLength?: number): FormattedEdit {
  const text = applyFormat(edit.text, format).slice(0, maxLength);
  if (format === 'lira') return { text, caret: caretBeforeLira(text) };
  // The format has added ",00": further digits belong to the whole part.
  if (format === 'currencyWithDecimal' && text.includes(',') && !edit.text.includes(',')) {
    return { text, caret: text.indexOf(',') };
  }
  return reformatted(edit, text);
}
