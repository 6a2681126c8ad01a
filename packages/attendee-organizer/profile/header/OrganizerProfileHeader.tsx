/*
 * Lays out the top of a profile as one centred column: the avatar, then the name, the figures and
 * the follow button. Everything below the avatar but the last spacer hangs on the name, so an
 * organizer without one shows as an avatar alone.
 */
import { PageTitle, Spacer } from 'attendee-common';
import { VStack } from 'pellucine';
import { View } from 'react-native';
import { FollowButtonWithToast } from '../../follow/FollowButtonWithToast';
import { OrganizerAvatar } from '../../organizer/OrganizerAvatar';
import type { OrganizerInfo } from '../../organizer/OrganizerInfo';
import { ORGANIZER_PROFILE_CATEGORY } from '../../telemetry/analytics';
import { OrganizerProfileStats } from './OrganizerProfileStats';

type Props = Pick<
  OrganizerInfo,
  'id' | 'name' | 'imageUrl' | 'numFollowers' | 'totalEvents' | 'hostingTime' | 'isVerified'
>;

/**
 * The follow button gets the whole object and not single fields. A field that the button needs
 * must therefore be picked in `Props` too, even if nothing is read from it here.
 */
export function OrganizerProfileHeader(organizer: Props) {
  const { name, imageUrl, numFollowers, totalEvents, hostingTime, isVerified } = organizer;
  return (
    <VStack w="100%" alignItems="center" px="$4">
      <OrganizerAvatar imageUrl={imageUrl} isVerified={isVerified} />
      {name && (
        <>
          <Spacer height={16} />
          <PageTitle w="100%" textAlign="center">
            {name}
          </PageTitle>
          <Spacer height={8} />
          <OrganizerProfileStats
            numFollowers={numFollowers}
            numEvents={totalEvents}
            hostingTime={hostingTime}
          />
          <Spacer height={16} />
          <View style={{ width: '100%', minHeight: 40 }}>
            <FollowButtonWithToast organizer={organizer} category={ORGANIZER_PROFILE_CATEGORY} />
          </View>
        </>
      )}
      <Spacer height={24} />
    </VStack>
  );
}
