import { flagOf, listOf, numberOf, pageOf, required, textOf } from './replyFields';

const outcomeOf = (read: () => unknown) => {
  try {
    return read();
  } catch (error) {
    return (error as Error).name;
  }
};

it.each([[undefined], [null], ['']])('takes %p for what did not come', field => {
  expect([textOf(field), numberOf(field), listOf(field as null)]).toEqual(['', undefined, []]);
  const reads = [required, flagOf].map(reader => outcomeOf(() => reader(field as never)));
  expect(reads).toEqual(['TypeError', 'TypeError']);
});

it.each<[string, () => unknown, unknown]>([
  ['an empty list', () => listOf([]), []],
  ['a list that is a text', () => listOf('yok' as never), 'TypeError'],
  ['the end of a list in pages', () => pageOf(undefined, 3, ['the first page']), []],
  ['a list in pages that nobody counts', () => pageOf(undefined, undefined, []), []],
  ['a first page that its count misses', () => pageOf(undefined, '3', []), 'TypeError'],
  ['a no', () => flagOf(false), false],
  ['a no in words', () => flagOf('false' as never), 'TypeError'],
  ['a zero', () => [required(0), numberOf(0), numberOf('0.0')], [0, 0, 0]],
  ['digits', () => numberOf(' 12.5 '), 12.5],
  ['an amount in words', () => numberOf('1.250,50 TL'), undefined],
])('reads %s', (_, read, expected) => {
  expect(outcomeOf(read)).toEqual(expected);
});
