import { useAuth, useLineLimit, useT } from 'attendee-common';
import { Heading, HStack, Text, VStack } from 'pellucine';
import { ProfileAvatar } from '../../avatars/ProfileAvatar';
import { useUserProfileData } from '../../data/userProfile/useUserProfileData';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { AddUserLocationButton } from './AddUserLocationButton';
import { AVATAR_SIZE, CardFrame } from './CardFrame';
import { CountDisplay } from './CountDisplay';
import { getLocationLabel } from './getLocationLabel';
import { PastOrdersSkeleton } from './PastOrdersSkeleton';
import { SkeletonComponent } from './SkeletonComponent';

/** Who is signed in, and what they have been up to. */
export function ProfileCard() {
  const t = useT();
  const nameLines = useLineLimit(1);
  const { token, loggedIn } = useAuth();
  const { userData, isFirstLoad, isPastOrdersLoading } = useUserProfileData({ token, loggedIn });
  if (isFirstLoad) return <SkeletonComponent />;

  const { name, firstName, lastName, avatarUrl, attendedEvents, followingCount, followersCount } = userData;
  const locationLabel = getLocationLabel(userData.location);
  return (
    <CardFrame>
      <HStack space="lg" alignItems="center">
        <ProfileAvatar firstName={firstName} lastName={lastName} avatarUrl={avatarUrl} size={AVATAR_SIZE} />
        <VStack flex={1} space="xs">
          {name !== '' && (
            <Heading numberOfLines={nameLines} maxFontSizeMultiplier={1.5}>
              {name}
            </Heading>
          )}
          {locationLabel !== '' && <Text>{locationLabel}</Text>}
          {isPastOrdersLoading ? (
            <PastOrdersSkeleton />
          ) : (
            <Text opacity={0.7}>
              {t('{attendedEvents, plural, one {# event attended} other {# events attended}}', {
                attendedEvents,
              })}
            </Text>
          )}
          <HStack space="md" flexWrap="wrap">
            <CountDisplay
              count={followingCount}
              label={t('Following')}
              onPress={() => trackEvent({ action: HEAP_EVENTS.MY_PROFILE_FOLLOWING_CLICK })}
            />
            <CountDisplay
              count={followersCount}
              label={t('Followers')}
              onPress={() => trackEvent({ action: HEAP_EVENTS.MY_PROFILE_FOLLOWERS_CLICK })}
            />
          </HStack>
        </VStack>
      </HStack>
      {locationLabel === '' && <AddUserLocationButton />}
    </CardFrame>
  );
}
