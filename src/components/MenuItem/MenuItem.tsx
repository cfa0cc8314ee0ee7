/*
 * Draws one pressable row of a menu: an icon, a title that takes the free width, an optional badge
 * and an arrow at the end. Touchable props from the caller go to the row as a whole, while the
 * title and the badge get identifiers built from the current screen part.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { ElementIDs, type ElementIdProps } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';
import { Icon, type IconName } from '../Icon/Icon';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity, type TouchableOpacityProps } from '../TouchableOpacity/TouchableOpacity';
import { MENU_ICON_BLUE, menuItemStyle } from './menuItemStyle';

interface MenuItemProps extends TouchableOpacityProps {
  title: string;
  /**
   * Without these, the title's identifier comes from the screen part alone, so two rows on one
   * screen would share it.
   */
  titleIds?: ElementIdProps;
  iconName: IconName;
  /** Marks the entry as coming soon. It can still be pressed. */
  isSoon?: boolean;
  /**
   * Comes after the row's own style, so its values win where both set the same one.
   */
  customStyle?: StyleProp<ViewStyle>;
}

/**
 * The remaining props are spread last: a caller's `activeOpacity` replaces the 1 set here.
 */
export function MenuItem({ title, titleIds, iconName, isSoon, customStyle, ...touchableProps }: MenuItemProps) {
  const styles = useThemedStyle(menuItemStyle);
  const screen = useScreenPart();

  return (
    <TouchableOpacity activeOpacity={1} style={[styles.row, customStyle]} {...touchableProps}>
      <Icon name={iconName} size={24} tintColor={MENU_ICON_BLUE} />
      <Text
        font="DMSansMedium"
        variant="md"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
        style={styles.title}
        {...(titleIds ?? ElementIDs.text(screen, 'title'))}
      >
        {title}
      </Text>
      {isSoon && (
        <View style={styles.pill}>
          <Text font="DMSansMedium" variant="xxs" color="background" {...ElementIDs.text(screen, 'soon')}>
            Yakında
          </Text>
        </View>
      )}
      <Icon name="right" size={24} />
    </TouchableOpacity>
  );
}
