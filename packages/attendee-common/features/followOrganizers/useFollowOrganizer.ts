import { useFollowedOrganizers } from './FollowOrganizersProvider';

/** One organizer, for a button that follows and unfollows. */
export function useFollowOrganizer(organizerId: string) {
  const { followedOrganizerIds, toggleFollow } = useFollowedOrganizers();
  return {
    isFollowing: followedOrganizerIds.includes(organizerId),
    toggleFollow: (source: string) => toggleFollow(organizerId, source),
  };
}
