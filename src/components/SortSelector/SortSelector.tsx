/*
 * Joins a sort control to a bottom sheet that lists the options as a radio group. Pressing the
 * control opens the sheet; picking an option or clearing reports to the caller and then closes it.
 * The new choice shows only once the caller passes it back as `selectedOption`, since no copy is
 * held here. The control stands alone or, with the info row, in a box beside an icon and a text.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { CommonBottomSheetModal } from '../BottomSheet/CommonBottomSheetModal';
import { SheetList } from '../BottomSheet/SheetList';
import { useSheet } from '../BottomSheet/useSheet';
import { ListItem } from '../ListItem/ListItem';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity } from '../TouchableOpacity/TouchableOpacity';
import { SortControl, type SortControlLook } from './SortControl';
import { sortSelectorStyle } from './sortSelectorStyle';

interface SortOption {
  /** The empty text stands for no choice. */
  id: string;
  label: string;
}

interface SortSelectorProps extends SortControlLook {
  /**
   * Each `id` serves as list key and as the value compared with `selectedOption`, so ids must be
   * distinct.
   */
  options: readonly SortOption[];
  selectedOption?: string;
  onSelect: (id: string) => void;
  /** Runs after `onSelect('')`. */
  onClear?: () => void;
  modalTitle?: string;
  /** Names the choice in a tooltip, and marks the control while there is one. */
  showSelectedLabel?: boolean;
  /**
   * Switches to the row layout. `infoIcon`, `infoText`, `infoTextStyle` and `containerStyle` have
   * no effect without it.
   */
  showInfoRow?: boolean;
  infoIcon?: ReactNode;
  infoText?: string;
  infoTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Not enough by itself: the link also needs a non-empty `selectedOption`, so it is absent when
   * there is nothing to clear.
   */
  showClearButton?: boolean;
  clearButtonText?: string;
}

/** A sort icon that opens a sheet of orders. The caller keeps the choice. */
export function SortSelector({
  options,
  selectedOption,
  onSelect,
  onClear,
  modalTitle = 'Sırala',
  showSelectedLabel = false,
  showInfoRow = false,
  infoIcon,
  infoText,
  infoTextStyle,
  containerStyle,
  showClearButton = false,
  clearButtonText = 'Seçimi Temizle',
  ...controlLook
}: SortSelectorProps) {
  const styles = useThemedStyle(sortSelectorStyle);
  const sheet = useSheet();
  // Undefined when labels are off or no option has the selected id. Both the tooltip and the
  // marked border depend on it, so an unknown id leaves the control unmarked.
  const selectedLabel = showSelectedLabel ? options.find(({ id }) => id === selectedOption)?.label : undefined;
  // Built once and placed in either layout, so both behave alike.
  const control = <SortControl {...controlLook} tooltip={selectedLabel} onPress={() => sheet.open()} />;

  function choose(id: string) {
    // Reported even when the option is already the selected one, so `onSelect` may receive an
    // unchanged id.
    onSelect(id);
    sheet.close();
  }

  function clear() {
    // The empty id goes out first, so a caller that handles only `onSelect` still learns of the
    // clearing.
    onSelect('');
    onClear?.();
    sheet.close();
  }

  return (
    <>
      {showInfoRow ? (
        <View style={[styles.infoRow, containerStyle]}>
          <View style={[styles.box, styles.infoBox]}>
            {infoIcon}
            <Text font="DMSansMedium" variant="sm" color="bodyBlack" style={[styles.infoText, infoTextStyle]}>
              {infoText}
            </Text>
          </View>
          <View style={[styles.box, Boolean(selectedLabel) && styles.markedBox]}>{control}</View>
        </View>
      ) : (
        control
      )}
      <CommonBottomSheetModal sheet={sheet} showCrossBackground isFlex>
        <View style={styles.sheet}>
          <Text role="heading" font="SpaceGroteskSemiBold" variant="xl" color="bodyBlack" align="center">
            {modalTitle}
          </Text>
          <SheetList
            role="radiogroup"
            data={options}
            keyExtractor={({ id }) => id}
            renderItem={({ item: { id, label }, index }) => (
              <ListItem
                item={{ key: id, value: label }}
                index={index}
                selected={id === selectedOption}
                onSelect={() => choose(id)}
              />
            )}
          />
          {showClearButton && Boolean(selectedOption) && (
            <TouchableOpacity onPress={clear} style={styles.clearLink}>
              <Text font="DMSansMedium" variant="sm" color="cobaltBlue" underlined>
                {clearButtonText}
              </Text>
            </TouchableOpacity>
          )}
        </View>
      </CommonBottomSheetModal>
    </>
  );
}
