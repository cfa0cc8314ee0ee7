import { memo, useImperativeHandle, useRef, type ComponentProps, type ReactNode, type Ref } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View, type FlatList, type FlatListProps } from 'react-native';

import { letKeysScroll } from '@/platform/deskInput/deskInput';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { List } from '../List/List';
import { ReadState } from '../ReadState/ReadState';
import type { Read } from '../screenHooks/useRead';
import { useTheme } from '../theme/useTheme';
import type { PagedRead } from './usePagedRead';

interface PagedListProps<Row> extends Omit<FlatListProps<Row>, 'data' | 'renderItem'> {
  ref?: Ref<FlatList<Row> | null>;
  /** From `usePagedRead`, or from `useRead` for a list of one page. */
  list: Read<Row[]> & Partial<Pick<PagedRead<Row>, 'nextPage' | 'loadMore'>>;
  renderRow: (row: Row, index: number) => ReactNode;
  /** Shown only once the server has said that there is nothing. */
  empty: ReactNode;
  texts?: ComponentProps<typeof ReadState>['texts'];
  /** Scrolls with the rows, and ends them. */
  footer?: ReactNode;
}

// In a browser a scrolling list asks for all its rows again with each one that it adds.
const Cell = memo(function Cell<Row>({ row, index, renderRow }: CellProps<Row>) {
  return renderRow(row, index);
}) as <Row>(props: CellProps<Row>) => ReactNode;

type CellProps<Row> = { row: Row; index: number } & Pick<PagedListProps<Row>, 'renderRow'>;

/** A virtual list with its empty and failed states, which asks for the next page near its end. New rows start at the top. */
export function PagedList<Row>({ list, empty, texts, ...props }: PagedListProps<Row>) {
  const state = list.kind === 'ready' ? empty : <ReadState read={list} texts={texts} />;
  // What scrolls above the rows stays, and keeps the focus, while others come.
  if (list.value?.length || props.ListHeaderComponent) {
    return <Rows list={list} ListEmptyComponent={<View>{state}</View>} {...props} />;
  }

  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.unfilled}>
      {state}
    </ScrollView>
  );
}

function Rows<Row>({ ref, list, renderRow, footer, ...listProps }: Omit<PagedListProps<Row>, 'empty' | 'texts'>) {
  const paging = useOnePagePerScroll(list.loadMore);
  const rows = useRef<FlatList<Row>>(null);
  useImperativeHandle<FlatList<Row> | null, FlatList<Row> | null>(ref, () => rows.current, []);

  return (
    <List
      ref={rows}
      data={list.value}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => <Cell row={item} index={index} renderRow={renderRow} />}
      initialNumToRender={10}
      windowSize={10}
      onEndReachedThreshold={0.5}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      ListFooterComponent={
        <>
          <ListEnd nextPage={list.nextPage} />
          {footer}
        </>
      }
      onContentSizeChange={() => letKeysScroll(rows.current?.getScrollableNode())}
      {...paging}
      {...listProps}
    />
  );
}

/** After a page has been asked for, the next waits for a new scroll. A browser has no momentum events to tell one by. */
function useOnePagePerScroll(loadMore?: () => void) {
  const isArmed = useRef(true);
  // The list tells of each end only once.
  const isEndWaiting = useRef(false);

  function onEndReached() {
    isEndWaiting.current = !isArmed.current;
    if (isArmed.current) loadMore?.();
    isArmed.current = false;
  }

  function onScroll() {
    isArmed.current = true;
    if (isEndWaiting.current) onEndReached();
  }

  return { onEndReached, onScroll };
}

function ListEnd({ nextPage }: { nextPage?: Read<never> }) {
  const { colors } = useTheme().theme;
  const { t } = useAppTranslation();

  if (!nextPage) return <View style={styles.end} />;
  if (nextPage.kind !== 'idle' && nextPage.kind !== 'loading') return <ReadState read={nextPage} compact />;
  return (
    <ActivityIndicator aria-label={t('common.loading')} size="large" color={colors.accentText} style={styles.more} />
  );
}

const styles = StyleSheet.create({
  unfilled: { flexGrow: 1, paddingVertical: 16 },
  end: { height: 16 },
  more: { height: 64 },
});
