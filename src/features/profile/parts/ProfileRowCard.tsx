/*
 * Draws one pressable row: an optional icon or picture at the start, a title with an optional
 * second text, and a chevron. The variant changes only the background and the indent of the texts;
 * the content comes from the other props. Title and subtitle arrive ready to show, while the
 * picture is looked up here by its content key.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { MENU_ICON_BLUE } from '@/components/MenuItem/menuItemStyle';
import { RemoteSvg } from '@/components/RemoteSvg/RemoteSvg';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity, type TouchableOpacityProps } from '@/components/TouchableOpacity/TouchableOpacity';
import { storageUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { ProfileMenuOption } from '../profileMenuOption';

/**
 * The field names are those of `ProfileMenuOption`, so a menu can spread a whole option onto the
 * card.
 */
interface ProfileRowCardProps
  extends
    Pick<ProfileMenuOption, 'title' | 'subTitle' | 'iconName' | 'remoteSvgName' | 'icon'>,
    Pick<TouchableOpacityProps, 'onPress' | 'disabled' | 'style' | 'testID'> {
  /** A row of the profile tab, of a menu below it, or of a list of documents. */
  variant?: 'main' | 'sub' | 'item';
}

export function ProfileRowCard(props: ProfileRowCardProps) {
  // `icon` is about the chevron alone, and leaving it out means showing it.
  const { variant = 'main', title, subTitle, iconName, remoteSvgName, icon = true } = props;
  const { onPress, disabled, style, testID } = props;
  const styles = useThemedStyle(profileRowCardStyle);
  const { c } = useAppTranslation();
  // A row without a key, or whose content has no image, simply gets no picture. `iconName` is
  // handled apart from this, so a row with both would show both.
  const image = remoteSvgName && c(remoteSvgName).image;

  // `style` stands last, so the minimum height that `ProfileMenu` passes overrides the 56 of
  // `row`.
  return (
    <TouchableOpacity
      {...{ onPress, disabled, testID }}
      activeOpacity={1}
      style={[styles.row, variant === 'main' && styles.main, style]}
    >
      {iconName && <Icon name={iconName} size={24} tintColor={MENU_ICON_BLUE} />}
      {image ? <RemoteSvg uri={storageUri(image)} /> : null}
      <View style={[styles.texts, variant === 'item' && styles.itemTexts]}>
        <Text font="DMSansMedium" variant="md">
          {title}
        </Text>
        {subTitle ? (
          <Text variant="xs" color="body500" numberOfLines={2}>
            {subTitle}
          </Text>
        ) : null}
      </View>
      {icon && <Icon name="right" size={24} />}
    </TouchableOpacity>
  );
}

/**
 * Both arguments have a `spacing`: the theme's, here `gaps`, names the steps, and the responsive
 * one scales them. The row has a minimum height, not a fixed one, so that a two-line subtitle can
 * stretch it.
 */
const profileRowCardStyle = ({ colors, radius, spacing: gaps }: AppTheme, responsive: ResponsiveHelpers) =>
  StyleSheet.create({
    row: {
      minHeight: responsive.responsiveHeight(56),
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: responsive.spacing(gaps.md),
      borderRadius: radius.sm,
      backgroundColor: colors.textFieldBaseColor,
    },
    main: { backgroundColor: colors.background },
    texts: { flex: 1, gap: 4, marginLeft: responsive.spacing(gaps.md), paddingVertical: 8 },
    itemTexts: { marginLeft: responsive.spacing(gaps.xs) },
  });
