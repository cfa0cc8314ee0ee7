/*
 * Shows the areas as a wrapping grid of tiles that share one sheet. Pressing a tile opens the
 * sheet with that area as its subject, and the notice below the grid reads its icon, title and
 * description from there. The sheet closes when the screen loses focus.
 */
import { StyleSheet, View } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Icon } from '@/components/Icon/Icon';
import { NoticeSheet, type Notice } from '@/components/NoticeSheet/NoticeSheet';
import { useBlur } from '@/components/screenHooks/useBlur';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import type { UsageItem } from '@/features/reports/productPage/ReportUsageModal';

interface UsageAreasProps {
  title: string;
  /**
   * The icons must differ from one another, since an area's icon is also its tile's React key.
   */
  areas: UsageItem[];
  /**
   * The tile entries are functions of the index because those elements repeat. `sheet` is spread
   * on the notice sheet itself, while `notice` is passed on as its `ids`.
   */
  ids: Partial<Record<'title' | 'list' | 'sheet', ElementIdProps>> &
    Partial<Record<'tile' | 'tileIcon' | 'tileText', (index: number) => ElementIdProps>> & { notice?: Notice['ids'] };
}

/** Where a score counts, two tiles to a row. A tile opens its explanation. */
export function UsageAreas({ title, areas, ids }: UsageAreasProps) {
  const styles = useThemedStyle(usageAreasStyle);
  const sheet = useSheet<UsageItem>();
  useBlur(sheet.close);

  return (
    <View>
      <Text role="heading" font="SpaceGroteskSemiBold" variant="lg" {...ids.title}>
        {title}
      </Text>
      <View style={styles.tiles} {...ids.list}>
        {areas.map((area, index) => (
          <TouchableOpacity key={area.icon} onPress={() => sheet.open(area)} style={styles.tile} {...ids.tile?.(index)}>
            <Icon name={area.icon} size={24} tintColor="accentText" {...ids.tileIcon?.(index)} />
            <Text font="DMSansMedium" {...ids.tileText?.(index)}>
              {area.title}
            </Text>
          </TouchableOpacity>
        ))}
      </View>

      <NoticeSheet
        sheet={sheet}
        iconName={sheet.subject?.icon}
        backgroundColor="primary"
        title={sheet.subject?.title}
        subTitle={sheet.subject?.description}
        subTitleSize="md"
        ids={ids.notice}
        {...ids.sheet}
      />
    </View>
  );
}

/**
 * A basis of 45% lets two tiles share a row but never three, and `flexGrow` fills what is left.
 * With an odd number of areas the last tile therefore takes a whole row.
 */
const usageAreasStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    tiles: { marginTop: spacing(20), flexDirection: 'row', flexWrap: 'wrap', gap: spacing(12) },
    tile: {
      flexBasis: '45%',
      flexGrow: 1,
      gap: spacing(12),
      padding: spacing(16),
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
  });
