import { View } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Icon } from '@/components/Icon/Icon';
import type { IconName } from '@/components/Icon/iconMap';
import { NoticeSheet, type NoticeSheetProps } from '@/components/NoticeSheet/NoticeSheet';
import { useBlur } from '@/components/screenHooks/useBlur';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { cardStyle } from './cardStyle';
import { Heading } from './Heading';
import type { ProductPageIds } from './productPageIds';
import { useElementIds } from './useElementIds';

interface UsageAreaListProps extends Pick<NoticeSheetProps, 'ids' | 'testID' | 'accessibilityLabel'> {
  /** A row's title and description stand under its CMS key. One without an icon shows its title alone. */
  data: readonly { key: string; icon?: IconName }[];
  pageIds: ProductPageIds;
  tileIds: (index: number) => Record<'tile' | 'title', ElementIdProps> & { icon?: ElementIdProps };
}

/** What a report holds, as tiles. Each opens its explanation; the other properties name that sheet. */
export function UsageAreaList({ data, pageIds, tileIds, ...sheetIds }: UsageAreaListProps) {
  const styles = useThemedStyle(cardStyle);
  const { responsiveHeight } = useResponsive();
  const { t, c } = useAppTranslation();
  const ids = useElementIds();
  const sheet = useSheet<(typeof data)[number]>();
  const explained = c(sheet.subject?.key ?? '');
  useBlur(sheet.close);

  return (
    <View style={styles.cards} {...pageIds.usageArea}>
      <Heading {...pageIds.usageTitle}>{t('financialreports.kkcreportcontent')}</Heading>
      <View style={styles.grid} {...ids.list('usageAreaList')}>
        {data.map((item, index) => (
          <TouchableOpacity
            key={item.key}
            activeOpacity={0.85}
            onPress={() => sheet.open(item)}
            style={[
              styles.card,
              styles.tile,
              { minHeight: responsiveHeight(64) },
              !item.icon && { justifyContent: 'center' },
            ]}
            {...tileIds(index).tile}
          >
            {item.icon && <Icon name={item.icon} size={24} tintColor="accentText" {...tileIds(index).icon} />}
            <Text font="DMSansMedium" align={item.icon ? 'left' : 'center'} {...tileIds(index).title}>
              {t(item.key)}
            </Text>
          </TouchableOpacity>
        ))}
      </View>

      <NoticeSheet
        {...sheetIds}
        sheet={sheet}
        iconName={sheet.subject?.icon}
        backgroundColor="primary"
        title={explained.value}
        subTitle={explained.desc}
        subTitleSize="md"
      />
    </View>
  );
}
