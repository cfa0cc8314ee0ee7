import type { Sheet } from '@/components/BottomSheet/useSheet';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import type { IconName } from '@/components/Icon/Icon';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

export interface UsageItem {
  icon: IconName;
  /** A CMS key, or a fixed text. */
  title: string;
  description?: string;
}

/** Explains one item of a report's content. */
export function ReportUsageModal({ sheet }: { sheet: Sheet<UsageItem> }) {
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  const item = sheet.subject;

  return (
    <NoticeSheet
      sheet={sheet}
      iconName={item?.icon}
      backgroundColor="primary"
      title={item && t(item.title)}
      subTitle={item?.description}
      subTitleSize="md"
      ids={{
        disc: ElementIDs.container(screen, 'report_usage_icon_view'),
        icon: ElementIDs.icon(screen, 'report_usage_icon'),
        title: ElementIDs.text(screen, 'report_usage_title'),
        subTitle: ElementIDs.text(screen, 'report_usage_description'),
      }}
      {...ElementIDs.modal(screen, 'usage_container')}
    />
  );
}
