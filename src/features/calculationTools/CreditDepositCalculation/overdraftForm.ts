/*
 * Describes the overdraft form: the used amount, a monthly rate that is shown but not typed, and
 * the number of days. The rate and the ranges come from the server's reply, and the request
 * carries back just what the member entered.
 */
import * as yup from 'yup';

import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { parseNumber } from '@/services/format';

import type { CalculationItemsResponse, CalculationRequest } from '../calculationTypes';
import { CALCULATOR_TYPES } from '../calculatorTypes';
import { getDelayedDaysRange, getKMHAmountRange, mapSelectListByKey } from '../conditionRanges';
import { filled, withinLimits } from '../fieldRules';

/**
 * Takes the text of the first AYLIK_FAIZ entry. Without such an entry the rate is '', never
 * undefined, so the field has a text to start from.
 */
export const monthlyRateOf = (reply?: CalculationItemsResponse) =>
  mapSelectListByKey(reply?.bilesenListesi, 'AYLIK_FAIZ')[0]?.subTitle ?? '';

/**
 * A function and not a constant, because the rate is known only after the reply.
 */
export const creditDepositCalculationsFields = (rate: string): FormFieldDescriptor[] => [
  { name: 'kmhAmount', label: 'calculation.usedbalance.title', format: 'lira', keyboardType: 'numeric', maxLength: 10 },
  { name: 'monthlyInterestRate', label: 'calculation.monthlyinterestrate.title', defaultValue: rate, editable: false },
  {
    name: 'totalNumberDaysUsed',
    label: 'calculation.usageperiod.title',
    format: 'currency',
    keyboardType: 'numeric',
    maxLength: 3,
  },
];

/**
 * The member cannot edit the rate, so its rule can be met only by the value the field was given.
 */
export const kmhInterestSchema = yup.object({
  kmhAmount: withinLimits('Tutar', ({ serviceData }) => getKMHAmountRange(serviceData)),
  monthlyInterestRate: filled(),
  totalNumberDaysUsed: withinLimits(
    'Geciken gün sayısı',
    ({ serviceData }) => getDelayedDaysRange(serviceData),
    String,
  ),
});

export type OverdraftValues = yup.InferType<typeof kmhInterestSchema>;

/** The rate is the server's own, and is not sent back. */
export const overdraftRequestOf = ({ kmhAmount, totalNumberDaysUsed }: OverdraftValues): CalculationRequest => ({
  islemTipi: CALCULATOR_TYPES.KMH,
  deger: { kmhTutari: parseNumber(kmhAmount), kullanilanToplamGunSayisi: parseNumber(totalNumberDaysUsed) },
});
