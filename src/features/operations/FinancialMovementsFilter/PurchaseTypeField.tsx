/*
 * Shows the chosen report or package type in a box, and opens a sheet to choose another. Two
 * things are kept apart: the choice, which lives in the form, and the visible tab, which is local
 * state. Changing the tab swaps the options and leaves the choice alone; picking an option
 * replaces the whole choice.
 */
import { useState } from 'react';
import { useController, type Control } from 'react-hook-form';
import { Keyboard, StyleSheet } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { fixedID } from '@/components/elementIds/elementIds';
import { FieldFrame } from '@/components/FieldFrame/FieldFrame';
import { OptionSheet } from '@/components/FilterRow/OptionSheet';
import { Icon } from '@/components/Icon/Icon';
import { Tab } from '@/components/Tab/Tab';
import { Text } from '@/components/Text/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { codeOptionsOf } from '../parts/codeOptionsOf';
import type { PurchaseFilterValues } from './purchaseFilterRules';

const SHEET_ID = 'financial_movements_filter_bottom_sheet';

/**
 * `group` names where the options come from and `field` the half of the form's value that a pick
 * fills. `as const` keeps `field` a literal type, so that it can index that value.
 */
const REPORTS = {
  key: 'Rapor',
  testKey: 'Rapor',
  title: 'settings.invoicesettings.financialtransactions.filter.report.tab',
  group: 'invoicesettings.financialtransactions.reporttype',
  field: 'reportType',
} as const;

const PACKAGES = {
  key: 'Paket',
  testKey: 'Paket',
  title: 'settings.invoicesettings.financialtransactions.filter.package.tab',
  group: 'invoicesettings.financialtransactions.packagetype',
  field: 'packageType',
} as const;

/**
 * The position here is the index by which `Tab` and this field speak of a tab. An index outside
 * the list falls back to the reports.
 */
const TABS = [REPORTS, PACKAGES];

/** One report type or one package type, chosen in a sheet with a tab for each. */
export function PurchaseTypeField({ control, title }: { control: Control<PurchaseFilterValues>; title: string }) {
  const { t, lang } = useAppTranslation();
  const { field } = useController({ control, name: 'type' });
  const sheet = useSheet();
  // With neither type set the reports come first. A pick writes both halves, the other one as
  // null: `KLASIK` among the packages gives a `reportType` of null and a `packageType` of
  // `KLASIK`.
  const heldTab = field.value.packageType === null ? REPORTS : PACKAGES;
  const heldCode = field.value[heldTab.field];
  // Looks in the group of the held choice, not of the visible tab, so the box keeps its text while
  // the member looks through the other tab. Without a match it shows the word for all.
  const held = codeOptionsOf(heldTab.group, lang).find(({ key }) => key === heldCode);
  const [tab, setTab] = useState(heldTab);

  function open() {
    // An amount field may still have the focus, and its keyboard would get in the way of the
    // sheet.
    Keyboard.dismiss();
    // The initial state counts only for the first render. Setting the tab here makes each opening
    // start at the held choice, even after the form was cleared or another tab was left open.
    setTab(heldTab);
    sheet.open();
  }

  return (
    <>
      <FieldFrame isFloated={false}>
        <TouchableOpacity
          {...fixedID('financial_movements_filter_report_type_button')}
          onPress={open}
          style={styles.box}
        >
          <Text
            {...fixedID('financial_movements_filter_report_type_value')}
            font="DMSansMedium"
            variant="md"
            style={styles.text}
          >
            {held?.value ?? t('common.All')}
          </Text>
          <Icon name="down" size={24} />
        </TouchableOpacity>
      </FieldFrame>
      <OptionSheet
        sheet={sheet}
        id={SHEET_ID}
        rowsNamedBy="key"
        title={title}
        snapPoints={['60%']}
        options={codeOptionsOf(tab.group, lang)}
        selectedKey={heldCode}
        onSelect={({ key }) => field.onChange({ reportType: null, packageType: null, [tab.field]: key })}
      >
        <Tab
          {...fixedID(`${SHEET_ID}_list_tab`)}
          tabs={TABS}
          activeTab={TABS.indexOf(tab)}
          onChangeTab={index => setTab(TABS[index] ?? REPORTS)}
        />
      </OptionSheet>
    </>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingRight: 12 },
  text: { flex: 1 },
});
