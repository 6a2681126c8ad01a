/*
 * Stacks the name, the location, the attended events and the two counts, and leaves out each one
 * that has nothing to show, so that it takes no room. TypicalCard renders the same component
 * unseen to get its height, so a change to the layout here resizes the skeleton and the failure
 * card too.
 */
import { useLineLimit, useT } from 'attendee-common';
import { Heading, HStack, Text, VStack } from 'pellucine';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { CountDisplay } from './CountDisplay';
import { TextSkeleton } from './TextSkeleton';

/** A count that isn't known is undefined, and left out. */
interface Props {
  name: string;
  /**
   * Empty where there is nothing to name; the line is then dropped rather than left blank.
   */
  locationLabel: string;
  /**
   * The check is for the type, not for truthiness, so 0 still gives "0 events attended", while
   * 'loading' puts a skeleton in the line's place.
   */
  attendedEvents: number | 'loading' | undefined;
  followingCount: number | undefined;
  /**
   * Zero is a known count and is shown; only undefined hides it.
   */
  followersCount: number | undefined;
  /**
   * Handed on to both counts. TypicalCard sets it so that its unseen copy can't be pressed.
   */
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
      {attendedEvents === 'loading' && <TextSkeleton />}
      {typeof attendedEvents === 'number' && (
        <Text opacity={0.7}>
          {t('{attendedEvents, plural, one {# event attended} other {# events attended}}', {
            attendedEvents,
          })}
        </Text>
      )}
      <HStack space="md" flexWrap="wrap">
        {followingCount !== undefined && (
          <CountDisplay
            count={followingCount}
            label={t('Following')}
            disabled={disabled}
            onPress={() => trackEvent({ action: HEAP_EVENTS.MY_PROFILE_FOLLOWING_CLICK })}
          />
        )}
        {followersCount !== undefined && (
          <CountDisplay
            count={followersCount}
            label={t('Followers')}
            disabled={disabled}
            onPress={() => trackEvent({ action: HEAP_EVENTS.MY_PROFILE_FOLLOWERS_CLICK })}
          />
        )}
      </HStack>
    </VStack>
  );
}
