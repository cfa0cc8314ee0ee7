// No screen uses this today.
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import type { IconName } from '@/components/Icon/Icon';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';

/**
 * All but the sheet control is optional, and the values go on to NoticeSheet as they are,
 * undefined included.
 */
interface UsageBottomSheetProps {
  sheet: SheetControl;
  iconName?: IconName;
  title?: string;
  description?: string;
  /**
   * Runs when NoticeSheet reports the closing, as after a press on its close button.
   */
  onClose?: () => void;
}

/** Tells of one area in which a report is used. */
export function UsageBottomSheet({ sheet, iconName, title, description, onClose }: UsageBottomSheetProps) {
  const screen = useScreenPart();
  // The ids are built from the current screen part, so the same sheet gets different ids on
  // different screens. In the test, 'usage_title' becomes test_text_usage_title.
  const ids = {
    disc: ElementIDs.icon(screen, 'usage_icon_view'),
    icon: ElementIDs.icon(screen, 'usage_icon'),
    title: ElementIDs.text(screen, 'usage_title'),
    subTitle: ElementIDs.text(screen, 'usage_description'),
  };

  return (
    <NoticeSheet
      sheet={sheet}
      snapPoints={['40%']}
      onClose={onClose}
      {...ElementIDs.modal(screen, 'usage_container')}
      iconName={iconName}
      backgroundColor="primary"
      title={title}
      subTitle={description}
      subTitleSize="md"
      ids={ids}
    />
  );
}
