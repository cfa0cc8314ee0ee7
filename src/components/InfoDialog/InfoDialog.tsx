import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '../Icon/Icon';
import { Text } from '../Text/Text';
import type { ColorProp } from '../theme/colors';
import { useThemedStyle } from '../theme/useThemedStyle';
import { infoDialogStyle } from './infoDialogStyle';

interface InfoDialogProps {
  visible?: boolean;
  text?: string;
  iconName?: IconName;
  iconSize?: number;
  iconColor?: ColorProp;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** A boxed notice with an icon. */
export function InfoDialog({
  visible,
  text,
  iconName = 'checkInfoCircle',
  iconSize = 40,
  iconColor = 'primaryText',
  containerStyle,
  textStyle,
  testID,
}: InfoDialogProps) {
  const styles = useThemedStyle(infoDialogStyle);
  if (!visible) return null;

  return (
    <View accessible accessibilityRole="text" testID={testID} style={[styles.container, containerStyle]}>
      <View style={styles.icon}>
        <Icon name={iconName} size={iconSize} color={iconColor} />
      </View>
      <Text style={[styles.text, textStyle]}>{text}</Text>
    </View>
  );
}
