// No screen uses this today.
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { OptionSheet } from '@/components/FilterRow/OptionSheet';

interface PeriodSelectionModalProps {
  sheet: SheetControl;
  selectedPeriod: string;
  onSelectPeriod: (value: string) => void;
  options: { label: string; value: string }[];
  title?: string;
}

export function PeriodSelectionModal(props: PeriodSelectionModalProps) {
  const { sheet, selectedPeriod, onSelectPeriod, options, title = 'Dönem Seçimi' } = props;

  return (
    <OptionSheet
      sheet={sheet}
      id="period_selection"
      title={title}
      snapPoints={['60%']}
      options={options.map(({ label, value }) => ({ key: value, value: label }))}
      selectedKey={selectedPeriod}
      onSelect={({ key }) => onSelectPeriod(key)}
    />
  );
}
