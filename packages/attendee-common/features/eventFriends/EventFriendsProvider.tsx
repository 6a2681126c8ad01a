import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { useSession } from '../../account/useSession';
import { Logger } from '../../logger/Logger';
import { useRetryOnReturn } from '../../navigation/useRetryOnReturn';
import { useEventFriendsBulkContext } from './EventFriendsBulkProvider';
import { type EventAttendance, getFriendsAttendingEvent } from './getFriendsAttendingEvent';
import { askForContacts, useHasContacts } from './useHasContacts';

interface EventFriends extends EventAttendance {
  /** Whether the user has shared contacts; null while nobody can tell. */
  hasContacts: boolean | null;
}

interface EventFriendsContextValue extends EventFriends {
  /** Whether the list of the friends is open. */
  showFriendsList: boolean;
  onFriendsSummaryClick(): void;
  onCloseFriendsList(): void;
}

const EventFriendsContext = createContext<EventFriendsContextValue | undefined>(undefined);

interface Props {
  eventId: string;
  /** Names the place of the app for the service. */
  surface?: string;
  children: ReactNode;
}

/** The friends who attend one event, for the widgets below. Inside a bulk provider it asks for nothing itself. */
export function EventFriendsProvider({ eventId, surface, children }: Props) {
  const bulk = useEventFriendsBulkContext();
  const { retry, ...loaded } = useLoadedFriends(eventId, surface, !bulk);
  const [showFriendsList, setShowFriendsList] = useState(false);
  const known = bulk
    ? {
        friends: bulk.friendsByEventId.get(eventId) ?? nobody.friends,
        total: bulk.totalsByEventId.get(eventId) ?? 0,
        hasContacts: bulk.hasContacts,
      }
    : loaded;

  return (
    <EventFriendsContext
      value={{
        ...known,
        showFriendsList,
        onFriendsSummaryClick: () => setShowFriendsList(true),
        onCloseFriendsList: () => setShowFriendsList(false),
      }}
    >
      {children}
      {retry && <RetryOnReturn retry={retry} />}
    </EventFriendsContext>
  );
}

/** A component, so that only the cards whose lookup has failed follow the network and the host's focus. */
function RetryOnReturn({ retry }: { retry: () => void }) {
  useRetryOnReturn(true, retry);
  return null;
}

export function useEventFriendsContext(): EventFriendsContextValue {
  const eventFriends = use(EventFriendsContext);
  if (!eventFriends) throw new Error('No event friends context found');
  return eventFriends;
}

const nobody: EventFriends = { friends: [], total: 0, hasContacts: null };

interface LoadedFriends extends EventFriends {
  /** Present after a failure. */
  retry?: () => void;
}

function useLoadedFriends(eventId: string, surface: string | undefined, isNeeded: boolean): LoadedFriends {
  const session = useSession();
  const hasContacts = useHasContacts();
  const [retries, setRetries] = useState(0);
  // Lists reuse their rows for other events: what was loaded names whom and what it is for.
  const subject = `${session} ${eventId} ${retries}`;
  const [loaded, setLoaded] = useState<{ subject: string; attendance?: EventAttendance }>();

  useEffect(() => {
    if (!isNeeded) return;
    let isLatest = true;

    async function load() {
      try {
        const attendance = await getFriendsAttendingEvent(eventId, surface);
        await askForContacts();
        if (isLatest) setLoaded({ subject, attendance });
      } catch (error) {
        if (!isLatest) return;
        Logger.error('Error getting event attendees:', error);
        setLoaded({ subject });
      }
    }

    load();
    return () => {
      isLatest = false;
    };
  }, [eventId, surface, subject, isNeeded]);

  if (loaded?.subject !== subject) return nobody;
  const { attendance } = loaded;
  return attendance ? { ...attendance, hasContacts } : { ...nobody, retry: () => setRetries(retries + 1) };
}
