import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ElementIdProps } from '../elementIds/elementIds';
import { Icon, type IconName } from '../Icon/Icon';
import { IconDisc } from '../IconDisc/IconDisc';
import { Text } from '../Text/Text';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';

interface SheetMessageProps {
  iconName?: IconName;
  title?: string;
  titleSize?: 'lg' | 'xl';
  text?: string;
  ids?: Partial<Record<'disc' | 'icon' | 'title' | 'text', ElementIdProps>>;
  /** The buttons. */
  children?: ReactNode;
}

/** What a small sheet says: an icon on a disc, a title and a text. */
export function SheetMessage({
  iconName = 'warning',
  title,
  titleSize = 'xl',
  text,
  ids,
  children,
}: SheetMessageProps) {
  const styles = useThemedStyle(sheetMessageStyle);

  return (
    <View style={styles.message}>
      <IconDisc {...ids?.disc}>
        <Icon name={iconName} size={32} tintColor="secondaryText" {...ids?.icon} />
      </IconDisc>
      <Text role="heading" font="SpaceGroteskSemiBold" variant={titleSize} align="center" {...ids?.title}>
        {title}
      </Text>
      <Text font="DMSansMedium" variant="md" align="center" style={styles.text} {...ids?.text}>
        {text}
      </Text>
      {children ? <View style={styles.buttons}>{children}</View> : null}
    </View>
  );
}

const sheetMessageStyle = (_: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    message: { gap: spacing(8), paddingHorizontal: spacing(16) },
    text: { lineHeight: fontScale(22) },
    buttons: { marginTop: spacing(16) },
  });
