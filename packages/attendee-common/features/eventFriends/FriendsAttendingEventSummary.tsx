import { Box, Center, HStack, Pressable, Text } from 'pellucine';
import { useT } from '../../translations/useT';
import { useEventFriendsContext } from './EventFriendsProvider';
import { FriendAvatar } from './FriendAvatar';
import { friendsCount, TotalFriendsLabel } from './TotalFriendsLabel';

interface FriendsAttendingEventSummaryProps {
  isPastEvent?: boolean;
  /** Says "3 +" where more than three friends attend. */
  moreFriendsLabelEnabled?: boolean;
  disableTotalFriendsLabel?: boolean;
}

const MOST_AVATARS = 3;

/** The first friends who attend the event, and how many there are. A press opens the list of all. */
export function FriendsAttendingEventSummary({
  isPastEvent = false,
  moreFriendsLabelEnabled = false,
  disableTotalFriendsLabel = false,
}: FriendsAttendingEventSummaryProps) {
  const t = useT();
  const { friends, total, onFriendsSummaryClick } = useEventFriendsContext();
  const hasMoreLabel = moreFriendsLabelEnabled && friends.length > MOST_AVATARS;
  const shown = friends.slice(0, hasMoreLabel ? MOST_AVATARS - 1 : MOST_AVATARS);

  if (shown.length === 0 || total <= 0) return null;
  return (
    <Pressable
      testID="friends_attending_summary"
      accessibilityRole="button"
      accessibilityLabel={friendsCount(t, total, isPastEvent)}
      hitSlop={10}
      onPress={onFriendsSummaryClick}
    >
      <HStack alignItems="center">
        {hasMoreLabel && <MoreFriendsLabel quantity={MOST_AVATARS} />}
        {shown.map((friend, index) => (
          <Box
            // biome-ignore lint/suspicious/noArrayIndexKey: friends have no id, and two may share a name
            key={index}
            ml={index > 0 || hasMoreLabel ? -10 : 0}
            zIndex={MOST_AVATARS - index}
          >
            <FriendAvatar {...friend} />
          </Box>
        ))}
        {!disableTotalFriendsLabel && <TotalFriendsLabel isPastEvent={isPastEvent} />}
      </HStack>
    </Pressable>
  );
}

/** Stands before the avatars when there are more friends than these. */
function MoreFriendsLabel({ quantity }: { quantity: number }) {
  return (
    <Center
      w={30}
      h={24}
      rounded="$full"
      borderWidth={2}
      borderColor="$white"
      bg="$bgLightInverseBase"
      zIndex={4}
    >
      <Text size="2xs" color="$white">
        {`${quantity} +`}
      </Text>
    </Center>
  );
}
