/*
 * Joins a form field to a list in a bottom sheet. A press on the field opens the sheet, and a
 * choice in the list goes to useSelection, which stores its key in the form and supplies the text
 * to show, after which the sheet closes. SelectList marks its rows from state of its own, so the
 * field's text and the marked row are worked out apart.
 */
import type { FieldValues } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';

import { CommonBottomSheetModal } from '../BottomSheet/CommonBottomSheetModal';
import { useSheet } from '../BottomSheet/useSheet';
import { useFieldError } from '../FieldFrame/FieldErrorContext';
import { FieldFrame } from '../FieldFrame/FieldFrame';
import { fieldFrameStyle } from '../FieldFrame/fieldFrameStyle';
import { Icon } from '../Icon/Icon';
import { SelectList } from '../SelectList/SelectList';
import { Text } from '../Text/Text';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity, type TouchableOpacityProps } from '../TouchableOpacity/TouchableOpacity';
import { useSelectInputIds } from './useSelectInputIds';
import { useSelection, type SelectionOptions } from './useSelection';

interface SelectInputProps<Values extends FieldValues> extends SelectionOptions<Values> {
  label?: string;
  /** The title of the sheet, where that is not the label. */
  listLabel?: string;
  disabled?: boolean;
  isSearchable?: boolean;
  isFiltered?: boolean;
  searchPlaceholder?: string;
  errorMessage?: string;
  /**
   * This and the next are handed to the sheet as its two snap points, in this order.
   */
  modalInitialPercentage?: `${number}%`;
  modalMaxiumumPercentage?: `${number}%`;
  testId?: string;
  uniqueId?: string;
}

/** A form's entry that is chosen from a list in a sheet. */
export function SelectInput<Values extends FieldValues>(props: SelectInputProps<Values>) {
  const { name, label, listLabel, disabled, errorMessage, testId, uniqueId } = props;
  // Filtering is on unless a caller turns it off, while SelectList by itself treats a missing
  // isFiltered as off.
  const { options, defaultSelection, isSearchable, isFiltered = true, searchPlaceholder } = props;
  const { modalInitialPercentage = '70%', modalMaxiumumPercentage = '85%' } = props;
  const frame = useThemedStyle(fieldFrameStyle);
  const styles = useThemedStyle(selectInputStyle);
  const ids = useSelectInputIds(uniqueId);
  const sheet = useSheet();
  // The props go in whole, because the hook reads control, name and methods from them as well. The
  // ref is put on the opener, which gives the form library an element for this field.
  const { ref, selectedKey, text, choose } = useSelection(props);

  // Another field may still have the focus, and its keyboard would otherwise stay up when the
  // sheet opens.
  function open() {
    Keyboard.dismiss();
    sheet.open();
  }

  // The label floats whenever there is text, also for a default that is shown but not stored. The
  // accessible name joins label and text: "City" and "Bursa" give "City, Bursa", and without a
  // text it is just "City".
  return (
    <>
      <FieldFrame {...{ label, errorMessage, ids }} errorId={name} isFloated={text !== ''} isMuted={disabled} hasIcon>
        <Opener
          ref={ref}
          testID={testId}
          aria-label={[label, text].filter(Boolean).join(', ')}
          activeOpacity={1}
          disabled={disabled}
          onPress={open}
          style={styles.touchable}
        >
          <View {...ids.contentRow} style={styles.row}>
            <Text
              {...ids.selectedItemText}
              font="DMSansMedium"
              variant="md"
              color={disabled ? 'disabledText' : 'bodyBlack'}
              numberOfLines={1}
              style={[styles.text, frame.besideIcon, Boolean(label) && frame.underLabel]}
            >
              {text}
            </Text>
            <View {...ids.iconContainer} style={[frame.iconSlot, disabled && styles.dimmed]}>
              <Icon {...ids.downIcon} name="down" size={24} />
            </View>
          </View>
        </Opener>
      </FieldFrame>
      <CommonBottomSheetModal
        {...ids.sheet}
        sheet={sheet}
        isFlex
        isPadding={false}
        snapPoints={[modalInitialPercentage, modalMaxiumumPercentage]}
      >
        <View {...ids.list} style={styles.list}>
          <SelectList
            {...{ testId, options, defaultSelection, isFiltered, isSearchable, searchPlaceholder }}
            title={listLabel || label}
            selectedItem={selectedKey}
            onSelect={option => {
              // One press is enough, with no step to confirm. The form is given the key before the
              // sheet is told to close.
              choose(option);
              sheet.close();
            }}
          />
        </View>
      </CommonBottomSheetModal>
    </>
  );
}

/**
 * A component of its own, because the hook reads the nearest context above it. Called in
 * SelectInput, it would look above FieldFrame and not inside it. The attribute stands after the
 * spread, so it wins over one in the props.
 */
function Opener(props: TouchableOpacityProps) {
  return <TouchableOpacity {...props} aria-describedby={useFieldError()?.['aria-describedby']} />;
}

/**
 * The text takes all the width that is left, which keeps the icon at the end of the row.
 */
const selectInputStyle = (_theme: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    touchable: { flex: 1, borderRadius: spacing(7) },
    row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    text: { flex: 1, paddingLeft: spacing(16) },
    dimmed: { opacity: 0.35 },
    // It may be long, and asks for no more than the sheet's own height.
    list: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  });
