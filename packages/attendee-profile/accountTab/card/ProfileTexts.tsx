import { useLineLimit, useT } from 'attendee-common';
import { Heading, HStack, Text, VStack } from 'pellucine';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { CountDisplay } from './CountDisplay';
import { PastOrdersSkeleton } from './PastOrdersSkeleton';

interface Props {
  name: string;
  locationLabel: string;
  /** Undefined while they are loading. */
  attendedEvents: number | undefined;
  followingCount: number;
  followersCount: number;
  disabled?: boolean;
}

/** What stands beside the avatar. */
export function ProfileTexts({
  name,
  locationLabel,
  attendedEvents,
  followingCount,
  followersCount,
  disabled,
}: Props) {
  const t = useT();
  const nameLines = useLineLimit(1);
  return (
    <VStack flex={1} space="xs">
      {name !== '' && (
        <Heading numberOfLines={nameLines} maxFontSizeMultiplier={1.5}>
          {name}
        </Heading>
      )}
      {locationLabel !== '' && <Text>{locationLabel}</Text>}
      {attendedEvents === undefined ? (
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
          disabled={disabled}
          onPress={() => trackEvent({ action: HEAP_EVENTS.MY_PROFILE_FOLLOWING_CLICK })}
        />
        <CountDisplay
          count={followersCount}
          label={t('Followers')}
          disabled={disabled}
          onPress={() => trackEvent({ action: HEAP_EVENTS.MY_PROFILE_FOLLOWERS_CLICK })}
        />
      </HStack>
    </VStack>
  );
}
