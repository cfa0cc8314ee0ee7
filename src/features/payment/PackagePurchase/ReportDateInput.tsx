/*
 * Draws the heading and the input for the day of a package's first report. The text lives in the
 * form behind the control, and both control and today come from useFirstReportDate, whose check
 * applies the same validateDateInput when the member continues.
 */
import { useWatch } from 'react-hook-form';

import { DateInputField } from '@/components/DateInput/DateInputField';
import { validateDateInput } from '@/features/packages/packageDates';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { PackagePurchaseIDs as IDs } from './PackagePurchaseIDs';
import { SectionHeading } from './SectionHeading';
import type { useFirstReportDate } from './useFirstReportDate';

/** Its message comes and goes while the member types. */
export function ReportDateInput({ control, today }: ReturnType<typeof useFirstReportDate>['field']) {
  const { t } = useAppTranslation();
  // Subscribes to the field, so each change redraws the component and the message is worked out
  // from the latest text.
  const text = useWatch({ control, name: 'firstReportDate' });

  // The hundred years on either side are only the limits given to the input; the message comes
  // from validateDateInput.
  return (
    <>
      <SectionHeading
        title={t('packages.reportproddate')}
        titleIds={IDs.reportDateTitleText}
        explanation={t('packages.choosereportday.explanation')}
        explanationIds={IDs.reportDateSubtitleText}
      />
      <DateInputField
        {...IDs.firstReportDate}
        control={control}
        name="firstReportDate"
        label={t('packages.firstreportproddate')}
        min={today.subtract(100, 'year')}
        max={today.add(100, 'year')}
        errorMessage={validateDateInput(text, today)}
      />
    </>
  );
}
