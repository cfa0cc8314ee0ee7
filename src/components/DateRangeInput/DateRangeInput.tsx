import type { FieldValues } from 'react-hook-form';
import { View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';

import { FieldFrame } from '../FieldFrame/FieldFrame';
import { fieldFrameStyle } from '../FieldFrame/fieldFrameStyle';
import { FieldText } from '../FieldFrame/FieldText';
import { Icon, type IconName, type IconProps } from '../Icon/Icon';
import { useResponsive } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import { useDateRangeInput, type DateRangeOptions } from './useDateRangeInput';

interface DateRangeInputProps<Values extends FieldValues> extends DateRangeOptions<Values> {
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
  iconName?: IconName | '';
  iconProps?: Partial<IconProps>;
  textInputProps?: TextInputProps;
}

/** One end of a range of dates, typed as "DD/MM/YYYY". It must stand inside the form's provider. */
export function DateRangeInput<Values extends FieldValues>(props: DateRangeInputProps<Values>) {
  const { name, label, containerStyle, iconName = 'calendar', iconProps, textInputProps } = props;
  const frame = useThemedStyle(fieldFrameStyle);
  const { spacing } = useResponsive();
  const { isFocused, isFloated, textProps } = useDateRangeInput(props);

  return (
    <FieldFrame
      label={label}
      isFocused={isFocused}
      isFloated={isFloated}
      restingSize={14}
      hasIcon={iconName !== ''}
      style={containerStyle}
    >
      <FieldText
        testID={`DateRangeInput_${name}`}
        label={label}
        isLabelResting={!isFloated}
        keyboardType="number-pad"
        autoComplete="off"
        style={iconName !== '' && { paddingRight: spacing(40) }}
        {...textProps}
        {...textInputProps}
      />
      {iconName !== '' && (
        <View style={[frame.iconSlot, frame.untouchable]}>
          <Icon name={iconName} size={20} {...iconProps} />
        </View>
      )}
    </FieldFrame>
  );
}
