/*
 * Turns one list entry into what the user sees: a marker becomes its alert, prompt or divider,
 * other text a section title, and a person a row. The tab matters only for people, whose buttons
 * deal with a follower or with someone to follow.
 */
import { Box, Divider } from 'pellucine';
import { FOLLOWERS_KEY } from '../../data/relationships/friendLists';
import type { FriendsTab } from '../FriendsRoute';
import { AcceptingFollowersAlert } from '../followers/AcceptingFollowersAlert';
import { FollowerButtonSet } from '../followers/FollowerButtonSet';
import { DiscoverWhoJoined } from '../following/DiscoverWhoJoined';
import { FollowingButtonSet } from '../following/FollowingButtonSet';
import { FriendRow } from '../rows/FriendRow';
import { FriendsNewBadge } from '../rows/FriendsNewBadge';
import { getNewSince } from '../rows/getNewSince';
import {
  ACCEPTING_FOLLOWERS_ALERT,
  DISCOVER_WHO_JOINED_ITEM,
  type FriendsListEntry,
  SEPARATOR_ITEM,
} from './FriendsListEntry';
import { SectionHeader } from './SectionHeader';

interface Props {
  item: FriendsListEntry;
  listType: FriendsTab;
}

export function ListCellItemRenderer({ item, listType }: Props) {
  // The markers are plain strings too, so they must be compared before the general test for text,
  // or they would appear as titles.
  if (item === ACCEPTING_FOLLOWERS_ALERT) return <AcceptingFollowersAlert />;
  if (item === DISCOVER_WHO_JOINED_ITEM) return <DiscoverWhoJoined />;
  if (item === SEPARATOR_ITEM) {
    return (
      <Box px="$4" py="$2">
        <Divider />
      </Box>
    );
  }
  // A blank title draws nothing. Beyond this line the entry can only be a person.
  if (typeof item === 'string') return item.trim() ? <SectionHeader>{item}</SectionHeader> : null;

  return (
    <FriendRow
      // The list recycles its cells, and a row's state must not pass to the next person.
      key={item.id}
      userId={item.id}
      name={item.name}
      profilePictureUrl={item.profilePictureUrl}
      badge={<FriendsNewBadge createdAt={getNewSince(item)} />}
    >
      {listType === FOLLOWERS_KEY ? (
        <FollowerButtonSet friend={item} />
      ) : (
        <FollowingButtonSet friend={item} />
      )}
    </FriendRow>
  );
}
