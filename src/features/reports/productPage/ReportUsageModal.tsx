/*
 * Turns the item that a sheet was opened with into a notice with its icon, title and description.
 */
import type { Sheet } from '@/components/BottomSheet/useSheet';
import type { IconName } from '@/components/Icon/Icon';
import { NoticeSheet, type NoticeSheetProps } from '@/components/NoticeSheet/NoticeSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

export interface UsageItem {
  icon?: IconName;
  /** A CMS key, or a fixed text. */
  title: string;
  description?: string;
}

interface ReportUsageModalProps extends Pick<NoticeSheetProps, 'ids' | 'testID'> {
  sheet: Sheet<UsageItem>;
}

/** Explains one item of a report's content. */
export function ReportUsageModal({ sheet, ...ids }: ReportUsageModalProps) {
  const { t } = useAppTranslation();
  // There may be no item while nothing has been opened, so each read below is guarded, and `t` is
  // called only when there is a title to look up.
  const item = sheet.subject;

  return (
    <NoticeSheet
      sheet={sheet}
      iconName={item?.icon}
      backgroundColor="primary"
      title={item && t(item.title)}
      subTitle={item?.description}
      subTitleSize="md"
      {...ids}
    />
  );
}
