import { useAuth } from 'attendee-common';
import { HStack } from 'pellucine';
import { ProfileAvatar } from '../../avatars/ProfileAvatar';
import { useUserProfileData } from '../../data/userProfile/useUserProfileData';
import { AddUserLocationButton } from './AddUserLocationButton';
import { AVATAR_SIZE, CardFrame } from './CardFrame';
import { getLocationLabel } from './getLocationLabel';
import { ProfileTexts } from './ProfileTexts';
import { SkeletonComponent } from './SkeletonComponent';

/** Who is signed in, and what they have been up to. */
export function ProfileCard() {
  const { token, loggedIn } = useAuth();
  const { userData, isFirstLoad, isPastOrdersLoading } = useUserProfileData({ token, loggedIn });
  if (isFirstLoad) return <SkeletonComponent />;

  const { name, firstName, lastName, avatarUrl, attendedEvents, followingCount, followersCount } = userData;
  const locationLabel = getLocationLabel(userData.location);
  return (
    <CardFrame>
      <HStack space="lg" alignItems="center">
        <ProfileAvatar firstName={firstName} lastName={lastName} avatarUrl={avatarUrl} size={AVATAR_SIZE} />
        <ProfileTexts
          name={name}
          locationLabel={locationLabel}
          attendedEvents={isPastOrdersLoading ? undefined : attendedEvents}
          followingCount={followingCount}
          followersCount={followersCount}
        />
      </HStack>
      {locationLabel === '' && <AddUserLocationButton />}
    </CardFrame>
  );
}
