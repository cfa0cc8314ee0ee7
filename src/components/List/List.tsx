import type { Ref } from 'react';
import { FlatList, ScrollView, type FlatListProps, type ScrollViewProps } from 'react-native';

import { reportPageTouch } from '@/platform/pageTouches/pageTouches';

import { whileShown } from '../ScreenWrapper/whileShown';

interface ListProps<Row> extends FlatListProps<Row> {
  ref?: Ref<FlatList<Row>>;
}

/** The library's virtual list, which also tells of its scrolling: whoever has it read aloud touches nothing. */
export function List<Row>(props: ListProps<Row>) {
  return <FlatList renderScrollComponent={renderScroller} {...props} />;
}

// Told that it stands at its top, a covered list would drop the rows to which the member returns.
const renderScroller = ({ onScroll, ...props }: ScrollViewProps) => (
  <ScrollView
    {...props}
    onScroll={whileShown(event => {
      reportPageTouch();
      onScroll?.(event);
    })}
  />
);
