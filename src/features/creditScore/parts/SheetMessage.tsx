/*
 * Stacks an icon disc, a title, a text and optional buttons in one column. The styles come from
 * the factory at the end, which receives the theme and the responsive helpers. The title and text
 * elements are there even without a string, but the button row, with its top margin, exists only
 * when there are children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Icon, type IconName } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

interface SheetMessageProps {
  iconName?: IconName;
  title?: string;
  text?: string;
  /**
   * A caller can name just the parts it needs: spreading an undefined entry adds no props.
   */
  ids?: Partial<Record<'disc' | 'icon' | 'title' | 'text', ElementIdProps>>;
  /** The buttons. */
  children?: ReactNode;
}

/** What a small sheet says: an icon on a disc, a title and a text. */
export function SheetMessage({ iconName = 'warning', title, text, ids, children }: SheetMessageProps) {
  const styles = useThemedStyle(sheetMessageStyle);

  return (
    <View style={styles.message}>
      <View style={styles.disc} {...ids?.disc}>
        <Icon name={iconName} size={32} tintColor="secondaryText" {...ids?.icon} />
      </View>
      <Text role="heading" font="SpaceGroteskSemiBold" variant="xl" align="center" {...ids?.title}>
        {title}
      </Text>
      <Text font="DMSansMedium" variant="md" align="center" style={styles.text} {...ids?.text}>
        {text}
      </Text>
      {children ? <View style={styles.buttons}>{children}</View> : null}
    </View>
  );
}

/**
 * The disc is round because its radius, 40, is half its side, 80, and all three go through
 * `responsiveWidth`. Change them together.
 */
const sheetMessageStyle = ({ colors }: AppTheme, { spacing, fontScale, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    message: { gap: spacing(8), paddingHorizontal: spacing(16) },
    disc: {
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      width: responsiveWidth(80),
      height: responsiveWidth(80),
      borderRadius: responsiveWidth(40),
      backgroundColor: colors.primary,
    },
    text: { lineHeight: fontScale(22) },
    buttons: { marginTop: spacing(16) },
  });
