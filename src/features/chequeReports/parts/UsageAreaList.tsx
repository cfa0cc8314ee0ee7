import type { ElementIdProps } from '@/components/elementIds/elementIds';
import type { IconName } from '@/components/Icon/iconMap';
import type { NoticeSheetProps } from '@/components/NoticeSheet/NoticeSheet';
import { UsageAreas } from '@/features/reports/productPage/UsageAreas';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { ProductPageIds } from './productPageIds';
import { useElementIds } from './useElementIds';

interface UsageAreaListProps extends Pick<NoticeSheetProps, 'ids' | 'testID'> {
  /** A row's title and description stand under its CMS key. One without an icon shows its title alone. */
  data: readonly { key: string; icon?: IconName }[];
  pageIds: ProductPageIds;
  tileIds: (index: number) => Record<'tile' | 'title', ElementIdProps> & { icon?: ElementIdProps };
}

/** What a report holds, as tiles. Each opens its explanation; the other properties name that sheet. */
export function UsageAreaList({ data, pageIds, tileIds, ids: notice, ...sheet }: UsageAreaListProps) {
  const { t, c } = useAppTranslation();
  const ids = useElementIds();

  return (
    <UsageAreas
      title={t('financialreports.kkcreportcontent')}
      areas={data.map(({ key, icon }) => ({ icon, title: t(key), description: c(key).desc }))}
      ids={{
        area: pageIds.usageArea,
        title: pageIds.usageTitle,
        list: ids.list('usageAreaList'),
        tile: index => tileIds(index).tile,
        tileIcon: index => tileIds(index).icon,
        tileText: index => tileIds(index).title,
        sheet,
        notice,
      }}
    />
  );
}
