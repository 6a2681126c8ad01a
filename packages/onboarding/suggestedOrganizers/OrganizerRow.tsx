import {
  FollowOrganizerButton,
  OrganizerAvatar,
  useFollowOrganizer,
  useLineLimit,
  useOneAtATime,
} from 'attendee-common';
import { Avatar, AvatarImage, HStack, Text, VStack } from 'pellucine';
import { useWindowDimensions } from 'react-native';
import type { SuggestedOrganizerEntry } from '../data/fetchSuggestedOrganizers';
import { EVENTS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';
import { buildSubtitle } from './buildSubtitle';

interface OrganizerRowProps {
  entry: SuggestedOrganizerEntry;
  categoryName?: string;
}

export function OrganizerRow({ entry, categoryName }: OrganizerRowProps) {
  const { organizer } = entry;
  const { fontScale } = useWindowDimensions();
  const { isFollowing, toggleFollow } = useFollowOrganizer(organizer.id);
  const subtitle = buildSubtitle(entry, categoryName);
  const subtitleLines = useLineLimit(1);

  const [toggle] = useOneAtATime(async () => {
    const params = {
      organizerId: organizer.id,
      ...(categoryName && { organizerCategoryName: categoryName }),
    };
    const [click, success] = isFollowing ? UNFOLLOW_EVENTS : FOLLOW_EVENTS;
    trackEvent({ action: click, params });
    try {
      await toggleFollow('onboarding');
      trackEvent({ action: success, params });
    } catch {
      // The button shows its former label again by now.
    }
  });

  return (
    <HStack space="md" alignItems="center" justifyContent="flex-end" flexWrap="wrap" py="$2">
      <Avatar size="md">
        {organizer.image ? (
          <AvatarImage source={{ uri: organizer.image.url }} alt={organizer.name} />
        ) : (
          <OrganizerAvatar />
        )}
      </Avatar>
      {/* At large type the button moves below, so that the name keeps room for whole words. */}
      <VStack flexGrow={1} flexShrink={1} flexBasis={80 * fontScale}>
        <Text fontFamily="$semibold" numberOfLines={useLineLimit(2)}>
          {organizer.name}
        </Text>
        {subtitle && (
          <Text size="sm" numberOfLines={subtitleLines}>
            {subtitle}
          </Text>
        )}
      </VStack>
      <FollowOrganizerButton isFollowing={isFollowing} organizerName={organizer.name} onPress={toggle} />
    </HStack>
  );
}

const FOLLOW_EVENTS = [EVENTS.FOLLOW_ORGANIZER_CLICK, EVENTS.FOLLOW_ORGANIZER_SUCCESS] as const;
const UNFOLLOW_EVENTS = [EVENTS.UNFOLLOW_ORGANIZER_CLICK, EVENTS.UNFOLLOW_ORGANIZER_SUCCESS] as const;
