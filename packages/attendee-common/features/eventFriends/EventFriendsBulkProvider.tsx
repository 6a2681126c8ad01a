import { createContext, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import { useSession } from '../../account/useSession';
import type { EventFriend } from './EventFriend';
import { type Following, getFriendsAttendanceInBulk } from './getFriendsAttendanceInBulk';
import { askForContacts, useHasContacts } from './useHasContacts';

type FriendsByEvent = ReadonlyMap<string, readonly EventFriend[]>;

interface EventFriendsBulkContextValue {
  friendsByEventId: FriendsByEvent;
  totalsByEventId: ReadonlyMap<string, number>;
  /** Whether the user has shared contacts; null while nobody can tell. */
  hasContacts: boolean | null;
}

const EventFriendsBulkContext = createContext<EventFriendsBulkContextValue | undefined>(undefined);

interface Props {
  eventIds?: readonly string[];
  isAuthenticated?: boolean;
  /** Names the place of the app for the service. */
  surface?: string;
  children: ReactNode;
}

/** The friends who attend the events of a whole list, with one request for all that are new in it. */
export function EventFriendsBulkProvider({ eventIds, isAuthenticated = false, surface, children }: Props) {
  const session = useSession();
  const ids = distinct(eventIds);
  const known = useKnownFriends(ids, isAuthenticated, surface, session);
  const hasContacts = useHasContacts();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the next user has an answer of their own
  useEffect(() => {
    // Not knowing is an answer that the widgets can show.
    askForContacts().catch(() => {});
  }, [session]);
  const friends = ids.map(id => [id, known.get(id) ?? []] as const);

  return (
    <EventFriendsBulkContext
      value={{
        friendsByEventId: new Map(friends),
        totalsByEventId: new Map(friends.map(([id, { length }]) => [id, length])),
        hasContacts,
      }}
    >
      {children}
    </EventFriendsBulkContext>
  );
}

/** Nothing outside a bulk provider. */
export const useEventFriendsBulkContext = () => use(EventFriendsBulkContext);

const nobody: FriendsByEvent = new Map();

/** What has been loaded for this user. An event with an entry, even an empty one, is not requested again. */
function useKnownFriends(
  eventIds: readonly string[],
  isAuthenticated: boolean,
  surface: string | undefined,
  session: number,
): FriendsByEvent {
  const [loaded, setLoaded] = useState({ session, friends: nobody });
  const known = loaded.session === session ? loaded.friends : nobody;

  const load = useEffectEvent(async (ids: string[], isLatest: () => boolean) => {
    const missing = ids.filter(id => !known.has(id));
    if (missing.length === 0) return;
    try {
      const found = byEvent(missing, await getFriendsAttendanceInBulk(missing, surface));
      if (isLatest()) setLoaded({ session, friends: new Map([...known, ...found]) });
    } catch {
      // The request has noted it. These events stay unknown, and the next load asks for them again.
    }
  });

  // Compared by value: a list passes a new array on many renders, which must not restart the request.
  const idsKey = JSON.stringify(eventIds);
  useEffect(() => {
    if (!isAuthenticated) {
      setLoaded({ session, friends: nobody });
      return;
    }
    let isLatest = true;
    load(JSON.parse(idsKey), () => isLatest);
    return () => {
      isLatest = false;
    };
  }, [idsKey, isAuthenticated, session]);

  return isAuthenticated ? known : nobody;
}

const distinct = (ids: readonly string[] = []) => [...new Set(ids)].sort();

function byEvent(eventIds: readonly string[], following: readonly Following[]): FriendsByEvent {
  return new Map(
    eventIds.map(id => [
      id,
      following
        .filter(({ attendingEventIds }) => attendingEventIds?.includes(id))
        .map(({ name, profilePictureUrl }) => ({ name, profilePhotoUrl: profilePictureUrl })),
    ]),
  );
}
