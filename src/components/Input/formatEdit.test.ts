import { typeKeys } from '@test/typeKeys';

import { enterEdit } from './enterEdit';
import { formatEdit } from './formatEdit';
import { drawsSeparators, type InputFormat } from './inputFormats';

const enter = (format: InputFormat, keys: Iterable<string>, start = '|', maxLength?: number) =>
  typeKeys(start, keys, (edit, typing) =>
    enterEdit(edit, typing, {
      format: each => formatEdit(each, format),
      isPlain: !drawsSeparators(format),
      maxLength,
    }),
  );

/** An amount means the same whether it is typed or pasted. */
it.each<[InputFormat, string, string]>([
  ['persentage', '9,5', '9,5|'],
  ['persentage', '12,5', '12,5|'],
  ['persentage', '12.5', '12,5|'],
  ['persentage', '2550', '25,50|'],
  ['persentage', '125,5', '125,5|'],
  ['lira', '1500,50', '1.500| TL'],
  ['lira', '1500.50', '1.500| TL'],
  ['lira', '12.500', '12.500| TL'],
  ['lira', '1.250.000', '1.250.000| TL'],
  ['currency', '1500,50', '1.500|'],
  ['currencyWithDecimal', '1500', '1.500|,00'],
  ['currencyWithDecimal', '1.500', '1.500|,00'],
  ['currencyWithDecimal', '149.9', '149,9|'],
  ['currencyWithDecimal', '1500,505', '1.500,50|'],
])('reads for "%s" the amount %s', (format, amount, shown) => {
  expect([enter(format, amount), enter(format, [amount])]).toEqual([shown, shown]);
});

it.each<[InputFormat, string, Iterable<string>, string]>([
  ['expiredDate', '|', '1/27', '01/27|'],
  ['expiredDate', '|', '12/2027', '12/27|'],
  ['expiredDate', '|', '1227', '12/27|'],
  ['expiredDate', '|', ['1/27'], '01/27|'],
  ['expiredDate', '12|/27', '⌫1', '11|/27'],
  ['lira', '|', ['12.500,00 TL'], '12.500| TL'],
  ['lira', '|', ['1,234.56'], '1.234| TL'],
  ['lira', '12.500| TL', '←←←⌫7→→⌫8', '17.8|00 TL'],
  ['lira', '125 TL|', '78', '12.578| TL'],
  ['lira', '125 TL|', '⌫', '125| TL'],
  ['lira', '12|.500 TL', ',5', '12|.500 TL'],
  ['lira', '|', '1500,5⌫', '150| TL'],
  ['currency', '12.50|0', '⌫⌫7', '1.27|0'],
  ['persentage', '25,50|', '⌫5', '25,55|'],
  ['persentage', '1|,50', '⌫3', '3|,50'],
  ['currencyWithDecimal', '1|,50', '⌫3', '3|,50'],
  ['currencyWithDecimal', '|', '10⌫⌫7', '7|,00'],
  ['currencyWithDecimal', '1.500|,00', '⌦', '1.500,|0'],
  ['currencyWithDecimal', '1.500,|00', '⌫', '150|,00'],
  ['currencyWithDecimal', '1.500,00|', '0', '15.000|,00'],
  ['currencyWithDecimal', '1.500,00|', '0,75', '15.000,75|'],
  ['currencyWithDecimal', '1.500,00|', ',75', '1.500,75|'],
  ['currencyWithDecimal', '|', '150,000', '150,00|'],
  ['currencyWithDecimal', '|', '1500,,75', '1.500,75|'],
  ['currencyWithDecimal', '1|00.000,00', '⌫2', '2|00.000,00'],
  ['persentage', '|', '785⌫', '78|'],
  ['persentage', '|', '9,⌫', '9|'],
  ['persentage', '12|,5|', '⌫', '12|'],
  ['lira', '|', ['12.500', '⌫'], '1.250| TL'],
  ['lira', '|', ',15000', '15.000| TL'],
  ['lira', '|', '12.5000', '125.000| TL'],
  ['currency', '|', '100.0000⌫', '100.000|'],
])('for "%s", %s with %s typed becomes %s', (format, start, keys, shown) => {
  expect(enter(format, keys, start)).toBe(shown);
});

it.each<[InputFormat, string, Iterable<string>, number, string]>([
  ['formatTcknAndPassword', '|', ['200 000 00282'], 11, '20000000282|'],
  ['formatTcknAndPassword', '123|45678901', '9', 11, '123|45678901'],
  ['formatTcknAndPassword', '123|4567', ['99 99 99'], 11, '1239999|4567'],
  ['lira', '999.999| TL', '1', 10, '999.999| TL'],
  ['persentage', '|', '123456', 5, '12,34|'],
  ['lira', '|999.999 TL|', ['1234567'], 10, '123.456| TL'],
  ['creditCard', '4111 |1111| 1111 1234', ['22222'], 19, '4111 2222| 1111 1234'],
  ['removeSpecialCharacters', '|KahveFincani|', ['34Ankara34567'], 12, '34Ankara3456|'],
])('for "%s", %s with %s entered holds no more than %d characters', (format, start, keys, maxLength, shown) => {
  expect(enter(format, keys, start, maxLength)).toBe(shown);
});
