/*
 * Shows who is behind a collection: avatar, name, number of upcoming events and a follow button. A
 * null or empty name removes both the name's line and the button, while the avatar and the number
 * stay. The row may wrap, which depends on the line limit of the name.
 */
import { Spacer, useLineLimit, useT } from 'attendee-common';
import { Divider, HStack, Text, VStack } from 'pellucine';
import { View } from 'react-native';
import { upcomingEventsText } from '../../collectionsTab/upcomingEventsText';
import { FollowButtonWithToast } from '../../follow/FollowButtonWithToast';
import { OrganizerAvatar } from '../../organizer/OrganizerAvatar';
import { COLLECTION_CATEGORY } from '../../telemetry/analytics';

interface Props {
  organizerId: string;
  organizerName?: string | null;
  organizerImageUrl?: string | null;
  organizerIsVerified?: boolean | null;
  /** How many events the collection has ahead. */
  currentFuturePublished?: number;
}

export function CollectionOrganizerPanel({
  organizerId,
  organizerName: name,
  organizerImageUrl: imageUrl,
  organizerIsVerified: isVerified,
  currentFuturePublished,
}: Props) {
  const t = useT();
  // Without a limit the text column claims at least 180. The row then needs at least 40 + 8 + 180
  // + 8 + 104 = 340, and a narrower one wraps the button. With the limit of two lines the column
  // may shrink to nothing, so the row stays whole.
  const nameLines = useLineLimit(2);
  // The name is tested with a ternary, as && would leave an empty string to be rendered outside a
  // Text.
  return (
    <>
      <Divider />
      <HStack alignItems="center" p="$4" flexWrap="wrap" rowGap={8}>
        <OrganizerAvatar imageUrl={imageUrl} size={40} isVerified={isVerified} />
        <Spacer width={8} height={0} />
        {/* At large type the button moves below the name. */}
        <VStack flex={1} minWidth={nameLines ? 0 : 180}>
          {name ? (
            <Text numberOfLines={nameLines} ellipsizeMode="tail">
              {t('By {name}', { name })}
            </Text>
          ) : null}
          <Text size="sm" opacity={0.7}>
            {upcomingEventsText(t, currentFuturePublished)}
          </Text>
        </VStack>
        {name ? (
          <>
            <Spacer width={8} height={0} />
            <View style={{ minWidth: 104 }}>
              <FollowButtonWithToast
                organizer={{ id: organizerId, name, imageUrl, isVerified }}
                category={COLLECTION_CATEGORY}
              />
            </View>
          </>
        ) : null}
      </HStack>
    </>
  );
}
