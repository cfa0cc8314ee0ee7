/*
 * Ties a row with a box and a label to one form field. A press writes the opposite of the value
 * shown, and the field's new value comes back as the tick. The form gets a way to focus the row as
 * well, which also brings it into view on the page.
 */
import { use } from 'react';
import { useController, type FieldValues } from 'react-hook-form';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { BoundField } from '../Form/BoundField';
import { Icon } from '../Icon/Icon';
import { PageScrollContext } from '../KeyboardScrollView/pageScrollContext';
import { Text, type TextProps } from '../Text/Text';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity, type TouchableOpacityProps } from '../TouchableOpacity/TouchableOpacity';

interface CheckboxProps<Values extends FieldValues> extends BoundField<Values>, TouchableOpacityProps {
  label?: string;
  /**
   * Colour is not among these, as it follows `disabled`.
   */
  labelProps?: Pick<TextProps, 'variant' | 'font' | 'customStyle'>;
  description?: string;
  /** For the box. */
  customStyle?: StyleProp<ViewStyle>;
}

/** Shows its field's error as a red border alone. */
export function Checkbox<Values extends FieldValues>(props: CheckboxProps<Values>) {
  // `style` goes to the row and `customStyle` to the box. `disabled` is taken out because the box
  // and the label change with it too.
  const { control, name, label, labelProps, description, disabled = false, customStyle, style, ...rowProps } = props;
  const styles = useThemedStyle(checkboxStyle);
  const { reveal } = use(PageScrollContext);
  const {
    field: { ref, ...field },
    fieldState,
  } = useController({ control, name });
  // A field without a value counts as unticked, so its first press writes true.
  const isTicked = Boolean(field.value);
  // The later style wins: a ticked box with an error keeps its fill but gets the red border,
  // because `failed` sets the border colour alone.
  const boxState = [isTicked && styles.ticked, fieldState.invalid && styles.failed, disabled && styles.disabled];

  /** A refused submit focuses the first bare box, for which a phone does not scroll. */
  function focusFrom(row: View) {
    row.focus();
    reveal(row);
  }

  // The form receives an object with a `focus` of its own instead of the row, and null when the
  // row goes. `rowProps` follows the handler, so a caller's `onPress` replaces the ticking,
  // whereas `style` is merged with the row's own.
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="checkbox"
        ref={row => ref(row && { focus: () => focusFrom(row) })}
        aria-checked={isTicked}
        aria-invalid={fieldState.invalid}
        activeOpacity={0.5}
        disabled={disabled}
        onPress={() => field.onChange(!isTicked)}
        {...rowProps}
        style={[styles.row, !description && styles.rowAlone, style]}
      >
        <View style={[styles.box, boxState, customStyle]}>{isTicked && <Icon name="check" size={9} />}</View>
        <Text {...labelProps} color={disabled ? 'spunPearl' : 'primaryText'} style={styles.label}>
          {label}
        </Text>
      </TouchableOpacity>
      {description ? (
        <Text font="DMSansMedium" variant="xs" color="body500" style={styles.description}>
          {description}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The description is indented by the box and the gap, 18 + 10 before scaling, so that it starts
 * under the label. Change these together. A row without a description gets a minimum height
 * instead.
 */
const checkboxStyle = ({ colors }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing(10), paddingVertical: spacing(4) },
    rowAlone: { minHeight: spacing(40) },
    box: {
      width: responsiveWidth(18),
      height: responsiveWidth(18),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 4,
      borderWidth: responsiveWidth(1),
      borderColor: colors.body450,
    },
    ticked: { backgroundColor: colors.successLight, borderColor: colors.successLight },
    failed: { borderColor: colors.error },
    disabled: { opacity: 0.7 },
    label: { flex: 1 },
    description: { marginLeft: responsiveWidth(18) + spacing(10) },
  });
