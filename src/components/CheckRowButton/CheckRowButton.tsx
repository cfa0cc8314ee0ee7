/*
 * Draws one touch area with a text, an optional smaller text under it, an optional text at the
 * right and an icon. Identifiers are made from the screen's part of the name, and the caller can
 * replace those of the row and of the main text.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { ElementIDs, type ElementIdProps } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity } from '../TouchableOpacity/TouchableOpacity';
import { checkRowButtonStyle } from './checkRowButtonStyle';

interface CheckRowButtonProps {
  testID?: string;
  onPress?: () => void;
  text: string;
  /**
   * Replaces the generated identifiers as a whole: what is left out here is not filled in from
   * them.
   */
  textIds?: Partial<ElementIdProps>;
  subText?: string;
  rightText?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A bordered row that leads somewhere. */
export function CheckRowButton(props: CheckRowButtonProps) {
  // What remains in `ids` is spread after the generated identifiers of the row, so a `testID` from
  // the caller wins.
  const { onPress, text, textIds, subText, rightText, containerStyle, ...ids } = props;
  const styles = useThemedStyle(checkRowButtonStyle);
  const screen = useScreenPart();

  // `Boolean` matters for an empty text: without it the empty string itself would become a child
  // of the view, and React Native wants strings inside a text element. The press handler is
  // wrapped, so the caller's function receives no event.
  return (
    <TouchableOpacity
      onPress={() => onPress?.()}
      style={[styles.row, containerStyle]}
      {...ElementIDs.button(screen, 'TouchableOpacity')}
      {...ids}
    >
      <View style={styles.texts}>
        <Text font="DMSansMedium" variant="md" {...(textIds ?? ElementIDs.text(screen, 'Text'))}>
          {text}
        </Text>
        {Boolean(subText) && (
          <Text
            variant="xs"
            color="body500"
            numberOfLines={2}
            adjustsFontSizeToFit
            minimumFontScale={0.8}
            {...ElementIDs.text(screen, 'subText')}
          >
            {subText}
          </Text>
        )}
      </View>
      {Boolean(rightText) && (
        <Text
          font="DMSansMedium"
          variant="md"
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.7}
          style={styles.rightText}
          {...ElementIDs.text(screen, 'rightText')}
        >
          {rightText}
        </Text>
      )}
      <Icon name="right" size={24} />
    </TouchableOpacity>
  );
}
