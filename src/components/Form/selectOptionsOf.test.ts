/*
 * Feeds selectOptionsOf parsed JSON and checks that missing entries, missing labels and values
 * that are not lists offer nothing.
 */
import { selectOptionsOf } from './selectOptionsOf';

it.each([
  ['[{"id":1,"label":null},null,{"id":2,"label":"İki"},{"id":3}]', [{ key: 2, value: 'İki' }]],
  ['null', []],
  ['{}', []],
])('offers only what can be chosen of %s', (sent, options) => {
  const entries: { id: number; label: string }[] = JSON.parse(sent);
  expect(selectOptionsOf(entries, ({ id, label }) => ({ key: id, value: label }))).toEqual(options);
});
