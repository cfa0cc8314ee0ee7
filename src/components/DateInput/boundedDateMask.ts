import type { Dayjs } from 'dayjs';

import { dayjs } from '@/services/calendar';
import { digitsOf } from '@/services/format';

import type { TextEdit } from '../FieldFrame/textEdit';
import type { Mask } from '../MaskedInput/Mask';
import { dateMask } from './dateMask';

const PATTERN = 'DD.MM.YYYY';
const MONTH_AT = 3;
const YEAR_AT = 6;

/** A digit typed into a whole date overwrites it. One that begins the month or the year clears what follows. */
function overwrite(change: TextEdit): TextEdit {
  const { before, text, caret, inserted } = change;
  if (!/^\d$/.test(inserted) || digitsOf(before).length < 8 || text.length <= before.length) return change;
  const start = [MONTH_AT, YEAR_AT].find(at => caret === at || caret === at + 1);
  if (start === undefined) return { ...change, before: '' };
  return { before: '', text: before.slice(0, start) + inserted, caret: start + 1, inserted };
}

/** A date that starts filled in and is typed over. One outside the bounds turns into today; emptied, it keeps its blanks. */
export function boundedDateMask(min: Dayjs, max: Dayjs, today: Dayjs): Mask {
  const mask = dateMask({ first: min.year(), last: max.year() });

  return {
    ...mask,
    edit(change) {
      const entry = mask.edit(overwrite(change));
      const date = dayjs(entry.text, PATTERN, true);
      const isOutside = date.isValid() && (date.isBefore(min, 'day') || date.isAfter(max, 'day'));
      // Deleting brings back the typed day and month.
      return isOutside ? { text: today.format(PATTERN), caret: entry.caret } : entry;
    },
    leave: text => mask.leave(text) || mask.empty.text,
  };
}
