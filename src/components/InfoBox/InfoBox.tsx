/*
 * Lays out a notice from top to bottom: an icon on a disc, a heading, an explanation, whatever the
 * caller puts in `aside`, and up to two buttons. `InfoBox` does the text and buttons and hands its
 * whole props on to `Emblem`, which picks the picture and keeps it visible against the disc.
 * Element ids are built from the current screen's part, and the caller's `ids` are spread after
 * them, so a screen can replace single attributes and keep the rest.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { storageUri } from '@/services/pictureUris';

import { Button } from '../Button/Button';
import { ElementIDs, type ElementIdProps } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';
import { Gap } from '../Gap/Gap';
import { Icon, type IconName } from '../Icon/Icon';
import { IconDisc } from '../IconDisc/IconDisc';
import { RemoteSvg } from '../RemoteSvg/RemoteSvg';
import { Text } from '../Text/Text';
import { resolveColor, type ColorProp } from '../theme/colors';
import { contrast } from '../theme/contrast';
import { useTheme } from '../theme/useTheme';
import { useThemedStyle } from '../theme/useThemedStyle';
import { infoBoxStyle } from './infoBoxStyle';

/**
 * The elements whose ids a screen may set. `disc`, `icon`, `buttons` and `textButtonTitle` get
 * none from the box itself.
 */
type InfoBoxPart = 'disc' | 'icon' | 'title' | 'subTitle' | 'buttons' | 'button' | 'textButton' | 'textButtonTitle';

export interface InfoBoxProps {
  title?: string;
  subTitle?: string;
  /**
   * Left undefined, it removes the whole row of buttons, the second one included. An empty string
   * still draws the button.
   */
  buttonTitle?: string;
  onPress?: () => unknown;
  /** As a `TouchableOpacity` has it, for the upper button. */
  commits?: boolean;
  /** A screen's own names, in the place of those that every box gives. */
  ids?: Partial<Record<InfoBoxPart, Partial<ElementIdProps>>>;
  /**
   * Picks both the text variant and the entry of the same name in `infoBoxStyle`, so a new size
   * needs both.
   */
  subTitleSize?: 'sm' | 'md';
  /**
   * Shown only beside a `buttonTitle`, and only when not empty.
   */
  textButtonTitle?: string;
  textButtonOnPress?: () => unknown;
  iconName?: IconName;
  iconColor?: ColorProp;
  /** A path in the object storage; shown when there is no `iconName`. */
  iconUri?: string;
  /** The colour of the icon's disc. */
  backgroundColor?: ColorProp;
  /** Added to the disc's style. */
  customStyle?: StyleProp<ViewStyle>;
  customsubTitleStyle?: StyleProp<TextStyle>;
  /**
   * Lifts the explanation's limit of three lines.
   */
  noLineCap?: boolean;
  /**
   * Lets the title wrap. Otherwise it stays on one line and shrinks to as little as 75% of its
   * font size.
   */
  noTitleLineCap?: boolean;
  /**
   * Moves the title only; the explanation stays centred unless `customsubTitleStyle` says
   * otherwise.
   */
  titleAlign?: TextStyle['textAlign'];
  /** Stands between the explanation and the buttons. */
  aside?: ReactNode;
}

/**
 * An icon whose contrast with its disc falls below this is drawn white.
 */
const LEAST_ICON_CONTRAST = 3;

/** The icon, heading, explanation and buttons of every notice. In a sheet, use `NoticeSheet`. */
export function InfoBox(props: InfoBoxProps) {
  const { title, subTitle, buttonTitle, onPress, commits, textButtonTitle, textButtonOnPress } = props;
  const { customsubTitleStyle, noLineCap, noTitleLineCap, titleAlign = 'center', subTitleSize = 'sm', ids } = props;
  const styles = useThemedStyle(infoBoxStyle);
  const screen = useScreenPart();

  // The title's `Text` is rendered even without a title, but then loses its heading role, so that
  // a screen reader meets no empty heading.
  return (
    <View>
      <View style={styles.message}>
        <Emblem {...props} />
        <Text
          {...ElementIDs.text(screen, 'infoTitle')}
          {...ids?.title}
          role={title ? 'heading' : undefined}
          font="SpaceGroteskSemiBold"
          variant="xl"
          align={titleAlign}
          numberOfLines={noTitleLineCap ? undefined : 1}
          adjustsFontSizeToFit={!noTitleLineCap}
          minimumFontScale={0.75}
        >
          {title}
        </Text>
        <Gap size={8} />
        <Text
          {...ElementIDs.text(screen, 'infoSubTitle')}
          {...ids?.subTitle}
          variant={subTitleSize}
          font="DMSansMedium"
          align="center"
          numberOfLines={noLineCap ? undefined : 3}
          style={[styles[subTitleSize], customsubTitleStyle]}
        >
          {subTitle}
        </Text>
      </View>
      {props.aside}
      {buttonTitle === undefined ? null : (
        <View style={styles.buttons} {...ids?.buttons}>
          <Button
            {...ElementIDs.text(screen, 'infoButton')}
            {...ids?.button}
            commits={commits}
            title={buttonTitle}
            onPress={onPress}
          />
          {textButtonTitle ? (
            <Button
              {...ElementIDs.text(screen, 'infoTextButton')}
              {...ids?.textButton}
              titleIds={ids?.textButtonTitle}
              variant="text"
              title={textButtonTitle}
              onPress={textButtonOnPress}
              underlined
            />
          ) : null}
        </View>
      )}
    </View>
  );
}

/**
 * Shows the named icon, or else the stored picture at a fixed 32 by 32. The contrast check serves
 * the icon alone; a stored picture keeps its own colours. A lost icon gets the disc's colour as
 * `color` and white as `tintColor`: if the icon has a disc of its own, that one then blends into
 * the ground instead of showing as a second circle.
 */
function Emblem({
  iconName,
  iconUri = '',
  iconColor = 'primary',
  backgroundColor = 'error',
  customStyle,
  ids,
}: InfoBoxProps) {
  const styles = useThemedStyle(infoBoxStyle);
  const { colors, spacing } = useTheme().theme;
  // Resolved once, so the contrast is measured against the very colour that `IconDisc` paints. The
  // default icon on a `primary` disc has a contrast of 1, below 3, and turns white. Where no
  // contrast can be worked out, the icon counts as visible and keeps its colour.
  const ground = resolveColor(colors, backgroundColor);
  // Blue on the blue or the red disc could not be made out: there the glyph is white.
  const isLost = (contrast(resolveColor(colors, iconColor), ground) ?? Infinity) < LEAST_ICON_CONTRAST;

  return (
    <IconDisc color={ground} style={[styles.disc, customStyle]} {...ids?.disc}>
      {iconName ? (
        <Icon
          {...ids?.icon}
          name={iconName}
          size={spacing.xl}
          color={isLost ? ground : iconColor}
          tintColor={isLost ? 'secondaryText' : undefined}
        />
      ) : (
        <RemoteSvg uri={storageUri(iconUri)} width={32} height={32} />
      )}
    </IconDisc>
  );
}
