/*
 * Shows a page of sharing requests, each card with the minutes it has left. The times stay as they
 * were loaded; one count of elapsed minutes is subtracted from them at render, which both updates
 * the cards and drops the expired ones. The state of the read matters once no card is left to
 * show: a ready read then gives the empty text, and any other goes to ReadState.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Header } from '@/components/Header/Header';
import { List } from '@/components/List/List';
import { NoResult } from '@/components/PagedList/NoResult';
import { ReadState } from '@/components/ReadState/ReadState';
import type { Read } from '@/components/screenHooks/useRead';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { getOrderedItems } from '@/services/content/getOrderedItems';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { minutesOf, type SharingRequest } from '../requestReplies';
import { useElapsedMinutes } from '../useRequestTime';
import { PageHeading } from './PageHeading';
import { RequestCard, type RequestCardIds } from './RequestCard';
import { sharingPageStyle } from './sharingPageStyle';

export interface RequestListIds extends Record<'title' | 'subtitle' | 'list' | 'emptyText', ElementIdProps> {
  /**
   * The index counts the cards still shown, so a card's ids move up when an earlier one expires.
   */
  card: (index: number) => RequestCardIds;
}

interface RequestListProps {
  requests: Read<SharingRequest[]>;
  /** Stands twice in its group: the first item is this page's heading, the last the hub's label. */
  headingKey: string;
  /**
   * Also shown when every loaded request has run out.
   */
  emptyText: string;
  deniedText?: string;
  /** Stands above the cards. */
  banner?: ReactNode;
  /**
   * Gets the request as it was loaded, its time left not reduced by the elapsed minutes.
   */
  onOpen: (request: SharingRequest) => void;
  ids: RequestListIds;
}

/** The page of either side's requests. One leaves it when its time is up. */
export function RequestList({ requests, headingKey, emptyText, deniedText, banner, onOpen, ids }: RequestListProps) {
  const styles = useThemedStyle(sharingPageStyle);
  const { lang } = useAppTranslation();
  // A request stays while it has more than this: with 1 elapsed, one of 1 minute is dropped and
  // one of 61 is drawn with 60, so a card does not come down to 0.
  const { elapsed } = useElapsedMinutes(requests.value);
  const heading = getOrderedItems('settings.reportsharingapprovals', lang).find(({ key }) => key === headingKey);

  return (
    <View style={styles.fill}>
      <Header />
      <PageHeading title={heading?.title} description={heading?.desc} ids={ids} />
      {banner}
      <List
        data={requests.value?.filter(request => minutesOf(request) > elapsed)}
        keyExtractor={({ id }, index) => `${id}_${index}`}
        renderItem={({ item, index }) => (
          <RequestCard
            request={item}
            minutes={minutesOf(item) - elapsed}
            onPress={() => onOpen(item)}
            ids={ids.card(index)}
          />
        )}
        ListEmptyComponent={
          requests.kind === 'ready' ? (
            <NoResult iconName="closed" iconSize={64} text={emptyText} {...ids.emptyText} />
          ) : (
            <ReadState read={requests} texts={{ denied: deniedText }} />
          )
        }
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.cards}
        {...ids.list}
      />
    </View>
  );
}
