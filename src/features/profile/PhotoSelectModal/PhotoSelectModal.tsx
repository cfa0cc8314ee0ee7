/*
 * Offers the ways to change the profile photo as rows in a bottom sheet. The rows hand their
 * presses to usePhotoSelect, which does the picking, sending and removing and closes the same
 * sheet when it is done. The modal itself keeps no state; whether a photo exists comes from the
 * store through the hook.
 */
import { StyleSheet, View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { Icon, type IconName } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity, type TouchableOpacityProps } from '@/components/TouchableOpacity/TouchableOpacity';

import { usePhotoSelect, type PhotoListeners } from './usePhotoSelect';

/**
 * The listeners are optional, so a host that reads the photo from the store can leave them out.
 */
interface PhotoSelectModalProps extends PhotoListeners {
  testID: string;
  sheet: SheetControl;
}

/**
 * Takes the type of commits from the touchable, so the two cannot drift apart. The row for
 * removing is the one that sets it.
 */
interface WayProps extends Pick<TouchableOpacityProps, 'commits'> {
  icon: IconName;
  label: string;
  onPress: () => Promise<void>;
}

export function PhotoSelectModal({ sheet, onSelect, onDelete, ...ids }: PhotoSelectModalProps) {
  const styles = useThemedStyle(photoSelectModalStyle);
  // The hook gets the very sheet control that the modal is shown with, so its close call acts on
  // this sheet.
  const { hasPhoto, choose, deleteProfilePhoto } = usePhotoSelect(sheet, { onSelect, onDelete });

  return (
    <CommonBottomSheetModal {...ids} sheet={sheet} showCrossBackground>
      <View style={styles.rows}>
        <Way icon="camera" label="Fotoğraf Çek" onPress={() => choose('camera')} />
        <Way icon="picture" label="Galeriden Seç" onPress={() => choose('gallery')} />
        {hasPhoto && <Way icon="trash" label="Fotoğrafı Kaldır" onPress={deleteProfilePhoto} commits />}
      </View>
    </CommonBottomSheetModal>
  );
}

/**
 * One row of the sheet. The promise of onPress is dropped with void, so nothing here catches a
 * rejection: failures have to be dealt with inside the handler.
 */
function Way({ icon, label, onPress, commits }: WayProps) {
  const styles = useThemedStyle(photoSelectModalStyle);

  return (
    <TouchableOpacity commits={commits} onPress={() => void onPress()} style={styles.row}>
      <Icon name={icon} size={32} tintColor="accentText" />
      <Text font="DMSansMedium" variant="md">
        {label}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * Each row draws a line above itself and the container draws the last one below, so the lines stay
 * right with two rows or with three.
 */
const photoSelectModalStyle = ({ colors }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    rows: {
      marginTop: spacing(8),
      marginHorizontal: spacing(16),
      borderBottomWidth: 1,
      borderColor: colors.borderColor,
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(16),
      paddingVertical: spacing(16),
      borderTopWidth: 1,
      borderColor: colors.borderColor,
    },
  });
