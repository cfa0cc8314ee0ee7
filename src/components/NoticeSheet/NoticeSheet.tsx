import { CommonBottomSheetModal, type CommonBottomSheetModalProps } from '../BottomSheet/CommonBottomSheetModal';
import { InfoBox, type InfoBoxProps } from '../InfoBox/InfoBox';

export type Notice = Omit<InfoBoxProps, 'customStyle' | 'noLineCap' | 'noTitleLineCap'>;

export interface NoticeSheetProps extends Notice, Omit<CommonBottomSheetModalProps, 'children' | 'customStyle'> {
  /** The buttons leave the closing to their handlers: for an answer that waits for the server. */
  staysOpen?: boolean;
}

/** A sheet that tells or asks one thing: icon, title, text and up to two buttons, each of which closes it and acts. */
export function NoticeSheet({ staysOpen, onPress, textButtonOnPress, ...props }: NoticeSheetProps) {
  const answer = (action?: () => unknown) => () => {
    if (!staysOpen) props.sheet.close();
    return action?.();
  };

  return (
    <CommonBottomSheetModal {...props}>
      <InfoBox
        {...props}
        iconName={props.iconName ?? (props.iconUri ? undefined : 'warning')}
        noLineCap
        noTitleLineCap
        onPress={answer(onPress)}
        textButtonOnPress={answer(textButtonOnPress)}
      />
    </CommonBottomSheetModal>
  );
}
