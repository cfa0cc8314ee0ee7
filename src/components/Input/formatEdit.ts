import { digitsOf, formatDate, LIRA_SUFFIX, padDateParts, splitAmount } from '@/services/format';

import { reformatted, type Entry, type TextEdit } from '../FieldFrame/textEdit';
import type { Steer } from '../FieldFrame/useCaret';
import { applyFormat, type InputFormat } from './inputFormats';

type AmountKind = 'whole' | 'decimal';

const AMOUNTS: Partial<Record<InputFormat, AmountKind>> = {
  currency: 'whole',
  lira: 'whole',
  currencyWithDecimal: 'decimal',
  persentage: 'decimal',
};

/** A backspace behind one of the field's own points takes the digit before it. */
function deleteThroughPoint(edit: TextEdit): TextEdit {
  const { before, text, caret, isBackspace } = edit;
  const head = text.slice(0, caret);
  const tail = text.slice(caret);
  if (!isBackspace || before !== `${head}.${tail}`) return edit;
  return { ...edit, text: head.slice(0, -1) + tail, caret: caret - 1 };
}

/** The field's own points only group its digits. One that is typed or pasted may stand for the decimal comma. */
export function readAmount(edit: TextEdit, kind: AmountKind): TextEdit {
  const { before, text, caret, inserted } = deleteThroughPoint(edit);
  const [whole, decimals] = splitAmount(inserted);
  const typed = kind === 'whole' || decimals === undefined ? whole : `${whole},${decimals}`;
  const head = text.slice(0, caret - inserted.length).replaceAll('.', '') + typed;
  return { before, text: head + text.slice(caret).replaceAll('.', ''), caret: head.length, inserted: typed };
}

/** A date as it is typed and pasted: "5/3/1990", "05.03.1990" or "1990-03-05". A digit alone may be the first of two. */
export const readDate = ({ text, inserted }: TextEdit) =>
  /\D/.test(inserted) ? padDateParts(formatDate(text.trim())) : text;

const caretBeforeLira = (text: string) => Math.max(0, text.length - LIRA_SUFFIX.length);

/** A deletion that has broken the " TL" counts as one from the end. */
function withoutBrokenSuffix(edit: TextEdit): TextEdit {
  const { before, text, inserted } = edit;
  const isBroken = !inserted && before.endsWith(LIRA_SUFFIX) && !text.endsWith(LIRA_SUFFIX);
  const isNearlyAsLong = before.length - text.length <= LIRA_SUFFIX.length;
  return isBroken && isNearlyAsLong ? { ...edit, text: digitsOf(text.slice(0, -1)) } : edit;
}

export function formatEdit(edit: TextEdit, format?: InputFormat): Entry {
  const kind = format && AMOUNTS[format];
  const write = (text: string) => applyFormat(text, format);
  if (!kind) return reformatted(edit, write(format === 'expiredDate' ? readDate(edit) : edit.text));

  const amount = readAmount(format === 'lira' ? withoutBrokenSuffix(edit) : edit, kind);
  const { text, caret } = reformatted(amount, write(amount.text));
  if (format === 'lira') return { text, caret: Math.min(caret, caretBeforeLira(text)) };
  // The format has added ",00": further digits belong to the whole part.
  const hasOwnDecimals = format === 'currencyWithDecimal' && text.includes(',') && !amount.text.includes(',');
  return { text, caret: hasOwnDecimals ? text.indexOf(',') : caret };
}

/** Keeps the caret before " TL". */
export const steerBeforeLira = (text: string, format?: InputFormat): Steer | undefined =>
  format === 'lira' ? start => Math.min(start, caretBeforeLira(text)) : undefined;
