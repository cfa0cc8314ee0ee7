/*
 * Draws one field in two halves: an amount to type and a comparison to pick from a bottom sheet.
 * `useRangeInput` owns the form value and returns the amount's props, the option's text and the
 * handlers, while this component adds the layout, the focus look and the sheet. Typing reaches the
 * form through `amountProps`; a pick in the list reaches it through `choose`. An error on the
 * amount marks the whole card and is written below it.
 */
import type { FieldValues } from 'react-hook-form';
import { Keyboard, View } from 'react-native';

import { CommonBottomSheetModal } from '../BottomSheet/CommonBottomSheetModal';
import { useSheet } from '../BottomSheet/useSheet';
import { fieldFrameStyle } from '../FieldFrame/fieldFrameStyle';
import { FieldText, type FieldTextProps } from '../FieldFrame/FieldText';
import { useFieldFocus } from '../FieldFrame/useFieldFocus';
import { FormErrorMessage } from '../FormErrorMessage/FormErrorMessage';
import { Icon } from '../Icon/Icon';
import { SelectList } from '../SelectList/SelectList';
import { Text } from '../Text/Text';
import { useTheme } from '../theme/useTheme';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity } from '../TouchableOpacity/TouchableOpacity';
import { rangeInputStyle } from './rangeInputStyle';
import { useRangeInput, type RangeOptions } from './useRangeInput';

interface RangeInputProps<Values extends FieldValues> extends RangeOptions<Values>, Omit<FieldTextProps, 'ref'> {
  isSearchable?: boolean;
  isFiltered?: boolean;
  modalInitialPercentage?: `${number}%`;
  modalMaxiumumPercentage?: `${number}%`;
}

/** An amount together with a comparison (less, equal, more), kept in one form value. */
export function RangeInput<Values extends FieldValues>(props: RangeInputProps<Values>) {
  // These are taken out so that they do not reach the text field through `own`, which is spread
  // last and wins over `amountProps` and `focusProps`. Left in, the raw `value` would take the
  // place of a formatted one, and `onFocus` would bypass `useFieldFocus`.
  const { control, name, fieldProp, format, maxLength, value, label, isSearchable, isFiltered, onFocus, ...rest } =
    props;
  // With neither given, both snap points are 50%, so the sheet has a single height.
  const { modalInitialPercentage = '50%', modalMaxiumumPercentage = '50%', ...own } = rest;
  const { colors } = useTheme().theme;
  const frame = useThemedStyle(fieldFrameStyle);
  const styles = useThemedStyle(rangeInputStyle);
  const sheet = useSheet();
  // Takes the whole `props`, because the hook needs the names that were removed from `rest`.
  const { amountProps, range, optionText, errorMessage, choose, markTouched } = useRangeInput(props);
  // `markTouched` is the controller's `onBlur`, through which the form learns that the field was
  // touched.
  const { isFocused, focusProps } = useFieldFocus({ onFocus, markTouched });
  // Shared by both halves so that they look alike. `styles.half` comes last, so its flex and
  // background win over the frame's.
  const half = [frame.box, frame.frame, styles.half];

  // The amount may still have the focus, and its keyboard would take up the room in which the
  // sheet opens.
  function openOptions() {
    Keyboard.dismiss();
    sheet.open();
  }

  return (
    <View>
      <View style={[frame.box, styles.card, Boolean(errorMessage) && frame.failed]}>
        <Text font="DMSansSemiBold" variant="md">
          {label}
        </Text>
        <View style={styles.row}>
          <View style={[half, isFocused && frame.focused]}>
            <FieldText
              aria-label={label}
              keyboardType="number-pad"
              autoComplete="off"
              placeholderTextColor={colors.body500}
              style={styles.amount}
              {...amountProps}
              {...focusProps}
              {...own}
            />
          </View>
          <View style={half}>
            <TouchableOpacity activeOpacity={1} onPress={openOptions} style={styles.option}>
              <Text font="DMSansMedium" variant="md" numberOfLines={1} style={styles.fill}>
                {optionText}
              </Text>
              <Icon name="down" size={24} />
            </TouchableOpacity>
          </View>
        </View>
        {fieldProp?.description ? (
          <View style={styles.row}>
            <Icon name="info" size={16} tintColor="body500" />
            <Text variant="xs" color="body500" style={styles.fill}>
              {fieldProp.description}
            </Text>
          </View>
        ) : null}
      </View>
      <FormErrorMessage message={errorMessage} />
      <CommonBottomSheetModal sheet={sheet} isFlex snapPoints={[modalInitialPercentage, modalMaxiumumPercentage]}>
        <SelectList
          title={label}
          description={fieldProp?.selectListDescription}
          options={fieldProp?.rangeOptions}
          selectedItem={range}
          defaultSelection={fieldProp?.defaultRange.range}
          isSearchable={isSearchable}
          isFiltered={isFiltered}
          onSelect={option => {
            // A pick is final: it is stored and the sheet closes at once, with no step to confirm
            // it.
            choose(option);
            sheet.close();
          }}
        />
      </CommonBottomSheetModal>
    </View>
  );
}
