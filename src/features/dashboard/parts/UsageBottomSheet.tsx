import type { Ref } from 'react';

import { CommonBottomSheetModal, type BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import { SheetMessage } from '@/components/BottomSheet/SheetMessage';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import type { IconName } from '@/components/Icon/Icon';

interface UsageBottomSheetProps {
  ref?: Ref<BottomSheetHandle>;
  iconName?: IconName;
  title?: string;
  description?: string;
  onClose?: () => void;
}

/** Tells of one area in which a report is used. */
export function UsageBottomSheet({ ref, iconName, title, description, onClose }: UsageBottomSheetProps) {
  const screen = useScreenPart();
  const ids = {
    disc: ElementIDs.icon(screen, 'usage_icon_view'),
    icon: ElementIDs.icon(screen, 'usage_icon'),
    title: ElementIDs.text(screen, 'usage_title'),
    text: ElementIDs.text(screen, 'usage_description'),
  };

  return (
    <CommonBottomSheetModal
      ref={ref}
      snapPoints={['40%']}
      onClose={onClose}
      {...ElementIDs.modal(screen, 'usage_container')}
    >
      <SheetMessage iconName={iconName} title={title} text={description} ids={ids} />
    </CommonBottomSheetModal>
  );
}
