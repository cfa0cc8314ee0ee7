/*
 * Draws one row of the appearance page: an optional icon, the text, and a switch for the system
 * mode or a radio button for the others. The row holds no state, so `isChosen` changes only when
 * the parent passes a new value. The row and its switch share `onPress` and `disabled`, so
 * pressing either has the same effect.
 */
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { RadioButton } from '@/components/RadioButton/RadioButton';
import { RemoteSvg } from '@/components/RemoteSvg/RemoteSvg';
import { Switch } from '@/components/Switch/Switch';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { ScreenNames } from '@/navigation/screenNames';
import { storageUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import type { ThemeMode } from '@/store/themeSection';

import { settingRowStyle } from '../parts/settingRowStyle';

interface AppearanceRowCardProps {
  /**
   * Travels with the other id props to the touchable row, not to the view around it.
   */
  testID: string;
  /** The content key of its text and icon. */
  name: string;
  mode: ThemeMode;
  isChosen: boolean;
  /**
   * Dims the whole row and also blocks its press.
   */
  disabled: boolean;
  /**
   * Gets no use out of the switch's new value; the parent already knows the mode of the row.
   */
  onPress: () => void;
}

const screen = ScreenNames.Appearance;

export function AppearanceRowCard({ name, mode, isChosen, disabled, onPress, ...ids }: AppearanceRowCardProps) {
  const styles = useThemedStyle(settingRowStyle);
  const { t, c } = useAppTranslation();
  // The same key gives the text and the icon, and a row without an image is drawn without one.
  const { image } = c(name);

  return (
    <View style={disabled && styles.disabled}>
      <TouchableOpacity
        {...ids}
        {...{ disabled, onPress }}
        accessibilityRole="radio"
        aria-checked={isChosen}
        style={styles.row}
      >
        {image ? <RemoteSvg uri={storageUri(image)} /> : null}
        <Text {...ElementIDs.text(screen, `appearance-${mode}`)} font="DMSansMedium" variant="md" style={styles.label}>
          {t(name)}
        </Text>
        {mode === 'system' ? (
          <Switch
            {...ElementIDs.button(screen, 'appearance-switch-button')}
            aria-label={t(name)}
            value={isChosen}
            disabled={disabled}
            onValueChange={onPress}
          />
        ) : (
          <RadioButton {...ElementIDs.button(screen, 'appearance-radio-button')} selected={isChosen} />
        )}
      </TouchableOpacity>
    </View>
  );
}
