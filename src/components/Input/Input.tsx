import type { FieldValues } from 'react-hook-form';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { partIds } from '../elementIds/partIds';
import { FieldFrame } from '../FieldFrame/FieldFrame';
import { fieldFrameStyle } from '../FieldFrame/fieldFrameStyle';
import { FieldText } from '../FieldFrame/FieldText';
import { Icon, type IconName } from '../Icon/Icon';
import { IconButton } from '../IconButton/IconButton';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { inputStyle } from './inputStyle';
import { SecretDots } from './SecretDots';
import { useInput, type InputOptions } from './useInput';

interface InputProps<Values extends FieldValues> extends InputOptions<Values> {
  errorMessage?: string;
  suffixIconName?: IconName;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The text field of a form. Its element identifier stands on the row around the native field. */
export function Input<Values extends FieldValues>(props: InputProps<Values>) {
  const { errorMessage, suffixIconName, containerStyle, testID, style, ...options } = props;
  const { name, label, format, maxLength, multiline, isSecureField, hidden } = options;
  const { t } = useAppTranslation();
  const frame = useThemedStyle(fieldFrameStyle);
  const styles = useThemedStyle(inputStyle);
  const { text, textProps, isFocused, isFloated, isRevealed, showsDots, toggleReveal } = useInput(options);

  const dots = { count: maxLength, filled: text.length, hasError: Boolean(errorMessage) };

  if (hidden) {
    return (
      <View style={containerStyle}>
        <View testID={testID} style={styles.pin}>
          <FieldText {...textProps} style={[styles.pinText, styles.behindDots]} />
          <SecretDots {...dots} isPin />
        </View>
      </View>
    );
  }

  const hasIcon = isSecureField || suffixIconName !== undefined;
  const hasPercentSign = format === 'persentage' && text !== '';
  const underLabel = Boolean(label) && frame.underLabel;
  const textStyle = [
    hasIcon && frame.besideIcon,
    multiline && styles.multiline,
    hasPercentSign && styles.afterPercentSign,
    showsDots && styles.behindDots,
    style,
  ];

  return (
    <FieldFrame
      {...{ label, isFocused, isFloated, multiline, hasIcon, errorMessage }}
      errorId={name}
      style={containerStyle}
    >
      <View testID={testID} style={styles.row}>
        {hasPercentSign && (
          <Text variant="md" style={[styles.percentSign, underLabel]}>
            %
          </Text>
        )}
        <FieldText {...textProps} style={textStyle} />
        {showsDots && <SecretDots {...dots} style={underLabel} />}
      </View>
      {isSecureField && (
        <IconButton
          {...partIds({ testID }, 'showPasswordIconButton')}
          aria-label={t(isRevealed ? 'field.hide' : 'field.show')}
          iconName={isRevealed ? 'show' : 'hide'}
          size={24}
          onPress={toggleReveal}
          style={frame.iconSlot}
        />
      )}
      {suffixIconName && !isSecureField && (
        <View style={[frame.iconSlot, frame.untouchable]}>
          <Icon name={suffixIconName} size={24} />
        </View>
      )}
    </FieldFrame>
  );
}
