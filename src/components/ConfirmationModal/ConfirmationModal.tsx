import type { CommonBottomSheetModalProps } from '../BottomSheet/CommonBottomSheetModal';
import { partIds } from '../elementIds/partIds';
import { NoticeSheet, type NoticeSheetProps } from '../NoticeSheet/NoticeSheet';

interface ConfirmationModalProps
  extends
    Omit<CommonBottomSheetModalProps, 'children' | 'snapPoints' | 'customStyle'>,
    Pick<NoticeSheetProps, 'commits'> {
  title?: string;
  description?: string;
  confirmButtonText?: string;
  cancelButtonText?: string;
  onConfirm?: () => void;
  /** Runs for the cancel link only: no other way of closing the sheet is an answer. */
  onCancel?: () => void;
  compactText?: boolean;
}

/** The notice that asks a yes-or-no question. */
export function ConfirmationModal({
  description,
  confirmButtonText = 'Sil',
  cancelButtonText = 'Vazgeç',
  onConfirm,
  onCancel,
  compactText = false,
  ...props
}: ConfirmationModalProps) {
  return (
    <NoticeSheet
      {...props}
      iconName="info"
      backgroundColor="primary"
      subTitle={description}
      subTitleSize={compactText ? 'sm' : 'md'}
      buttonTitle={confirmButtonText}
      onPress={onConfirm}
      textButtonTitle={cancelButtonText}
      textButtonOnPress={onCancel}
      ids={{
        disc: partIds(props, 'icon'),
        title: partIds(props, 'title'),
        subTitle: partIds(props, 'description'),
        button: partIds(props, 'confirm_button'),
        textButton: partIds(props, 'cancel_link'),
        textButtonTitle: partIds(props, 'cancel_text'),
      }}
    />
  );
}
