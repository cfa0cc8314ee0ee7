import type { SheetControl } from '../BottomSheet/useSheet';
import { ElementIDs } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';
import type { IconName } from '../Icon/Icon';
import { NoticeSheet } from '../NoticeSheet/NoticeSheet';

interface DynamicBottomSheetProps {
  sheet: SheetControl;
  title?: string;
  subTitle?: string;
  buttonTitle?: string;
  secondaryButtonTitle?: string;
  onPrimaryPress?: () => void;
  onSecondaryPress?: () => void;
  iconName?: IconName;
}

/** The notice that offers two ways onward. Neither button closes the sheet: the owner's handlers do. */
export function DynamicBottomSheet({
  sheet,
  title,
  subTitle,
  buttonTitle,
  secondaryButtonTitle,
  onPrimaryPress,
  onSecondaryPress,
  iconName,
}: DynamicBottomSheetProps) {
  const screen = useScreenPart();
  const ids = {
    icon: ElementIDs.icon(screen, 'dynamic_bottomSheetModal_icon'),
    title: ElementIDs.text(screen, 'title'),
    subTitle: ElementIDs.text(screen, 'description'),
    button: ElementIDs.button(screen, 'primary_button'),
    textButton: ElementIDs.button(screen, 'secondary_button'),
  };

  return (
    <NoticeSheet
      sheet={sheet}
      isDismissAll
      staysOpen
      iconName={iconName}
      backgroundColor="primary"
      title={title}
      subTitle={subTitle}
      subTitleSize="md"
      buttonTitle={buttonTitle}
      onPress={onPrimaryPress}
      textButtonTitle={secondaryButtonTitle}
      textButtonOnPress={onSecondaryPress}
      ids={ids}
      {...ElementIDs.modal(screen, 'dynamic_bottomSheetModal_container')}
    />
  );
}
