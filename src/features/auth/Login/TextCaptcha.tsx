import { useController, type UseFormReturn } from 'react-hook-form';
import { Image, TextInput, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { useMainButton } from '@/components/PageFooter/mainButton';
import { Text } from '@/components/Text/Text';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { keyboardWithoutSuggestions } from '@/platform/keyboard/keyboard';
import { withoutBlanks } from '@/services/format';
import { jpegUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { LoginValues } from './loginValues';
import { textCaptchaStyle } from './textCaptchaStyle';

interface TextCaptchaProps {
  /** The answer is kept in its field `captcha`. */
  form: UseFormReturn<LoginValues>;
  /** A JPEG picture as Base64 text. */
  image: string;
  onRefresh: () => unknown;
}

const ANSWER_LENGTH = 4;

const cleanAnswer = (text: string) => withoutBlanks(text).toUpperCase().slice(0, ANSWER_LENGTH);

export function TextCaptcha({ form, image, onRefresh }: TextCaptchaProps) {
  const styles = useThemedStyle(textCaptchaStyle);
  const { colors } = useTheme().theme;
  const { t } = useAppTranslation();
  const { field } = useController({ control: form.control, name: 'captcha' });
  const pressMainButton = useMainButton();

  function refresh() {
    field.onChange('');
    onRefresh();
  }

  return (
    <View style={styles.container}>
      <Text font="DMSansMedium">Güvenlik Kontrolü</Text>
      <View style={styles.row}>
        <View style={styles.box}>
          <Image
            source={{ uri: jpegUri(image) }}
            resizeMode="cover"
            style={styles.picture}
            accessibilityLabel="Güvenlik kodu resmi"
          />
          <TouchableOpacity onPress={refresh} style={styles.refresh} aria-label={t('captcha.refresh')}>
            <View style={styles.refreshDisc}>
              <Icon name="refresh" size={14} tintColor="secondaryText" />
            </View>
          </TouchableOpacity>
        </View>
        <View style={styles.box}>
          <TextInput
            value={field.value ?? ''}
            onChangeText={text => field.onChange(cleanAnswer(text))}
            onSubmitEditing={pressMainButton}
            placeholder="Güvenlik Kodu"
            placeholderTextColor={colors.body500}
            accessibilityLabel="Güvenlik Kodu"
            autoCapitalize="characters"
            autoCorrect={false}
            spellCheck={false}
            autoComplete="off"
            textContentType="none"
            keyboardType={keyboardWithoutSuggestions}
            style={styles.answer}
          />
        </View>
      </View>
    </View>
  );
}
