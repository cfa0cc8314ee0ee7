/*
 * Shows a text box with a search icon before it and, while it holds text, a button that clears it.
 * It keeps no text of its own: what is typed goes through formatClenTextInput to setValue, and the
 * box shows the value that the caller gives back.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { formatClenTextInput } from '@/services/format';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { fieldFrameStyle } from '../FieldFrame/fieldFrameStyle';
import { FieldText, type FieldTextProps } from '../FieldFrame/FieldText';
import { useFieldFocus } from '../FieldFrame/useFieldFocus';
import { Icon } from '../Icon/Icon';
import { IconButton } from '../IconButton/IconButton';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useTheme } from '../theme/useTheme';
import { useThemedStyle } from '../theme/useThemedStyle';

interface SearchInputProps extends FieldTextProps {
  value: string;
  /**
   * Gets the formatted text, or an empty one from the clear button, which does not pass the
   * formatter.
   */
  setValue: (text: string) => void;
  container?: StyleProp<ViewStyle>;
  inputContainer?: StyleProp<TextStyle>;
}

/** A search box that belongs to no form. It takes letters and single spaces. */
export function SearchInput({
  value,
  setValue,
  container,
  inputContainer,
  onFocus,
  onBlur,
  ...props
}: SearchInputProps) {
  const { colors } = useTheme().theme;
  const frame = useThemedStyle(fieldFrameStyle);
  const styles = useThemedStyle(searchInputStyle);
  const { t } = useAppTranslation();
  // The caller's onFocus and onBlur go through the hook. Left among the other props, they would be
  // spread after focusProps and replace handlers of the same name.
  const { isFocused, focusProps } = useFieldFocus({ onFocus, onBlur });

  // The caller's props are spread last and win over the defaults here. A style among them would
  // replace the whole style of the text, so inputContainer is the way to add to it.
  return (
    <View style={[frame.box, frame.frame, styles.row, isFocused && frame.focused, container]}>
      <Icon name="search" size={24} />
      <FieldText
        value={value}
        onChangeText={text => setValue(formatClenTextInput(text))}
        placeholderTextColor={colors.disabledText}
        autoComplete="off"
        returnKeyType="search"
        style={[styles.text, inputContainer]}
        {...focusProps}
        {...props}
      />
      {value !== '' && <IconButton iconName="closed" aria-label={t('field.clear')} onPress={() => setValue('')} />}
    </View>
  );
}

/**
 * The row centres its children, so the text stretches itself to fill the height.
 */
const searchInputStyle = ({ colors }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    row: { alignItems: 'center', paddingLeft: spacing(16), paddingRight: spacing(4) },
    text: { alignSelf: 'stretch', paddingHorizontal: spacing(8), color: colors.primaryText },
  });
