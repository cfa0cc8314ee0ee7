/*
 * Shows the loan form under a tab bar of loan types. The calculator and the chosen type live in
 * the outer component, and the form values in the inner one, which is made anew for each type. A
 * change of tab therefore drops what was typed but keeps the calculator and the limits it has
 * loaded. The type reaches the rules through the validation context and the request through its
 * callback.
 */
import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { Header } from '@/components/Header/Header';
import { Tab } from '@/components/Tab/Tab';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CREDIT_TYPE_LIST, type LoanType } from '../creditTypes';
import { CalculateInput } from '../parts/CalculateInput/CalculateInput';
import { CalculatorForm } from '../parts/CalculatorForm';
import type { Calculator } from '../useCalculator';
import { creditTypeCalculatorSchema, creditTypeFields, loanRequestOf, type LoanValues } from './loanForm';
import { useCreditCalculator } from './useCreditCalculator';

/**
 * Has the order of CREDIT_TYPE_LIST, because the bar reports a tab by its index and changeTab
 * looks that index up in the list. Sorting or filtering here would choose the wrong type.
 */
const CREDIT_TYPE_TABS = CREDIT_TYPE_LIST.map(({ key, tab, testKey }) => ({ key, title: tab, testKey }));

/** The loan form, with a tab for each loan type. */
export function CreditTypeCalculator() {
  const styles = useThemedStyle(creditTypeCalculatorStyle);
  const { t } = useAppTranslation();
  // The active tab is worked out from the stored type, so the tab bar keeps no choice of its own.
  const { calculator, loanType, activeTab, changeTab } = useCreditCalculator();

  return (
    <>
      <Header title={t(loanType.header)} />
      <View style={styles.tabs}>
        <Tab
          {...ElementIDs.tab(ScreenNames.CreditTypeCalculator, loanType.tabBarId)}
          tabs={CREDIT_TYPE_TABS}
          activeTab={activeTab}
          onChangeTab={changeTab}
        />
      </View>
      {/* Each type begins with a new form, so nothing can be cleared after its slider has reported. */}
      <LoanForm key={loanType.key} calculator={calculator} loanType={loanType} />
    </>
  );
}

function LoanForm({ calculator, loanType }: { calculator: Calculator; loanType: LoanType }) {
  const serviceData = calculator.limits.value;
  // The allowed amount depends on the loan type as well as on the server's data, so the context
  // carries both.
  const methods = useFormHandler<LoanValues>({
    validationSchema: creditTypeCalculatorSchema,
    context: { serviceData, creditType: loanType.key },
  });

  // The fields are undefined until the limits have come, since creditTypeFields cannot do without
  // them. The loan type is no form value, so the callback adds it to the request.
  return (
    <CalculatorForm
      {...{ calculator, methods, CalculateInput }}
      fields={serviceData && creditTypeFields(serviceData)}
      requestOf={values => loanRequestOf(values, loanType)}
    />
  );
}

const creditTypeCalculatorStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({ tabs: { paddingHorizontal: spacing(24), paddingTop: spacing(16) } });
