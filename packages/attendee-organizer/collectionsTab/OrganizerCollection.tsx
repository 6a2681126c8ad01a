/*
 * Draws one collection as a pressable row: a square picture beside its name and the number of
 * events ahead. A press opens the collection's details page, which is handed nothing but the
 * collection's id, as a query parameter.
 */
import { SquarePicture, useLineLimit, useMixedLinkTo, useT, withQuery } from 'attendee-common';
import { HStack, Pressable, Text, VStack } from 'pellucine';
import { View } from 'react-native';
import type { CollectionInfo } from '../data/collections/CollectionInfo';
import { ROUTES } from '../Routes';
import { upcomingEventsText } from './upcomingEventsText';

export function OrganizerCollection({ collection }: { collection: CollectionInfo }) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const nameLines = useLineLimit(2);
  const countLines = useLineLimit(1);
  // The name is optional. Without the default, the label's template string would spell out a
  // missing one as "undefined".
  const { id, name = '', image, eventCount } = collection;
  // A missing count reads like 0, the default in `upcomingEventsText`: undefined gives "No
  // upcoming events", 1 the singular and 12 "12 upcoming events".
  const upcomingEvents = upcomingEventsText(t, eventCount.currentFuturePublished);
  return (
    <Pressable
      accessibilityRole="button"
      // Put together from the content, it would begin with the name twice.
      accessibilityLabel={`${name}, ${upcomingEvents}`}
      onPress={() => linkTo(withQuery(`/${ROUTES.collectionDetails}`, { collectionId: id }))}
    >
      <HStack gap="$4">
        <View accessibilityRole="image" accessibilityLabel={name}>
          <SquarePicture size={88} imageUrl={image.url} />
        </View>
        <VStack flex={1} gap="$1">
          <Text fontFamily="$medium" numberOfLines={nameLines} ellipsizeMode="tail">
            {name}
          </Text>
          <Text size="sm" opacity={0.7} numberOfLines={countLines} ellipsizeMode="tail">
            {upcomingEvents}
          </Text>
        </VStack>
      </HStack>
    </Pressable>
  );
}
