import { lowerCase } from '@/services/format/typedText';

import type { SelectOption } from '../Form/SelectOption';

const numberIn = ({ value }: SelectOption) => (value.trim() === '' ? NaN : Number(value));

/**
 * Without a search: labels that are numbers in ascending order, all others where they were.
 * With one: the labels that begin with it, then those that hold it further on, in Turkish alphabetical order.
 */
export function filterOptions(options: readonly SelectOption[], search: string): SelectOption[] {
  if (search.trim() === '') {
    const numbers = options.filter(option => !Number.isNaN(numberIn(option))).sort((a, b) => numberIn(a) - numberIn(b));
    return options.map(option => (Number.isNaN(numberIn(option)) ? option : (numbers.shift() ?? option)));
  }

  const wanted = lowerCase(search);
  const placeIn = (option: SelectOption) => lowerCase(option.value).indexOf(wanted);
  const { compare } = new Intl.Collator('tr');
  return [
    ...options.filter(option => placeIn(option) === 0),
    ...options.filter(option => placeIn(option) > 0).sort((a, b) => compare(a.value, b.value)),
  ];
}
