/*
 * Describes the rent increase form as data: its fields, with options from the server's lists, the
 * schema that checks them and the request made of the checked values. The form holds text; amounts
 * and rates become numbers only in the request. The custom rate type links all three, since one
 * key shows the rate field, makes it required and lets it be sent.
 */
import * as yup from 'yup';

import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { parseFormattedNumber, parseFormattedNumberValue, parseNumber } from '@/services/format';

import type { CalculationItemsResponse, CalculationRequest } from '../calculationTypes';
import { CALCULATOR_TYPES } from '../calculatorTypes';
import { mapSelectListByKey } from '../conditionRanges';
import { filled } from '../fieldRules';

const CUSTOM_RATE = 'OZEL_ORAN';

/** The server writes its capitals without the Turkish rule: October is "EKIM_2026". */
export const monthKeyOf = (day: Date) =>
  `${day.toLocaleDateString('tr-TR', { month: 'long' }).toUpperCase()}_${day.getFullYear()}`;

/**
 * Until the reply arrives both lists are empty, yet the month is already selected by its key. That
 * key has to equal the server's hesaplamaKodu, or no option matches it.
 */
export const rentIncreaseFiels = (reply: CalculationItemsResponse | undefined, today: Date): FormFieldDescriptor[] => [
  {
    name: 'date',
    label: 'calculation.duedate.title',
    type: 'selectList',
    options: mapSelectListByKey(reply?.bilesenListesi, 'AY'),
    defaultSelection: monthKeyOf(today),
    isFiltered: false,
  },
  {
    name: 'increaseRate',
    label: 'calculation.rentincrease.title',
    type: 'selectList',
    options: mapSelectListByKey(reply?.bilesenListesi, 'KIRA_ARTIS_TURU'),
  },
  {
    name: 'customRatio',
    label: 'calculation.rentincreaserate.title',
    format: 'persentage',
    keyboardType: 'decimal-pad',
    maxLength: 5,
    visibleOn: { field: 'increaseRate', value: CUSTOM_RATE },
  },
  {
    name: 'rentalAmount',
    label: 'calculation.currentrentamount.title',
    format: 'lira',
    keyboardType: 'numeric',
    maxLength: 10,
  },
];

/**
 * Empty text passes this test, so an empty field gets the message of filled() alone. "0,00" is
 * parsed to 0 and fails.
 */
const aboveZero = (message: string) =>
  filled().test('not-zero', message, text => !text || parseFormattedNumber(text) > 0);

/**
 * With another rate type customRatio keeps the plain string rule, so a "0" left in the hidden
 * field cannot block the form.
 */
export const rentIncreaseSchema = yup.object({
  date: filled(),
  increaseRate: filled(),
  rentalAmount: aboveZero('Kira artış oranı hesaplamak için 0 TL’den farklı bir değer giriniz.'),
  customRatio: yup
    .string()
    .when('increaseRate', ([type], free) => (type === CUSTOM_RATE ? aboveZero('Bu alan 0 olamaz') : free)),
});

export type RentValues = yup.InferType<typeof rentIncreaseSchema>;

/** A rate that was typed before another type was chosen stays in the form, and is not sent. */
export const rentRequestOf = ({ date, increaseRate, rentalAmount, customRatio }: RentValues): CalculationRequest => ({
  islemTipi: CALCULATOR_TYPES.RENT_INCREASE,
  deger: {
    kiraArtisTipiHesaplamaKodu: increaseRate,
    ayHesaplamaKodu: date,
    mevcutKiraTutari: parseNumber(rentalAmount),
    ...(increaseRate === CUSTOM_RATE && { ozelOran: parseFormattedNumberValue(customRatio) }),
  },
});
