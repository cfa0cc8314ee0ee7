import { use } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

import { SheetScrollContext } from './useSheetDrag';

/** A virtual list for a sheet with `isFlex`. It shares the downward drag with the sheet. */
export function SheetList<Item>(props: FlatListProps<Item>) {
  return (
    <FlatList
      bounces={false}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      initialNumToRender={15}
      windowSize={9}
      scrollEventThrottle={16}
      {...use(SheetScrollContext)}
      {...props}
    />
  );
}
