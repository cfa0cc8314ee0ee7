/*
 * Shows the two filters over the payment months and the bottom sheets in which they are changed.
 * The chosen period and status belong to the parent: they come in as keys, and a choice goes back
 * through `onPeriod` or `onStatus`. The row opens a sheet, and `FilterSheet` turns the picked
 * option into its key.
 */
import { useSheet, type SheetControl } from '@/components/BottomSheet/useSheet';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { FilterRow } from '@/components/FilterRow/FilterRow';
import { OptionSheet } from '@/components/FilterRow/OptionSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { PaymentPerformance } from '../products';
import { ALL, generateStatusOptions, periodOptions, type FilterOption } from './paymentFilters';

interface MonthFiltersProps {
  performance: PaymentPerformance;
  period: string;
  status: string;
  onPeriod: (key: string) => void;
  onStatus: (key: string) => void;
}

/** How far back the months go, and how they were paid. */
export function MonthFilters({ performance, period, status, onPeriod, onStatus }: MonthFiltersProps) {
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  // Each sheet needs its own control, since both stay rendered and are opened separately.
  const periodSheet = useSheet();
  const statusSheet = useSheet();
  const periods = periodOptions(t);
  // A period that is not among the options leaves this undefined, and the row then shows empty
  // text.
  const chosen = periods.find(({ key }) => key === period);

  return (
    <>
      <FilterRow
        ground="secondaryBackground"
        period={{
          text: chosen?.value ?? '',
          ids: ElementIDs.dropdown(screen, chosen?.elementKey ?? ''),
          onPress: () => periodSheet.open(),
        }}
        filter={{
          ids: ElementIDs.button(screen, 'statusFilter'),
          isMarked: status !== ALL,
          // The status button has no text for the choice, so its mark is what tells that a status
          // other than `ALL` is filtering the months.
          onPress: () => statusSheet.open(),
        }}
      />
      <FilterSheet
        sheet={periodSheet}
        name="periodSelect"
        title={t('financialcompass.termselection')}
        options={periods}
        value={period}
        onChange={onPeriod}
      />
      <FilterSheet
        sheet={statusSheet}
        name="filter"
        title={t('financialcompass.filter')}
        options={generateStatusOptions(performance, t)}
        value={status}
        onChange={onStatus}
      />
    </>
  );
}

interface FilterSheetProps {
  sheet: SheetControl;
  /** Names the title's identifier. */
  name: string;
  title: string;
  options: FilterOption[];
  /** The key of the chosen option. */
  value: string;
  onChange: (key: string) => void;
}

/**
 * Adds what both sheets share: identifiers built from the screen and `name`, and one for each
 * option from its `elementKey`. Callers then deal in keys alone.
 */
function FilterSheet({ sheet, name, title, options, value, onChange }: FilterSheetProps) {
  const screen = useScreenPart();

  return (
    <OptionSheet
      sheet={sheet}
      id={`${screen}_${name}`}
      title={title}
      titleIds={ElementIDs.text(screen, name)}
      snapPoints={['70%', '70%']}
      options={options.map(option => ({ ...option, ids: ElementIDs.text(screen, option.elementKey) }))}
      selectedKey={value}
      onSelect={({ key }) => onChange(key)}
    />
  );
}
