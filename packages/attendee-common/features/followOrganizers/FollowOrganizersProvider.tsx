import { createContext, type ReactNode, use, useEffect } from 'react';
import { useHostList } from '../../hostList/useHostList';
import { FollowOrganizers } from './FollowOrganizers';
import { followedOrganizers, saveFollow } from './saveFollow';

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

/** Gives the followed organizers to the screens of one root. Stands inside of the root's container. */
export function FollowOrganizersProvider({ identifier, children }: Props) {
  const { ids: followedOrganizerIds } = useHostList(followedOrganizers);
  useEffect(() => FollowOrganizers.subscribe(followedOrganizers.hear), []);

  async function toggleFollow(organizerId: string, source: string) {
    const follows = !followedOrganizers.getIds().includes(organizerId);
    try {
      await saveFollow({ organizerId, follows, source, identifier });
    } catch {
      throw new Error('Failed to toggle organizer follow');
    }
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
