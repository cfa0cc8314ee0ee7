/*
 * Lays out a calculator as a column: the state of its limits, the form, the button and the error
 * sheet. The button passes the form's values through validation, then through `requestOf`, and
 * hands the request to the calculator's `send`. A failed calculation comes back through the
 * calculator's own sheet, so this component keeps no state.
 */
import type { ComponentProps } from 'react';
import type { FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Form } from '@/components/Form/Form';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ReadState } from '@/components/ReadState/ReadState';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { CalculationRequest } from '../calculationTypes';
import type { Calculator } from '../useCalculator';

/**
 * Takes everything that the form takes, besides the calculator, so a caller passes its form's
 * props straight through.
 */
interface CalculatorFormProps<Values extends FieldValues> extends ComponentProps<typeof Form<Values>> {
  calculator: Calculator;
  /**
   * Called with validated values when the button is pressed, not while the member types.
   */
  requestOf: (values: Values) => CalculationRequest;
}

/** The body of every calculator: its fields, its button, and the sheet that tells why there is no result. */
export function CalculatorForm<Values extends FieldValues>(props: CalculatorFormProps<Values>) {
  // What is left in `form` goes to the form whole, and its `methods` also serve the button, so
  // both work on the same values.
  const { calculator, requestOf, ...form } = props;
  const { limits, errorSheet, send } = calculator;
  const styles = useThemedStyle(calculatorFormStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();

  return (
    <View style={styles.page}>
      <ReadState read={limits} compact style={styles.missingLimits} />
      <Form {...form} />
      <PageFooter variant="inline">
        <Button
          {...ElementIDs.button(screen, 'calculation')}
          title={t('calculation.calculate.button')}
          onPress={() => form.methods.handleSubmit(values => send(requestOf(values)))()}
        />
      </PageFooter>
      <NoticeSheet
        {...ElementIDs.modal(screen, 'error_modal')}
        {...errorSheet.subject}
        sheet={errorSheet}
        buttonTitle={t('page.notloaded.retry')}
      />
    </View>
  );
}

/**
 * The page grows to fill the room it is given, but can be taller than that.
 */
const calculatorFormStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { flexGrow: 1, paddingHorizontal: spacing(24), paddingTop: spacing(16) },
    missingLimits: { marginBottom: spacing(16) },
  });
