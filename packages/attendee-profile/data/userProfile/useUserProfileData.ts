import { UserLocation, useStableCallback } from 'attendee-common';
import { useEffect } from 'react';
import { useAttendedEvents } from './useAttendedEvents';
import { useFollowingOrganizers } from './useFollowingOrganizers';
import { type SignIn, usePrivateProfile } from './usePrivateProfile';
import { useUserBasicInfo } from './useUserBasicInfo';
import { useUserId } from './useUserId';
import { useUserLocation } from './useUserLocation';

/** All that the account's screens show of the signed-in user. What isn't known is undefined, never empty or 0. */
export function useUserProfileData(signIn: SignIn = {}) {
  const user = useUserId();
  const location = useUserLocation();
  const basicInfo = useUserBasicInfo();
  const organizers = useFollowingOrganizers();
  const attendedEvents = useAttendedEvents();
  const privateProfile = usePrivateProfile(signIn);

  // Several screens ask for this at once, so a request that is running serves them all.
  const refetchAll = useStableCallback(() => {
    const shared = { cancelRefetch: false };
    // A running request may have read the place before it was changed.
    location.refetch();
    basicInfo.refetch(shared);
    attendedEvents.refetch(shared);
    if (!user.userId) return;
    organizers.refetch(shared);
    privateProfile.refetch(shared);
  });

  useEffect(() => UserLocation.subscribe(refetchAll), [refetchAll]);

  const { followersCount, followedFriendsCount, phoneNumber } = privateProfile.data ?? {};
  const hasOrganizers = !organizers.isLoading && !organizers.isError;
  return {
    /** Undefined while the name isn't known: without it, the rest could be anybody's. */
    userData: basicInfo.data && {
      ...basicInfo.data,
      userId: user.userId ?? '',
      location: location.data,
      attendedEvents: attendedEvents.data,
      followersCount,
      followingCount:
        hasOrganizers && followedFriendsCount !== undefined
          ? organizers.followingOrganizers.length + followedFriendsCount
          : undefined,
      phoneNumber,
    },
    /** The name could not be loaded. */
    isError: basicInfo.isLoadingError,
    isLoading: [user, location, basicInfo, organizers, privateProfile].some(({ isLoading }) => isLoading),
    /** Unlike `isLoading`, false while something that has failed is refetched: what is in sight can stay. */
    isFirstLoad: user.isLoading || [location, basicInfo, organizers, privateProfile].some(isFirstLoad),
    isPastOrdersLoading: isFirstLoad(attendedEvents),
    refetchAll,
  };
}

const isFirstLoad = ({ isLoading, isFetched }: { isLoading: boolean; isFetched: boolean }) =>
  isLoading && !isFetched;
