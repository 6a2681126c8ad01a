/*
 * Lays out either tab's entries in one recycling list, with the caller's header and the limited
 * access banner on top. Cells are recycled among entries of the same type, text or person, and
 * `ListCellItemRenderer` decides what each one draws.
 */
import { FlashList } from 'attendee-common';
import { RefreshControl } from 'pellucine';
import type { ReactElement, ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { FriendsTab } from '../FriendsRoute';
import { LimitedAccessBanner } from '../limitedAccess/LimitedAccessBanner';
import type { FriendsListEntry } from './FriendsListEntry';
import { ListCellItemRenderer } from './ListCellItemRenderer';

interface Props {
  listType: FriendsTab;
  /**
   * A text entry is its own key, so a marker or title may stand in a list only once. People are
   * keyed by id.
   */
  entries: FriendsListEntry[];
  header?: ReactNode;
  emptyState: ReactElement;
  onRefresh: () => void;
}

export function FriendsList({ listType, entries, header, emptyState, onRefresh }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <FlashList
      testID={`${listType}-list`}
      data={entries}
      keyExtractor={entry => (typeof entry === 'string' ? entry : entry.id)}
      getItemType={entry => (typeof entry === 'string' ? 'text' : 'person')}
      renderItem={({ item }) => <ListCellItemRenderer item={item} listType={listType} />}
      refreshControl={<RefreshControl refreshing={false} onRefresh={() => onRefresh()} />}
      contentContainerStyle={{ paddingBottom: bottom + TOAST_CLEARANCE }}
      ListHeaderComponent={
        <>
          {header}
          <LimitedAccessBanner />
        </>
      }
      ListEmptyComponent={emptyState}
    />
  );
}

/**
 * Added to the bottom inset, so that a toast doesn't cover the last row: an inset of 34 gives a
 * padding of 114.
 */
const TOAST_CLEARANCE = 80;
