/*
 * Lists the friends held by the surrounding EventFriendsProvider in a virtualized sheet. The sheet
 * keeps no state: the summary's press marks the event as listed in the provider, showFriendsList
 * then opens the sheet here, and closing goes back through onCloseFriendsList. It has to be drawn
 * below that provider, because the context hook throws without one.
 */
import {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  ActionsheetVirtualizedList,
  HStack,
  Text,
} from 'pellucine';
import { SheetHeader } from '../../components/sheets/SheetHeader';
import { useLineLimit } from '../../components/texts/useLineLimit';
import { useT } from '../../translations/useT';
import type { EventFriend } from './EventFriend';
import { useEventFriendsContext } from './EventFriendsProvider';
import { FriendAvatar } from './FriendAvatar';

/**
 * Used for the row's minimum height, the avatar and the computed offsets. They have to change
 * together, or the list scrolls to places where its rows are not.
 */
const ROW_HEIGHT = 32;

/** All friends who attend the event, by name. The summary opens it. */
export function FriendsAttendingEventList() {
  const t = useT();
  const { friends, total, showFriendsList, onCloseFriendsList } = useEventFriendsContext();
  const lineLimit = useLineLimit(1);
  const title = t('Friends');
  // Without friends there is no summary to open it, and a long list of events would have a closed sheet in each row.
  if (total <= 0) return null;
  return (
    <Actionsheet isOpen={showFriendsList} onClose={onCloseFriendsList}>
      <ActionsheetBackdrop opacity={0.3} />
      <ActionsheetContent accessibilityLabel={title} maxHeight="$96" p="$4" gap="$3">
        <SheetHeader title={title} />
        <ActionsheetVirtualizedList
          data={friends}
          getItem={(data: typeof friends, index) => data[index]}
          getItemCount={(data: typeof friends) => data.length}
          // Larger type needs higher rows.
          getItemLayout={lineLimit ? layoutOfRow : undefined}
          keyExtractor={(_, index) => String(index)}
          initialNumToRender={5}
          renderItem={({ item }) => <FriendRow friend={item as EventFriend} lineLimit={lineLimit} />}
        />
      </ActionsheetContent>
    </Actionsheet>
  );
}

/**
 * Row 3 starts at 32 * 3 = 96. This holds only while rows are exactly this high and nothing
 * separates them.
 */
const layoutOfRow = (_: unknown, index: number) => ({
  length: ROW_HEIGHT,
  offset: ROW_HEIGHT * index,
  index,
});

/**
 * Without a line limit a long name wraps and the row grows beyond its minimum height.
 */
function FriendRow({ friend, lineLimit }: { friend: EventFriend; lineLimit: number | undefined }) {
  return (
    <HStack minHeight={ROW_HEIGHT} space="sm" alignItems="center" accessible accessibilityLabel={friend.name}>
      <FriendAvatar {...friend} size={ROW_HEIGHT} />
      <Text size="md" numberOfLines={lineLimit} flexShrink={1}>
        {friend.name}
      </Text>
    </HStack>
  );
}
