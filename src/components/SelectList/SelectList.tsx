/*
 * Shows options as a group of radio rows, with an optional title, description and search box above
 * them. The search text and the chosen key are local state: the text narrows the rows through
 * filterOptions, and a press marks its row and passes the option to onSelect. The caller is told
 * of the choice but need not hand it back for the mark to move.
 */
import { memo, useState } from 'react';
import { View } from 'react-native';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { SheetList } from '../BottomSheet/SheetList';
import { partIds } from '../elementIds/partIds';
import type { SelectOption } from '../Form/SelectOption';
import { Gap } from '../Gap/Gap';
import { ListItem } from '../ListItem/ListItem';
import { SearchInput } from '../SearchInput/SearchInput';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { filterOptions } from './filterOptions';
import { selectListStyle } from './selectListStyle';

interface SelectListProps {
  title?: string;
  description?: string;
  options?: readonly SelectOption[];
  /** The key that is selected at first; a later change is not followed. */
  selectedItem?: SelectOption['key'] | null;
  /** The key that is selected while no other is. */
  defaultSelection?: SelectOption['key'];
  /**
   * Only shows the box; the typed text has an effect when isFiltered is set too.
   */
  isSearchable?: boolean;
  /** Applies the search, and orders labels that are numbers. */
  isFiltered?: boolean;
  onSelect: (option: SelectOption) => void;
  searchPlaceholder?: string;
  testId?: string;
}

interface OptionRowProps {
  testID?: string;
  item: SelectOption;
  index: number;
  selected: boolean;
  onChoose: (option: SelectOption) => void;
}

// In a browser a scrolling list asks for all its rows again with each one that it adds.
const OptionRow = memo(function OptionRow({ onChoose, ...props }: OptionRowProps) {
  // The arrow function is made in here, because one made in renderItem would differ each time and
  // defeat the memo. A render of SelectList makes a new choose, so rows are spared only when the
  // list alone asks for them again.
  return <ListItem {...props} onSelect={() => onChoose(props.item)} />;
});

/** The choices of a select field, for a sheet with `isFlex`. */
export function SelectList({
  title,
  description,
  options = [],
  selectedItem,
  defaultSelection,
  isSearchable,
  isFiltered,
  onSelect,
  searchPlaceholder,
  testId,
}: SelectListProps) {
  const styles = useThemedStyle(selectListStyle);
  const { t } = useAppTranslation();
  const [search, setSearch] = useState('');
  // State keeps the value of the first render, so a selectedItem that changes later does not
  // compete with chosenKey.
  const [firstKey] = useState(selectedItem);
  const [chosenKey, setChosenKey] = useState<SelectOption['key']>();
  // A key chosen here comes first, then the first key, then the default. The default is read anew
  // at each render and may arrive late. A first key of 0 gives way to a default, but is kept where
  // there is none: 0 with a default of 3 gives 3, and 0 alone gives 0.
  const selectedKey = chosenKey ?? (firstKey || (defaultSelection ?? firstKey));
  // Without isFiltered the options keep the order in which they were given.
  const rows = isFiltered ? filterOptions(options, search) : options;
  // The base for the names of the parts: "city" gives the row with the key Bursa the testID
  // city_list_item_Bursa.
  const ids = { testID: testId };

  // The mark is set here, since the key that the caller may send back in selectedItem is not
  // followed.
  function choose(option: SelectOption) {
    setChosenKey(option.key);
    onSelect(option);
  }

  // The gap under the title is smaller when a description follows, which brings its own margin
  // below. The message for no result also stands in for the list when there are no options at all,
  // not just after a search.
  return (
    <View style={styles.container}>
      {Boolean(title) && (
        <>
          <Text role="heading" variant="xl" font="SpaceGroteskSemiBold" align="center" numberOfLines={3}>
            {title}
          </Text>
          <Gap size={description ? 10 : 24} />
        </>
      )}
      {Boolean(description) && (
        <Text variant="md" font="DMSansRegular" align="center" numberOfLines={3} style={styles.spaced}>
          {description}
        </Text>
      )}
      {isSearchable && (
        <View style={styles.spaced}>
          <SearchInput
            value={search}
            setValue={setSearch}
            placeholder={searchPlaceholder ?? t('common.search')}
            {...partIds(ids, 'search')}
          />
        </View>
      )}
      {rows.length > 0 ? (
        <SheetList
          role="radiogroup"
          data={rows}
          contentContainerStyle={styles.rows}
          keyExtractor={option => String(option.key)}
          renderItem={({ item, index }) => (
            <OptionRow
              item={item}
              index={index}
              selected={item.key === selectedKey}
              onChoose={choose}
              {...partIds(ids, `list_item_${item.key}`)}
            />
          )}
          {...partIds(ids, 'list')}
        />
      ) : (
        <View role="status" style={styles.noResult}>
          <Text font="DMSansMedium" color="body500" align="center">
            {t('common.noresultfound.error')}
          </Text>
        </View>
      )}
    </View>
  );
}
