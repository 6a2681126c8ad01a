/*
 * Lays out the main screen of a collection: a bar that stays in place, and below it one list. The
 * image, title, organizer and summary are passed to that list as its header, so they scroll away
 * with the events. The collection comes from useCollection, while the list reads the events
 * itself.
 */
import { PageTitle } from 'attendee-common';
import { Image, SafeAreaView } from 'pellucine';
import { useEffect } from 'react';
import { View } from 'react-native';
import { COLLECTION_CATEGORY, trackScreenView } from '../../telemetry/analytics';
import { HEAP_SCREENS } from '../../telemetry/heapEvents';
import { useCollection } from '../CollectionDetailsProvider';
import { CollectionDetailsTopNavBar } from './CollectionDetailsTopNavBar';
import { CollectionEventsList } from './CollectionEventsList';
import { CollectionOrganizerPanel } from './CollectionOrganizerPanel';
import { CollectionSummary } from './CollectionSummary';

export function CollectionDetailsView() {
  const { details, organizer } = useCollection();
  const { id, name, absoluteUrl, image, eventCount, summary } = details;

  // With no dependencies this reports one view per mount. Coming back from the past events is not
  // reported again, as the stack keeps this screen mounted beneath them. React takes what the
  // arrow function returns as the cleanup, so trackScreenView may return nothing but a function or
  // undefined.
  useEffect(
    () => trackScreenView({ screen: HEAP_SCREENS.COLLECTION_DETAILS_PAGE, category: COLLECTION_CATEGORY }),
    [],
  );

  // The image takes up its 260 of height before it has loaded, so the title below does not jump.
  // Its empty alternative text leaves the naming of the collection to the title.
  return (
    <SafeAreaView flex={1} bg="#F5F5F0">
      <CollectionDetailsTopNavBar
        collectionId={id}
        collectionName={name}
        collectionAbsoluteUrl={absoluteUrl}
      />
      <CollectionEventsList
        collectionName={name}
        header={
          <View>
            {image.url && (
              <Image
                source={{ uri: image.url }}
                alt=""
                width="100%"
                height={260}
                resizeMode="cover"
                bg="$bgLightSunken"
              />
            )}
            <PageTitle p="$4">{name}</PageTitle>
            <CollectionOrganizerPanel
              organizerId={organizer.id}
              organizerName={organizer.name}
              organizerImageUrl={organizer.imageUrl}
              organizerIsVerified={organizer.isVerified}
              currentFuturePublished={eventCount.currentFuturePublished}
            />
            <CollectionSummary summary={summary} />
          </View>
        }
      />
    </SafeAreaView>
  );
}
