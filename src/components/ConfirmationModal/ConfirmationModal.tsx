import { useImperativeHandle, useRef, type Ref } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  CommonBottomSheetModal,
  type BottomSheetHandle,
  type CommonBottomSheetModalProps,
} from '../BottomSheet/CommonBottomSheetModal';
import { Button } from '../Button/Button';
import { partIds } from '../elementIds/partIds';
import { Icon } from '../Icon/Icon';
import { IconDisc } from '../IconDisc/IconDisc';
import { Text } from '../Text/Text';
import { useResponsive } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity } from '../TouchableOpacity/TouchableOpacity';
import { confirmationModalStyle } from './confirmationModalStyle';

export type ConfirmationModalHandle = Omit<BottomSheetHandle, 'snapToIndex'>;

interface ConfirmationModalProps extends Omit<CommonBottomSheetModalProps, 'ref' | 'children' | 'snapPoints'> {
  ref?: Ref<ConfirmationModalHandle>;
  title?: string;
  description?: string;
  confirmButtonText?: string;
  cancelButtonText?: string;
  onConfirm?: () => void;
  /** Runs for the cancel link only: no other way of closing the sheet is an answer. */
  onCancel?: () => void;
  compactText?: boolean;
}

/** A yes-or-no question in a sheet that is as high as its texts need. */
export function ConfirmationModal({
  ref,
  title,
  description,
  confirmButtonText = 'Sil',
  cancelButtonText = 'Vazgeç',
  onConfirm,
  onCancel,
  compactText = false,
  ...sheetProps
}: ConfirmationModalProps) {
  const styles = useThemedStyle(confirmationModalStyle);
  const { pixelRatioScale } = useResponsive();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetHandle>(null);
  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open(), close, dismiss: close }));

  function answer(action?: () => void) {
    action?.();
    close();
  }

  return (
    <CommonBottomSheetModal ref={sheet} {...sheetProps}>
      <View style={styles.container}>
        <IconDisc style={styles.disc} {...partIds(sheetProps, 'icon')}>
          <Icon name="info" size={pixelRatioScale(32)} tintColor="secondaryText" />
        </IconDisc>
        <Text role="heading" font="SpaceGroteskBold" variant="xl" align="center" {...partIds(sheetProps, 'title')}>
          {title}
        </Text>
        <Text
          font="DMSansMedium"
          variant={compactText ? 'sm' : 'md'}
          align="center"
          style={styles.description}
          {...partIds(sheetProps, 'description')}
        >
          {description}
        </Text>
        <Button
          title={confirmButtonText}
          onPress={() => answer(onConfirm)}
          {...partIds(sheetProps, 'confirm_button')}
        />
        <TouchableOpacity
          onPress={() => answer(onCancel)}
          style={[styles.cancelLink, { marginBottom: bottom }]}
          {...partIds(sheetProps, 'cancel_link')}
        >
          <Text font="DMSansMedium" variant="md" underlined {...partIds(sheetProps, 'cancel_text')}>
            {cancelButtonText}
          </Text>
        </TouchableOpacity>
      </View>
    </CommonBottomSheetModal>
  );
}
