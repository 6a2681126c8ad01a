/*
 * Chooses what the profile card shows: a failure with a retry, a skeleton, or the user's data. An
 * error wins even if user data is there. Without user data the skeleton stays, however long that
 * takes; with it, the first load holds the card back only until the request limit has passed.
 * Failure and skeleton both take the size of TypicalCard, so changing state hardly moves what is
 * below.
 */
import { LoadFailure, timeLimits, useAuth, useOverdue } from 'attendee-common';
import { HStack } from 'pellucine';
import { ProfileAvatar } from '../../avatars/ProfileAvatar';
import { UNDEFINED_LOCATION } from '../../data/userProfile/useUserLocation';
import { useUserProfileData } from '../../data/userProfile/useUserProfileData';
import { AddUserLocationButton } from './AddUserLocationButton';
import { AVATAR_SIZE, CardFrame } from './CardFrame';
import { getLocationLabel } from './getLocationLabel';
import { ProfileTexts } from './ProfileTexts';
import { SkeletonComponent, TypicalCard } from './SkeletonComponent';

/** Who is signed in, and what they have been up to. */
export function ProfileCard() {
  const { userData, isError, isFirstLoad, isPastOrdersLoading, refetchAll } = useUserProfileData(useAuth());
  // Has to stay above the early returns, since hooks must run in the same order on every render.
  const isOverdue = useOverdue(timeLimits.request);
  if (isError) {
    return (
      <TypicalCard>
        <LoadFailure py="$0" onRetry={refetchAll} />
      </TypicalCard>
    );
  }
  // The name doesn't wait for the counts for ever.
  if (!userData || (isFirstLoad && !isOverdue)) return <SkeletonComponent />;

  // The counts are read from userData further down, as they may still be undefined here when the
  // load is overdue.
  const { name, firstName, lastName, avatarUrl, location } = userData;
  return (
    <CardFrame>
      <HStack space="lg" alignItems="center">
        <ProfileAvatar firstName={firstName} lastName={lastName} avatarUrl={avatarUrl} size={AVATAR_SIZE} />
        <ProfileTexts
          name={name}
          locationLabel={getLocationLabel(location)}
          attendedEvents={isPastOrdersLoading ? 'loading' : userData.attendedEvents}
          followingCount={userData.followingCount}
          followersCount={userData.followersCount}
        />
      </HStack>
      {location === UNDEFINED_LOCATION && <AddUserLocationButton />}
    </CardFrame>
  );
}
