import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CommonBottomSheetModal } from '../BottomSheet/CommonBottomSheetModal';
import { SheetList } from '../BottomSheet/SheetList';
import type { SnapPoint } from '../BottomSheet/snapPoints';
import type { SheetControl } from '../BottomSheet/useSheet';
import { fixedID, type ElementIdProps } from '../elementIds/elementIds';
import { partIds } from '../elementIds/partIds';
import type { IconName } from '../Icon/Icon';
import { ListItem } from '../ListItem/ListItem';
import { Text } from '../Text/Text';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';

interface SheetOption {
  key: unknown;
  value: string;
  icon?: IconName;
  ids?: ElementIdProps;
}

interface OptionSheetProps<Option extends SheetOption> {
  sheet: SheetControl;
  /** Begins the identifiers: `<id>_list_title`, `<id>_list` and `<id>_list_item_<index>`. */
  id: string;
  sheetIds?: ElementIdProps;
  /** In the place of the usual one; an option's `ids` do the same for its row. */
  titleIds?: ElementIdProps;
  listIds?: ElementIdProps;
  /** Ends a row's identifier. */
  rowsNamedBy?: 'index' | 'key';
  title: string;
  snapPoints: SnapPoint[];
  options: readonly Option[];
  selectedKey?: Option['key'] | null;
  onSelect: (option: Option) => void;
  /** Stands between the title and the options. */
  children?: ReactNode;
}

/** A sheet of periods, orders or kinds, of which one is marked. A choice closes it; the caller keeps the choice. */
export function OptionSheet<Option extends SheetOption>(props: OptionSheetProps<Option>) {
  const {
    sheet,
    id,
    sheetIds,
    rowsNamedBy = 'index',
    title,
    snapPoints,
    options,
    selectedKey,
    onSelect,
    children,
  } = props;
  const styles = useThemedStyle(optionSheetStyle);
  const ids = fixedID(id);

  function choose(option: Option) {
    onSelect(option);
    sheet.close();
  }

  return (
    <CommonBottomSheetModal
      {...(sheetIds ?? ids)}
      sheet={sheet}
      snapPoints={snapPoints}
      showCrossBackground
      isFlex
      isPadding={false}
    >
      <View style={styles.content}>
        <Text
          {...partIds(ids, 'list_title')}
          {...props.titleIds}
          role="heading"
          font="SpaceGroteskSemiBold"
          variant="xl"
          align="center"
        >
          {title}
        </Text>
        {children}
        <SheetList
          {...partIds(ids, 'list')}
          {...props.listIds}
          role="radiogroup"
          data={options}
          contentContainerStyle={styles.rows}
          keyExtractor={({ key }, index) => `${String(key)}-${index}`}
          renderItem={({ item, index }) => (
            <ListItem
              {...partIds(ids, `list_item_${rowsNamedBy === 'key' ? String(item.key) : index}`)}
              {...item.ids}
              icon={item.icon}
              item={{ key: index, value: item.value }}
              index={index}
              selected={item.key === selectedKey}
              onSelect={() => choose(item)}
            />
          )}
        />
      </View>
    </CommonBottomSheetModal>
  );
}

const optionSheetStyle = (_theme: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    content: { flexGrow: 1, flexShrink: 1, gap: spacing(24), paddingHorizontal: spacing(16) },
    rows: { paddingBottom: spacing(32) },
  });
