/*
 * Wraps the common `InfoDialog` in the compact look that suits a place among cards. It holds no
 * state: the host decides through `visible` whether the notice shows, and supplies the finished
 * message.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { InfoDialog } from '@/components/InfoDialog/InfoDialog';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

interface ReminderDialogProps {
  visible: boolean;
  message: string;
  testID?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A notice among cards. The gap after it is its host's. */
export function ReminderDialog({
  visible,
  message,
  testID = 'CheckDetail_dialogText_collectionMessage',
  containerStyle,
  textStyle,
}: ReminderDialogProps) {
  const styles = useThemedStyle(reminderDialogStyle);
  // The host's styles come last, so they override the ones from here.
  return (
    <InfoDialog
      {...{ visible, testID }}
      text={message}
      containerStyle={[styles.box, containerStyle]}
      textStyle={[styles.text, textStyle]}
    />
  );
}

/**
 * The margin is set to zero so that it does not add to the host's gap. Font size and line height
 * are scaled together, which keeps their proportion on every screen.
 */
const reminderDialogStyle = ({ colors, radius, typography }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    box: { marginVertical: 0, padding: spacing(8), borderRadius: radius.sm, borderColor: colors.disabledText },
    text: { fontSize: fontScale(typography.fontSize.xs), lineHeight: fontScale(18), color: colors.bodyBlack },
  });
