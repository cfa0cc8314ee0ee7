import { digitsOf } from '@/services/format';

import { refuse, type Entry, type TextEdit } from '../FieldFrame/textEdit';
import type { Mask } from '../MaskedInput/Mask';
import { limitDate, type DateParts, type YearRange } from './dateLimits';

const EMPTY = '__.__.____';
const YEAR = 2;

/** The caret as the member sees it: in which part, after how many of its digits. */
interface Place {
  part: number;
  digits: number;
}

function readParts(text: string): DateParts {
  const [day = '', month = '', year = ''] = text.split('.').map(digitsOf);
  // A digit behind a full part begins the next, if that is empty.
  return [day.slice(0, 2), (month || day.slice(2)).slice(0, 2), (year || month.slice(2)).slice(0, 4)];
}

/** A whole date as it is pasted or filled in: "15.03.1990", "15/3/1990", "15031990", "1503.1990" or "1990-03-15". */
function readWholeDate(text: string): DateParts | undefined {
  const dayFirst = text.trim().replace(/^(\d{4})-(\d\d)-(\d\d)$/, '$3.$2.$1');
  const found = /^(\d\d?)[./ -](\d\d?)[./ -](\d{4})$/.exec(dayFirst) ?? /^(\d\d)\.?(\d\d)\.?(\d{4})$/.exec(dayFirst);
  return found ? readParts(found.slice(1).join('.')) : undefined;
}

function placeOf({ text, caret }: Entry): Place {
  const passed = text.slice(0, caret).split('.');
  return { part: Math.min(passed.length - 1, YEAR), digits: digitsOf(passed.at(-1) ?? '').length };
}

/** A day or a month of one digit gets its leading zero once the caret has left it. */
function write([day, month, year]: DateParts, place: Place = { part: YEAR, digits: 4 }): Entry {
  const pad = (part: string, index: number) =>
    part.length === 1 && index !== place.part ? `0${part === '0' ? 1 : part}` : part;
  const parts = [pad(day, 0), pad(month, 1), year];
  const shown = EMPTY.split('.').map((blank, index) => parts[index] || blank);
  const start = shown.slice(0, place.part).reduce((length, part) => length + part.length + 1, 0);
  return { text: shown.join('.'), caret: start + Math.min(place.digits, parts[place.part]?.length ?? 0) };
}

/** "DD.MM.YYYY", kept inside the calendar and the given years while it is typed. */
export function dateMask(years: YearRange): Mask {
  function limited(parts: DateParts, place?: Place): Entry {
    const kept = limitDate(parts, years);
    return { ...write(kept, place), isOverruled: kept[YEAR] !== parts[YEAR] };
  }

  function edit(change: TextEdit): Entry {
    const { before, text, caret, inserted } = change;
    // A date that is filled in over another may begin like it, and then only its rest seems inserted.
    const pasted = (inserted.length > 1 && readWholeDate(text)) || readWholeDate(inserted);
    if (pasted) return limited(pasted);

    // A typed separator ends the part that it is typed in.
    if (inserted && !digitsOf(inserted)) {
      const place = placeOf(refuse(change));
      const isAtDot = before[caret - inserted.length] === '.' && place.digits > 0;
      return write(readParts(before), isAtDot ? { part: place.part + 1, digits: 0 } : place);
    }

    if (digitsOf(before).length === 8 && text.length > EMPTY.length) return refuse(change);

    const place = placeOf(change);
    const isPartFull = inserted !== '' && place.part < YEAR && place.digits >= 2;
    return limited(readParts(text), isPartFull ? { part: place.part + 1, digits: place.digits - 2 } : place);
  }

  function move({ text, caret }: Entry, previousCaret: number): Entry {
    const skipsDot = (caret === 2 || caret === 5) && previousCaret < caret && text[caret] === '.';
    // A press behind an unfinished date leads to where it stops, not into the empty year.
    const typedLength = text.replace(/_[_.]*$/, '').length;
    const moved = { text, caret: Math.min(skipsDot ? caret + 1 : caret, typedLength) };
    const padded = write(readParts(text), placeOf(moved));
    return padded.text === text ? moved : padded;
  }

  function leave(text: string) {
    if (text === '' || text === EMPTY) return '';
    const parts = readWholeDate(text) ?? (text.split('.').length === 3 ? readParts(text) : undefined);
    return parts ? write(parts).text : text;
  }

  return { empty: { text: EMPTY, caret: 0 }, storesEmpty: true, edit, move, leave };
}
