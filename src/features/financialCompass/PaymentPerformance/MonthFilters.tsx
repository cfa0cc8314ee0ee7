import { View, Keyboard } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import type { Sheet } from '@/components/BottomSheet/useSheet';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { OptionSheet } from '@/components/FilterRow/OptionSheet';
import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ALL, type FilterOption } from './paymentFilters';
import { paymentPerformanceStyle } from './paymentPerformanceStyle';

interface FilterProps {
  options: FilterOption[];
  /** The key of the chosen option. */
  value: string;
  onChange: (key: string) => void;
}

function show(sheet: Sheet) {
  Keyboard.dismiss();
  sheet.open();
}

export function PeriodFilter(props: FilterProps) {
  const styles = useThemedStyle(paymentPerformanceStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  const sheet = useSheet();
  const chosen = props.options.find(({ key }) => key === props.value);

  return (
    <>
      <TouchableOpacity
        onPress={() => show(sheet)}
        style={styles.periodField}
        {...ElementIDs.dropdown(screen, chosen?.elementKey ?? '')}
      >
        <Text font="DMSansMedium" variant="md" numberOfLines={1}>
          {chosen?.value}
        </Text>
        <Icon name="down" size={24} />
      </TouchableOpacity>
      <FilterSheet {...props} sheet={sheet} title={t('financialcompass.termselection')} titleKey="periodSelect" />
    </>
  );
}

export function StatusFilter(props: FilterProps) {
  const styles = useThemedStyle(paymentPerformanceStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  const sheet = useSheet();
  const title = t('financialcompass.filter');

  return (
    <>
      <TouchableOpacity
        onPress={() => show(sheet)}
        style={styles.statusButton}
        {...ElementIDs.button(screen, 'statusFilter')}
        aria-label={title}
      >
        <Icon name="filter" size={24} />
        {props.value !== ALL && <View testID="statusFilterDot" style={styles.dot} />}
      </TouchableOpacity>
      <FilterSheet {...props} sheet={sheet} title={title} titleKey="filter" />
    </>
  );
}

function FilterSheet({
  sheet,
  title,
  titleKey,
  options,
  value,
  onChange,
}: FilterProps & { sheet: Sheet; title: string; titleKey: string }) {
  const screen = useScreenPart();

  return (
    <OptionSheet
      sheet={sheet}
      id={`${screen}_${titleKey}`}
      title={title}
      titleIds={ElementIDs.text(screen, titleKey)}
      snapPoints={['70%', '70%']}
      options={options.map(option => ({ ...option, ids: ElementIDs.text(screen, option.elementKey) }))}
      selectedKey={value}
      onSelect={({ key }) => onChange(key)}
    />
  );
}
