import { LoadingArea, useLineLimit, useT } from 'attendee-common';
import { Heading, HStack, Loading, Text, VStack } from 'pellucine';
import { useWindowDimensions } from 'react-native';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { CountDisplay } from './CountDisplay';
import { skeletonColors } from './skeletonColors';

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

const LINE_HEIGHT = 18;

function PastOrdersSkeleton() {
  const { fontScale } = useWindowDimensions();
  return (
    <LoadingArea>
      <Loading.ContentLoader height={LINE_HEIGHT * fontScale} {...skeletonColors}>
        <Loading.Rect y="10%" width="60%" height="80%" rx={8} />
      </Loading.ContentLoader>
    </LoadingArea>
  );
}
