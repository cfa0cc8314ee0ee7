/*
 * Shows items as tiles under a heading and explains the pressed one in a single shared sheet. A
 * press hands the item to `sheet.open`, from where `ReportUsageModal` takes it. The tile prints
 * `title` as it stands, while the sheet passes it through `t`, so a bare CMS key would show up raw
 * on the tile.
 */
import { StyleSheet, View } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Icon } from '@/components/Icon/Icon';
import type { Notice } from '@/components/NoticeSheet/NoticeSheet';
import { useBlur } from '@/components/screenHooks/useBlur';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';

import { ReportUsageModal, type UsageItem } from './ReportUsageModal';

type TileIds = (index: number) => ElementIdProps | undefined;

interface UsageAreasProps {
  title: string;
  areas: UsageItem[];
  /**
   * The object itself is required, its members are not. Those of type `TileIds` are called with
   * the tile's position, counted from 0.
   */
  ids: {
    area?: ElementIdProps;
    title?: ElementIdProps;
    list?: ElementIdProps;
    tile?: TileIds;
    tileIcon?: TileIds;
    tileText?: TileIds;
    sheet?: Partial<ElementIdProps>;
    notice?: Notice['ids'];
  };
}

/** Where a report counts or what it holds, two tiles to a row. A tile opens its explanation. */
export function UsageAreas({ title, areas, ids }: UsageAreasProps) {
  const styles = useThemedStyle(usageAreasStyle);
  const sheet = useSheet<UsageItem>();
  useBlur(sheet.close);

  // Tiles are keyed by position, so two areas may share a title. An area without an icon gets
  // `plainTile` and centred text.
  return (
    <View {...ids.area}>
      <Text role="heading" font="SpaceGroteskSemiBold" variant="lg" {...ids.title}>
        {title}
      </Text>
      <View style={styles.tiles} {...ids.list}>
        {areas.map((area, index) => (
          <TouchableOpacity
            key={index}
            onPress={() => sheet.open(area)}
            style={[styles.tile, !area.icon && styles.plainTile]}
            {...ids.tile?.(index)}
          >
            {area.icon && <Icon name={area.icon} size={24} tintColor="accentText" {...ids.tileIcon?.(index)} />}
            <Text font="DMSansMedium" align={area.icon ? 'left' : 'center'} {...ids.tileText?.(index)}>
              {area.title}
            </Text>
          </TouchableOpacity>
        ))}
      </View>

      <ReportUsageModal sheet={sheet} ids={ids.notice} {...ids.sheet} />
    </View>
  );
}

/**
 * Two tiles of 45% and the gap fit in a row, a third doesn't, and `flexGrow` shares out the rest.
 * If `spacing(12)` is 12 in a width of 300, two tiles of 135 leave 18, so each grows to 144. With
 * an odd number of tiles the last one fills its row.
 */
const usageAreasStyle = ({ colors, radius }: AppTheme, { spacing, responsiveHeight }: ResponsiveHelpers) =>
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
    plainTile: { minHeight: responsiveHeight(64), justifyContent: 'center' },
  });
