import { object, string } from 'yup';

import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import type { Translate } from '@/services/translations/i18n';

import type { ReportCalendar } from './reportCalendar';

/** The same in every month: what becomes of the 31st in a short one is the server's to say. */
const DAYS = Array.from({ length: 31 }, (_, index) => String(index + 1));

export const reportCreationDaySchema = object({ reportCreationDay: string() });

export const reportCreationDateFields = ({ day, changesLeft }: ReportCalendar, t: Translate): FormFieldDescriptor[] => [
  {
    name: 'reportCreationDay',
    type: 'selectList',
    label: 'mypackages.explanation.4',
    listLabel: t('common.pleaseselect'),
    options: DAYS.map(key => ({ key, value: t('mypackages.thdayofeverymonth', { value: key }) })),
    defaultSelection: day,
    disabled: changesLeft === 0,
    notCol: true,
  },
];
