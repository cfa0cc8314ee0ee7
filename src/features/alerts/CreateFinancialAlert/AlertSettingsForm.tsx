/*
 * Lays out the editable alert settings: three thresholds, three notice checkboxes and a save
 * button. useCreateFinancialAlert turns the stored configuration into form methods, initial
 * values, a save function and the state of the unsaved-changes sheet. All inputs work on that one
 * form, and the footer button and the sheet call the same save.
 */
import { useWatch, type UseFormReturn } from 'react-hook-form';
import { View } from 'react-native';

import { ErrorLine } from '@/components/AlertMessage/ErrorLine';
import { Button } from '@/components/Button/Button';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { Form } from '@/components/Form/Form';
import { UnsavedChangesSheet } from '@/components/NoticeSheet/UnsavedChangesSheet';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { AlertConfiguration } from '../alertTypes';
import type { FinancialAlertFormValues, NoticeField } from './alertRules';
import { AlertSettingsPage } from './AlertSettingsPage';
import { createFinancialAlertFields } from './createFinancialAlertForm';
import { createFinancialAlertStyle } from './createFinancialAlertStyle';
import { useCreateFinancialAlert } from './useCreateFinancialAlert';

/**
 * The order is the order on the screen. Each title key is used twice, for the label and, through
 * its description, for the text beneath it.
 */
const NOTICES: { name: NoticeField; title: string }[] = [
  { name: 'newProduct', title: 'financialnotificationsettings.newproductlaunch.title' },
  { name: 'newApplication', title: 'financialnotificationsettings.applicationnotice.title' },
  { name: 'latency', title: 'financialnotificationsettings.delaywarning.title' },
];

export function AlertSettingsForm({ configuration }: { configuration: AlertConfiguration }) {
  const styles = useThemedStyle(createFinancialAlertStyle);
  const { t, c } = useAppTranslation();
  const { methods, initialValues, unsavedSheet, save } = useCreateFinancialAlert(configuration);

  // Handed to the page as its sticky footer rather than drawn among the fields.
  const footer = (
    <PageFooter>
      <Button
        {...ElementIDs.button(ScreenNames.CreateFinancialAlert, 'save')}
        title={t('common.save.button')}
        onPress={save}
      />
    </PageFooter>
  );

  // The checkboxes bind to the form through `control` and the field name, so a name here must
  // match a key of the form values.
  return (
    <AlertSettingsPage footer={footer}>
      <ErrorLine isSpaced />
      <View>
        <Thresholds methods={methods} initialValues={initialValues} />
      </View>
      <View style={styles.notices}>
        <SectionHeader title={t('common.financialalerts')} />
        {NOTICES.map(({ name, title }) => (
          <Checkbox
            key={name}
            control={methods.control}
            name={name}
            label={t(title)}
            labelProps={{ font: 'DMSansSemiBold', variant: 'md' }}
            description={c(title).desc}
          />
        ))}
      </View>
      <UnsavedChangesSheet sheet={unsavedSheet} onSave={() => void save()} />
    </AlertSettingsPage>
  );
}

interface ThresholdsProps {
  /**
   * The same object that the checkboxes get their control from, so thresholds and notices are
   * saved together.
   */
  methods: UseFormReturn<FinancialAlertFormValues>;
  /**
   * The values the form began with; they supply each field's default range and do not follow
   * typing.
   */
  initialValues: FinancialAlertFormValues;
}

/** Their descriptions follow what is typed. */
function Thresholds({ methods, initialValues }: ThresholdsProps) {
  const translation = useAppTranslation();
  // The result has the order of `name`, so the two lists must change together. Watching here
  // subscribes this component to typing without making AlertSettingsForm watch the fields itself.
  const [debt, limit, score] = useWatch({ control: methods.control, name: ['totalDebt', 'totalLimit', 'creditScore'] });
  // Keeps only the text of each field. A chosen comparison lives in `range`, which the
  // descriptions do not use.
  const typed = { totalDebt: debt.val, totalLimit: limit.val, creditScore: score.val };

  return <Form methods={methods} fields={createFinancialAlertFields(typed, initialValues, translation)} goesOn />;
}
