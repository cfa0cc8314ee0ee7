/*
 * Describes the three threshold fields of the alert form and the schema that validates the whole
 * form. createFinancialAlertFields joins the fixed table with translated texts, the typed values
 * and the type numbers of each rule. It is called again as the member types, so that descriptions
 * keep up, while the schema is built once.
 */
import * as yup from 'yup';

import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { MAX_CREDIT_POINT, SCORE_ZONES } from '@/features/reports/scoreScale';
import type { AppTranslation } from '@/services/translations/useAppTranslation';

import { THRESHOLD_TYPES } from '../alertTypes';
import { THRESHOLD_FIELDS, type FinancialAlertFormValues, type ThresholdField } from './alertRules';

/**
 * The order of the options in the list. The first item of each pair is looked up in
 * THRESHOLD_TYPES, the second is its text.
 */
const COMPARISONS = [
  ['under', 'financialnotificationsettings.explanation.1'],
  ['equal', 'financialnotificationsettings.explanation.3'],
  ['over', 'financialnotificationsettings.explanation.2'],
] as const;

/** In the order of the zones. */
const ZONE_TEXTS = [
  'financialnotificationsettings.explanation.7',
  'financialnotificationsettings.explanation.8',
  'financialnotificationsettings.explanation.9',
  'financialnotificationsettings.explanation.10',
  'financialnotificationsettings.explanation.11',
];

const AMOUNT = { format: 'lira', maxLength: 29, placeholder: '0 TL' } as const;

const THRESHOLDS = [
  { ...AMOUNT, name: 'totalDebt', label: 'financialnotificationsettings.totaldebt.title' },
  { ...AMOUNT, name: 'totalLimit', label: 'financialnotificationsettings.sumoflimits.title' },
  {
    name: 'creditScore',
    label: 'alertservice.creditscore.title',
    format: 'onlyNumber',
    maxLength: 4,
    placeholder: `1-${MAX_CREDIT_POINT}`,
  },
] as const;

/** The CMS key of what a typed score means. */
export const scoreTextOf = (score: string) =>
  ZONE_TEXTS[SCORE_ZONES.findIndex(({ min, max }) => min <= Number(score) && Number(score) <= max)] ??
  'financialnotificationsettings.explanation.13';

export function createFinancialAlertFields(
  typed: Record<ThresholdField, string>,
  initial: FinancialAlertFormValues,
  { t, c }: AppTranslation,
): FormFieldDescriptor[] {
  return THRESHOLDS.map(field => {
    const { name, label } = field;
    // Two steps from field to numbers: creditScore leads to KREDI, whose entry holds the numbers
    // for under, equal and over.
    const types = THRESHOLD_TYPES[THRESHOLD_FIELDS[name]];
    // An empty field gives an empty selectListDescription, not a sentence without a figure. Option
    // keys are strings because the form keeps `range` as one; constructDefinitionDetails turns it
    // back into a number.
    const fieldProp = {
      description: name === 'creditScore' ? t(scoreTextOf(typed[name])) : c(label).desc,
      selectListDescription: typed[name] && `${typed[name]} ${t('financialnotificationsettings.explanation.4')}`,
      defaultRange: initial[name],
      rangeOptions: COMPARISONS.map(([comparison, text]) => ({ key: String(types[comparison]), value: t(text) })),
    };
    return { ...field, type: 'rangeInput', keyboardType: 'numeric', fieldProp };
  });
}

/**
 * An empty `val` passes, since leaving it out is how a rule is removed, but a comparison must be
 * chosen.
 */
const threshold = (val = yup.string()) => yup.object({ val, range: yup.string().required('common.emptyfield.error') });

/**
 * Empty text passes for the same reason. "0" fails, MAX_CREDIT_POINT itself passes, and text that
 * is no number fails because NaN compares as false.
 */
const isScore = (text?: string) => !text || (Number(text) > 0 && Number(text) <= MAX_CREDIT_POINT);

export const createFinancialAlertFormSchema = yup.object({
  totalDebt: threshold(),
  totalLimit: threshold(),
  creditScore: threshold(yup.string().test('maxScore', 'financialnotificationsettings.invalidscore.error', isScore)),
  newProduct: yup.boolean(),
  newApplication: yup.boolean(),
  latency: yup.boolean(),
});
