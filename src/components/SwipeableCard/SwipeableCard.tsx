/*
 * Renders a list card that slides sideways to uncover an action button. `useSwipe` supplies one
 * animated offset, which moves the card and the button together, along with the gesture handlers
 * and a way to reveal the button without a gesture. `CardFace` draws the content by looking up the
 * configured keys in the item. Callers style the parts by role, and `partIds` derives the parts'
 * identifiers from the same props.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { partIds } from '../elementIds/partIds';
import { Gap } from '../Gap/Gap';
import { isDarkGround, type ImageKey } from '../Picture/Images';
import { Picture } from '../Picture/Picture';
import { Text } from '../Text/Text';
import { useTheme } from '../theme/useTheme';
import { TouchableOpacity } from '../TouchableOpacity/TouchableOpacity';
import type { SwipeableCardConfig } from './CardConfigurations';
import { DeleteDrawing } from './DeleteDrawing';
import type { CardId } from './SwipeableCardProvider';
import { useSwipe } from './useSwipe';

/**
 * Only `id` is required. Other fields may be missing or null, which is why the lookups below guard
 * against it.
 */
type CardItem = { id: CardId } & Record<string, string | number | null | undefined>;

type BoxRole =
  | 'cardWrapper'
  | 'actionButtonContainer'
  | 'actionButton'
  | 'swipeableCard'
  | 'card'
  | 'cardImageStyle'
  | 'leftContent'
  | 'rightContent'
  | 'reportLabel';

/**
 * All roles are optional; a part without a style keeps only the layout set here.
 */
type CardStyles = Partial<
  Record<BoxRole, StyleProp<ViewStyle>> & Record<'maskedText' | 'dateText', StyleProp<TextStyle>>
>;

interface CardFaceProps<Item> {
  testID?: string;
  item: Item;
  contentConfig: SwipeableCardConfig;
  styles: CardStyles;
  cardBackground?: ImageKey;
  /**
   * Consulted only when `cardBackground` is not given, to pick a picture per item.
   */
  getCardBackground?: (item: Item) => ImageKey | undefined;
}

interface SwipeableCardProps<Item> extends CardFaceProps<Item> {
  actionButton?: { icon?: ReactNode; onPress?: (item: Item) => void; backgroundColor?: string };
  /** For an action button without an `onPress` of its own. */
  onActionPress?: (item: Item) => void;
  onSwipeStart?: (id: CardId) => void;
  /**
   * Removes the action button, the movement and the gesture handlers, leaving a plain card.
   */
  disabled?: boolean;
}

/** A list card with an action behind its right edge. It stands inside a `SwipeableCardProvider`. */
export function SwipeableCard<Item extends CardItem>(props: SwipeableCardProps<Item>) {
  const { item, styles, actionButton, onActionPress, onSwipeStart, disabled, testID } = props;
  // Called for disabled cards too, since hooks must run on every render; the results are simply
  // not applied.
  const { offset, panHandlers, reveal } = useSwipe(item.id, onSwipeStart);
  const { t } = useAppTranslation();
  // False for a disabled card, which style arrays ignore.
  const moved = !disabled && { transform: [{ translateX: offset }] };
  // An `onPress` on the button wins over `onActionPress`. Without `actionButton` the fallback
  // handler still applies, with the delete drawing as icon; with neither handler a press does
  // nothing.
  const { icon, onPress = onActionPress, backgroundColor } = actionButton ?? {};

  return (
    <View testID={testID} style={styles.cardWrapper}>
      {!disabled && (
        <Animated.View
          style={[styles.actionButtonContainer, backgroundColor ? { backgroundColor } : null, moved]}
          {...partIds(props, 'action_container')}
        >
          <TouchableOpacity
            activeOpacity={0.7}
            aria-label={`${t('common.delete.button')}: ${item[props.contentConfig.title.key] ?? ''}`}
            onPress={() => onPress?.(item)}
            // A keyboard cannot swipe.
            onFocus={reveal}
            style={styles.actionButton}
            {...partIds(props, 'action_button')}
          >
            {icon ?? <DeleteDrawing />}
          </TouchableOpacity>
        </Animated.View>
      )}
      <Animated.View style={[styles.swipeableCard, moved]} {...(!disabled && panHandlers)} {...partIds(props, 'card')}>
        <CardFace {...props} />
      </Animated.View>
    </View>
  );
}

/**
 * Receives the card's full props, so its parts get their identifiers from the same `testID` as the
 * outer ones.
 */
function CardFace<Item extends CardItem>(props: CardFaceProps<Item>) {
  const { item, contentConfig, styles, cardBackground, getCardBackground } = props;
  // Field keys double as React keys, so a configuration must not list the same key twice.
  const { title, fields, badge } = contentConfig;
  const { spacing } = useTheme().theme;
  const picture = cardBackground ?? getCardBackground?.(item);
  // Light ink is needed only over a dark picture; with no picture the primary colour is used. The
  // badge text doesn't follow this choice and keeps `secondaryText`.
  const ink = picture && isDarkGround(picture) ? 'secondaryText' : 'primaryText';

  // A labelled field without a value still shows its label and colon, while an unlabelled one
  // renders an empty line of text. The right-hand box stays even without a badge.
  return (
    <View style={[layout.face, styles.card]} {...partIds(props, 'background')}>
      {picture && (
        <Picture name={picture} resizeMode="cover" style={[StyleSheet.absoluteFill, styles.cardImageStyle]} />
      )}
      <View style={[layout.texts, styles.leftContent]}>
        <Text
          font="DMSansMedium"
          variant="lg"
          color={ink}
          numberOfLines={2}
          style={[styles.maskedText, title.style]}
          {...partIds(props, 'title')}
        >
          {item[title.key]}
        </Text>
        <Gap size={spacing.sm} />
        {fields.map(({ key, label, style }, index) => (
          <Text key={key} color={ink} style={[styles.dateText, style]} {...partIds(props, `field_${index}`)}>
            {label ? `${label}: ${item[key] ?? ''}` : item[key]}
          </Text>
        ))}
      </View>
      <View style={styles.rightContent}>
        {badge && (
          <View style={[styles.reportLabel, badge.style]} {...partIds(props, 'badge')}>
            <Text font="DMSansMedium" variant="xs" color="secondaryText" {...partIds(props, 'badge_text')}>
              {badge.getValue(item[badge.key])}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * `userSelect: 'none'` keeps a mouse drag from selecting the text while swiping. `flexShrink` lets
 * long texts wrap instead of pushing the badge out.
 */
const layout = StyleSheet.create({
  face: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', userSelect: 'none' },
  texts: { flexShrink: 1 },
});
