import type { FieldValues } from 'react-hook-form';
import { View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';

import { ElementIDs } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';
import { FieldFrame } from '../FieldFrame/FieldFrame';
import { fieldFrameStyle } from '../FieldFrame/fieldFrameStyle';
import { FieldText } from '../FieldFrame/FieldText';
import { Icon, type IconName, type IconProps } from '../Icon/Icon';
import { Text } from '../Text/Text';
import { useResponsive } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import { useDateRangeInput, type DateRangeOptions } from './useDateRangeInput';

interface DateRangeInputProps<Values extends FieldValues> extends DateRangeOptions<Values> {
  label?: string;
  /** For a narrow field: at rest, the label's first two words stand on two lines. */
  breakLabel?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  iconName?: IconName | '';
  iconProps?: Partial<IconProps>;
  textInputProps?: TextInputProps;
}

/** One end of a range of dates, typed as "DD/MM/YYYY". It must stand inside the form's provider. */
export function DateRangeInput<Values extends FieldValues>(props: DateRangeInputProps<Values>) {
  const { name, label, value, breakLabel, containerStyle, iconName = 'calendar', iconProps, textInputProps } = props;
  const frame = useThemedStyle(fieldFrameStyle);
  const { spacing } = useResponsive();
  const { isFocused, isFloated, textProps } = useDateRangeInput(props);
  const isLabelBroken = breakLabel && !isFloated && !value;

  return (
    <FieldFrame
      label={isLabelBroken ? undefined : label}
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
      {isLabelBroken && <BrokenLabel label={label} />}
      {iconName !== '' && (
        <View style={[frame.iconSlot, frame.untouchable]}>
          <Icon name={iconName} size={20} {...iconProps} />
        </View>
      )}
    </FieldFrame>
  );
}

function BrokenLabel({ label = '' }: { label?: string }) {
  const { labelLayer } = useThemedStyle(fieldFrameStyle);
  const screen = useScreenPart();

  return (
    <View aria-hidden style={labelLayer}>
      {label.split(' ', 2).map((word, line) => (
        <Text key={line} {...ElementIDs.text(screen, `DateRangeInput_label_${line}`)} font="DMSansMedium">
          {word}
        </Text>
      ))}
    </View>
  );
}
