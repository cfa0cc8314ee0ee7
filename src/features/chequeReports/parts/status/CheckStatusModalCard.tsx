/*
 * Draws a status card with its title and value on the left and an icon on a coloured disc on the
 * right. The same component serves as a plain summary and as a button: whether `onPress` is given
 * decides the arrow, the accessibility role and whether it answers to touch. Colours come in as
 * theme keys.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Text } from '@/components/Text/Text';
import type { ColorKey } from '@/components/theme/colors';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { StatusDisplay } from '../../drawerStatus';
import { cardStyle } from '../cardStyle';
import { useElementIds } from '../useElementIds';

/**
 * The value, the icon and the colours come from `StatusDisplay`, so a caller can spread a status
 * in and add only the title, the ground and the ids.
 */
interface CheckStatusModalCardProps extends StatusDisplay {
  /**
   * Becomes part of two ids: 'x' gives `label_x` and `value_x`.
   */
  idKey: string;
  /** A CMS key, or a fixed text. */
  title: string;
  /** The card's colour, which must differ from the page's. */
  ground: ColorKey;
  /** With it the card shows an arrow, and answers. */
  onPress?: () => void;
}

/**
 * Shared by the disc and by the tick, which has to fill it exactly.
 */
const DISC = 32;

/** One legal status, in words and as a coloured sign. */
export function CheckStatusModalCard(props: CheckStatusModalCardProps) {
  // Without a colour of its own the value takes that of the disc.
  const { idKey, title, value, iconName, color, valueColor = color, ground, onPress } = props;
  const styles = useThemedStyle(cardStyle);
  const { colors } = useTheme().theme;
  const { t } = useAppTranslation();
  const ids = useElementIds();

  // Later styles win, so the ground must stay last to replace the background that `styles.card`
  // sets. The tick is drawn at the full 32 of the disc, other icons at 20. The tint also depends
  // on the disc: `body500` on `textFieldBaseColor`, otherwise `secondaryText`.
  return (
    <TouchableOpacity
      disabled={!onPress}
      accessibilityRole={onPress ? 'button' : 'summary'}
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.card, styles.line, own.card, { backgroundColor: colors[ground] }]}
    >
      <View style={[styles.wide, styles.texts]}>
        <Text font="DMSansMedium" {...ids.text(`label_${idKey}`)}>
          {t(title)}
        </Text>
        <View style={styles.tightLine}>
          <Text font="DMSansSemiBold" variant="xs" color={valueColor} style={own.value} {...ids.text(`value_${idKey}`)}>
            {value}
          </Text>
          {onPress && <Icon name="right" size={16} {...ids.icon('rightIconName')} />}
        </View>
      </View>
      <IconDisc size={DISC} color={color}>
        <Icon
          name={iconName}
          // The tick brings a disc of its own.
          size={iconName === 'checkRoundGreen' ? DISC : 20}
          color={color}
          tintColor={color === 'textFieldBaseColor' ? 'body500' : 'secondaryText'}
          {...ids.icon('iconName')}
        />
      </IconDisc>
    </TouchableOpacity>
  );
}

/**
 * `columnGap` takes precedence over the `gap` of the shared styles between the text and the disc.
 * `flexShrink` lets a long value wrap and leave room for the arrow.
 */
const own = StyleSheet.create({ card: { flexGrow: 1, columnGap: 4 }, value: { flexShrink: 1 } });
