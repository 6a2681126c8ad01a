import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { useSession } from '../../account/useSession';
import { isOutdated } from '../../dates/isOutdated';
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
  const { reloadIfOutdated, ...loaded } = useLoadedFriends(eventId, surface, !bulk);
  // Lists reuse their rows for other events.
  const [listedEvent, setListedEvent] = useState<string>();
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
        showFriendsList: listedEvent === eventId,
        onFriendsSummaryClick: () => setListedEvent(eventId),
        onCloseFriendsList: () => setListedEvent(undefined),
      }}
    >
      {children}
      {reloadIfOutdated && <ReloadOnReturn reload={reloadIfOutdated} />}
    </EventFriendsContext>
  );
}

/** A component, so that cards follow the network and the host's focus only once their own lookup has ended. */
function ReloadOnReturn({ reload }: { reload: () => void }) {
  useRetryOnReturn(true, reload);
  return null;
}

export function useEventFriendsContext(): EventFriendsContextValue {
  const eventFriends = use(EventFriendsContext);
  if (!eventFriends) throw new Error('No event friends context found');
  return eventFriends;
}

const nobody: EventFriends = { friends: [], total: 0, hasContacts: null };

function useLoadedFriends(eventId: string, surface: string | undefined, isNeeded: boolean) {
  const session = useSession();
  const hasContacts = useHasContacts();
  const [reloads, setReloads] = useState(0);
  // What was loaded names whom and what it is for.
  const subject = `${session} ${eventId}`;
  const [latest, setLatest] = useState<{ subject: string; attendance?: EventAttendance; loadedAt: number }>();
  const loaded = latest?.subject === subject ? latest : undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each reload runs it again
  useEffect(() => {
    if (!isNeeded) return;
    let isLatest = true;

    async function load() {
      try {
        const attendance = await getFriendsAttendingEvent(eventId, surface);
        await askForContacts();
        if (isLatest) setLatest({ subject, attendance, loadedAt: Date.now() });
      } catch (error) {
        if (!isLatest) return;
        Logger.error('Error getting event attendees:', error);
        setLatest(known => (known?.subject === subject ? known : { subject, loadedAt: 0 }));
      }
    }

    load();
    return () => {
      isLatest = false;
    };
  }, [eventId, surface, subject, isNeeded, reloads]);

  return {
    ...(loaded?.attendance ? { ...loaded.attendance, hasContacts } : nobody),
    reloadIfOutdated: loaded && (() => isOutdated(loaded.loadedAt) && setReloads(reloads + 1)),
  };
}
