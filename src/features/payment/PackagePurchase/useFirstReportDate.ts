import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { FIRST_REPORT_DATE_PATTERN, validateDateInput } from '@/features/packages/packageDates';
import { dayjs } from '@/services/calendar';

/** The day of a package's first report. It begins as today. */
export function useFirstReportDate() {
  const [today, setToday] = useState(() => dayjs());
  const form = useForm({ defaultValues: { firstReportDate: today.format(FIRST_REPORT_DATE_PATTERN) } });

  /** Midnight may have passed since the page was opened. */
  function check() {
    const now = dayjs();
    const text = form.getValues('firstReportDate');
    setToday(now);
    return { text, problem: validateDateInput(text, now) };
  }

  return { field: { control: form.control, today }, check };
}
