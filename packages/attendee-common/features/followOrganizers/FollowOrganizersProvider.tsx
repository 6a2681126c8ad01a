import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useState,
  useSyncExternalStore,
} from 'react';
import { onSessionChange } from '../../account/accountScope';
import { useRetryOnReturn } from '../../navigation/useRetryOnReturn';
import { FollowedList } from './FollowedList';
import { FollowOrganizers } from './FollowOrganizers';
import { saveFollow } from './saveFollow';

interface FollowOrganizersContextValue {
  followedOrganizerIds: readonly string[];
  /** Shows at once, and is taken back where the host refuses it: then it rejects. */
  toggleFollow(organizerId: string, source: string): Promise<void>;
}

export const FollowOrganizersContext = createContext<FollowOrganizersContextValue | undefined>(undefined);

interface Props {
  /** The native container of the root; the host names it to the others when something is changed here. */
  identifier: string;
  children: ReactNode;
}

/** Mirrors the host's list of followed organizers for the screens of one root. Stands inside of the root's container. */
export function FollowOrganizersProvider({ identifier, children }: Props) {
  const [list] = useState(() => new FollowedList());
  const followedOrganizerIds = useSyncExternalStore(list.subscribe, list.getIds);

  // After a failure the list stays as it is.
  const read = () => list.read(FollowOrganizers.getFollowedOrganizers).catch(() => undefined);
  useRetryOnReturn(true, read);
  const readAfresh = useEffectEvent(read);

  useEffect(() => {
    const subscriptions = [
      FollowOrganizers.subscribe(event => {
        if (event.identifier !== identifier) list.setHostIds(event.ids);
      }),
      onSessionChange(() => {
        list.clear();
        readAfresh();
      }),
    ];
    readAfresh();
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [list, identifier]);

  async function toggleFollow(organizerId: string, source: string) {
    const change = list.toggle(organizerId);
    try {
      await saveFollow({ ...change, source, identifier });
    } catch {
      list.undo(change);
      throw new Error('Failed to toggle organizer follow');
    }
    list.confirm(change);
  }

  return (
    <FollowOrganizersContext value={{ followedOrganizerIds, toggleFollow }}>
      {children}
    </FollowOrganizersContext>
  );
}

export function useFollowedOrganizers(): FollowOrganizersContextValue {
  const followed = use(FollowOrganizersContext);
  if (!followed) throw new Error('useFollowedOrganizers must be used within a FollowOrganizersProvider');
  return followed;
}
