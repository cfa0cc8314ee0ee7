import { CommonBottomSheetModal } from '../BottomSheet/CommonBottomSheetModal';
import { SheetMessage } from '../BottomSheet/SheetMessage';
import type { SheetControl } from '../BottomSheet/useSheet';
import { Button } from '../Button/Button';
import { ElementIDs } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';
import type { IconName } from '../Icon/Icon';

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

/** A choice between two ways onward. Neither button closes the sheet: the owner's handlers do. */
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
    text: ElementIDs.text(screen, 'description'),
  };

  return (
    <CommonBottomSheetModal
      sheet={sheet}
      isDismissAll
      {...ElementIDs.modal(screen, 'dynamic_bottomSheetModal_container')}
    >
      <SheetMessage iconName={iconName} title={title} text={subTitle} ids={ids}>
        <Button title={buttonTitle} onPress={onPrimaryPress} {...ElementIDs.button(screen, 'primary_button')} />
        <Button
          variant="text"
          title={secondaryButtonTitle}
          onPress={onSecondaryPress}
          underlined
          {...ElementIDs.button(screen, 'secondary_button')}
        />
      </SheetMessage>
    </CommonBottomSheetModal>
  );
}
