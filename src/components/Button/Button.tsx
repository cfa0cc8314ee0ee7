/*
 * Draws a titled touch area whose presses pass through a lock, so that a second press does nothing
 * until the first has run its course. The variant chooses the box style and the label colour, the
 * size chooses the height, the font size and the extra touch area. The same locked `press` is also
 * offered to the page footer, so both ways of pressing share one lock.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { useLockProps } from '@/platform/pressLock/pressLock';

import type { ElementIdProps } from '../elementIds/elementIds';
import { useSight } from '../inSight/useSight';
import { useFooterButton } from '../PageFooter/mainButton';
import { Text } from '../Text/Text';
import type { ColorProp } from '../theme/colors';
import { Palette } from '../theme/palette';
import type { FontSizeKey } from '../theme/themes';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity, type TouchableOpacityProps } from '../TouchableOpacity/TouchableOpacity';
import { buttonStyle } from './buttonStyle';
import { usePressLock } from './usePressLock';

type ButtonVariant = 'filled' | 'outline' | 'text' | 'inverse' | 'inverseOutline';
type ButtonSize = 'sm' | 'md' | 'lg';

export interface ButtonProps extends Omit<TouchableOpacityProps, 'ref' | 'onPress' | 'children'> {
  title?: string;
  /**
   * For the text inside; `testID` and `accessibilityLabel` go to the touch area.
   */
  titleIds?: Partial<ElementIdProps>;
  /** The button stays locked until a returned promise has settled. */
  onPress?: () => unknown;
  variant?: ButtonVariant;
  size?: ButtonSize;
  underlined?: boolean;
  /** The least time, in milliseconds, for which a press locks the button. */
  lockDuration?: number;
  customStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
}

/**
 * Each colour has to stand out from the box that `buttonStyle` gives the same variant: `inverse`
 * is filled with `secondaryText`, so its label needs another.
 */
const LABEL_COLORS: Record<ButtonVariant, ColorProp> = {
  filled: 'secondaryText',
  outline: 'accentText',
  inverse: Palette.MADISON,
  inverseOutline: 'secondaryText',
  text: 'primaryText',
};

/** `slop` brings the touch area of the low buttons up to 44 points. */
const SIZES: Record<ButtonSize, { label: FontSizeKey; slop: number }> = {
  sm: { label: 'xxs', slop: 9 },
  md: { label: 'sm', slop: 2 },
  lg: { label: 'md', slop: 0 },
};

/** From the touch until the button takes presses again. */
const PRESSED = { opacity: 0.8 };

export function Button({
  title,
  titleIds,
  onPress,
  variant = 'filled',
  size = 'lg',
  underlined,
  disabled = false,
  lockDuration = 500,
  customStyle,
  customTextStyle,
  testID,
  accessibilityLabel,
  ...touchableProps
}: ButtonProps) {
  const styles = useThemedStyle(buttonStyle);
  const { isLocked, press } = usePressLock(onPress, lockDuration);
  const lockProps = useLockProps({ disabled, isLocked });
  // The slop is added above and below: before scaling, `sm` gives 26 + 2 × 9 = 44 and `md` 40 + 2
  // × 2 = 44.
  const { label, slop } = SIZES[size];
  // The return key does not come by way of the touch area, which asks for itself.
  const sight = useSight();
  // A disabled button offers no handler at all. `commits` is read from the remaining props and not
  // taken out of them, so that the touch area receives it too.
  useFooterButton(disabled ? undefined : () => (sight.takesPress(touchableProps.commits) ? press() : undefined));

  // The order of the spreads decides who wins. A caller's remaining props replace those set above
  // them, so a `style` would replace the whole list, while `customStyle` is laid over it.
  // `lockProps` comes last, so that no caller can override the lock. An empty `testID` or label
  // counts as none.
  return (
    <TouchableOpacity
      activeOpacity={PRESSED.opacity}
      onPress={disabled ? undefined : press}
      hitSlop={{ top: slop, bottom: slop }}
      testID={testID || undefined}
      accessibilityLabel={accessibilityLabel || undefined}
      style={[styles.base, styles[variant], styles[size], customStyle, isLocked && PRESSED]}
      {...touchableProps}
      {...lockProps}
    >
      <Text
        font="DMSansMedium"
        variant={label}
        color={LABEL_COLORS[variant]}
        align="center"
        underlined={underlined}
        customStyle={customTextStyle}
        {...titleIds}
      >
        {title}
      </Text>
    </TouchableOpacity>
  );
}
