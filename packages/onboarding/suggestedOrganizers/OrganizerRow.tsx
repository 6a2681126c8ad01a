/*
 * Draws one suggested organizer: picture or placeholder, name, subtitle and follow button.
 * useFollowPress supplies both the button's state and its press handler, and calls back here so
 * that the press and its success are reported as separate events with the same parameters.
 */
import {
  FollowOrganizerButton,
  OrganizerAvatar,
  useFollowPress,
  useLineLimit,
  useWrappingTexts,
} from 'attendee-common';
import { Avatar, AvatarImage, HStack, Text, VStack } from 'pellucine';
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
  const subtitle = buildSubtitle(entry, categoryName);
  // Read here and not beside its Text, because the subtitle is conditional and hooks must run in
  // the same order on every render.
  const subtitleLines = useLineLimit(1);

  // Without a known category the key is left out altogether, not sent as undefined.
  const params = {
    organizerId: organizer.id,
    ...(categoryName && { organizerCategoryName: categoryName }),
  };
  const { isFollowing, press } = useFollowPress(organizer.id, {
    source: 'onboarding',
    // The action selects the pair of events, so a press that unfollows reports
    // UNFOLLOW_ORGANIZER_CLICK and, once it has succeeded, UNFOLLOW_ORGANIZER_SUCCESS.
    onPress: action => trackEvent({ action: FOLLOW_EVENTS[action].click, params }),
    onSuccess: action => trackEvent({ action: FOLLOW_EVENTS[action].success, params }),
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
      <VStack style={useWrappingTexts(80)}>
        <Text fontFamily="$semibold" numberOfLines={useLineLimit(2)}>
          {organizer.name}
        </Text>
        {subtitle && (
          <Text size="sm" numberOfLines={subtitleLines}>
            {subtitle}
          </Text>
        )}
      </VStack>
      <FollowOrganizerButton isFollowing={isFollowing} organizerName={organizer.name} onPress={press} />
    </HStack>
  );
}

/**
 * The keys must match the actions that useFollowPress hands to its callbacks.
 */
const FOLLOW_EVENTS = {
  follow: { click: EVENTS.FOLLOW_ORGANIZER_CLICK, success: EVENTS.FOLLOW_ORGANIZER_SUCCESS },
  unfollow: { click: EVENTS.UNFOLLOW_ORGANIZER_CLICK, success: EVENTS.UNFOLLOW_ORGANIZER_SUCCESS },
};
