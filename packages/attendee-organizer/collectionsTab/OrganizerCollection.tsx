import {
  getRandomPlaceholderImage,
  SquarePlaceholderImageAsset,
  useMixedLinkTo,
  useT,
  withQuery,
} from 'attendee-common';
import { HStack, Image, Pressable, Text, VStack } from 'pellucine';
import { useState } from 'react';
import type { CollectionInfo } from '../data/collections/CollectionInfo';
import { ROUTES } from '../Routes';
import { upcomingEventsText } from './upcomingEventsText';

export function OrganizerCollection({ collection }: { collection: CollectionInfo }) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const [placeholder] = useState(() => getRandomPlaceholderImage(SquarePlaceholderImageAsset));
  const { id, name = '', image, eventCount } = collection;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => linkTo(withQuery(`/${ROUTES.collectionDetails}`, { collectionId: id }))}
    >
      <HStack gap="$4">
        <Image
          source={image.url ? { uri: image.url } : placeholder}
          alt={name}
          width={88}
          height={88}
          borderRadius={8}
          resizeMode="cover"
        />
        <VStack flex={1} gap="$1">
          <Text fontFamily="$medium" numberOfLines={2} ellipsizeMode="tail">
            {name}
          </Text>
          <Text size="sm" opacity={0.7} numberOfLines={1} ellipsizeMode="tail">
            {upcomingEventsText(t, eventCount.currentFuturePublished)}
          </Text>
        </VStack>
      </HStack>
    </Pressable>
  );
}
