import { formatDate, LIRA_SUFFIX, padDateParts, splitAmount } from '@/services/format';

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

/** The field's own points only group its digits. One that is typed or pasted may stand for the decimal comma. */
export function readAmount({ before, text, caret, inserted }: TextEdit, kind: AmountKind): TextEdit {
  let head = text.slice(0, caret - inserted.length).replaceAll('.', '');
  let tail = text.slice(caret).replaceAll('.', '');
  // Behind its own ",00" a field has no room.
  if (kind === 'decimal' && inserted && !tail && head.endsWith(',00')) {
    head = head.slice(0, -3);
    tail = ',00';
  }
  // A comma or point that is struck twice is one.
  const [whole, decimals] = splitAmount(inserted.replace(/([.,])[.,]+/g, '$1'));
  let typed = kind === 'whole' || decimals === undefined ? whole : `${whole},${decimals}`;
  if (head.includes(',')) typed = typed.replace(',', '');
  if (typed.includes(',')) tail = tail.replace(',', '');
  head += typed;
  return { before, text: head + tail, caret: head.length, inserted: typed };
}

/** A date as it is typed and pasted: "5/3/1990", "05.03.1990" or "1990-03-05". A digit alone may be the first of two. */
export const readDate = ({ text, inserted }: TextEdit) =>
  /\D/.test(inserted) ? padDateParts(formatDate(text.trim())) : text;

const caretBeforeLira = (text: string) => Math.max(0, text.length - LIRA_SUFFIX.length);

export function formatEdit(edit: TextEdit, format?: InputFormat): Entry {
  const kind = format && AMOUNTS[format];
  const write = (text: string) => applyFormat(text, format);
  if (!kind) return reformatted(edit, write(format === 'expiredDate' ? readDate(edit) : edit.text));

  const amount = readAmount(edit, kind);
  const { text, caret } = reformatted(amount, write(amount.text));
  if (format === 'lira') return { text, caret: Math.min(caret, caretBeforeLira(text)) };
  // The format has added ",00": further digits belong to the whole part.
  const hasOwnDecimals = format === 'currencyWithDecimal' && text.includes(',') && !amount.text.includes(',');
  return { text, caret: hasOwnDecimals ? text.indexOf(',') : caret };
}

/** Keeps the caret before " TL". */
export const steerBeforeLira = (text: string, format?: InputFormat): Steer | undefined =>
  format === 'lira' ? start => Math.min(start, caretBeforeLira(text)) : undefined;
