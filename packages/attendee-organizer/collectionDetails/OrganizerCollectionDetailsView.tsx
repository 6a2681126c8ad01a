/*
 * Turns the collection ID of a route into a collection and shows its details. The ID is first
 * looked up among the collections the profile's provider holds; if it is not there and more pages
 * exist, a query searches for it. The outcome goes to useLoadOutcome along with the name of the
 * action that loads the collections again. On failure nothing is rendered here.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { DevViewTracingProvider, LoadingSpinner, TopNavBar } from 'attendee-common';
import { Center, SafeAreaView } from 'pellucine';
import { findOrganizerCollection } from '../data/collections/fetchOrganizerCollections';
import { useOnNavigateBackFromProfile } from '../profile/useOnNavigateBackFromProfile';
import {
  useCollections,
  useCollectionsPagination,
  useOrganizerInfo,
} from '../provider/OrganizerProfileProvider';
import type { OrganizerProfileRoutes, ROUTES } from '../Routes';
import { COLLECTION_DETAILS_TTI, COLLECTION_DETAILS_VIEW } from '../telemetry/traces';
import { useLoadOutcome } from '../useLoadOutcome';
import { CollectionDetails } from './CollectionDetails';

type Props = NativeStackScreenProps<OrganizerProfileRoutes, typeof ROUTES.collectionDetails>;

/**
 * The tracing provider is outside the loading, so the wait for the collections falls within it. A
 * route without params passes on an undefined ID.
 */
export const OrganizerCollectionDetailsView = ({ route }: Props) => (
  <DevViewTracingProvider ttiTraceInfo={COLLECTION_DETAILS_TTI} viewInfo={COLLECTION_DETAILS_VIEW}>
    <LoadedCollection collectionId={route.params?.collectionId} />
  </DevViewTracingProvider>
);

function LoadedCollection({ collectionId }: { collectionId: string | undefined }) {
  const { organizer } = useOrganizerInfo();
  const { collection, isLoading } = useOrganizerCollection(collectionId);
  // A collection that was found counts as loaded whatever else goes on: if the list is loading
  // again while the collection is at hand, the outcome stays 'loaded'. Only without one do the
  // loading flags decide between 'loading' and 'failed'.
  useLoadOutcome(collection ? 'loaded' : isLoading ? 'loading' : 'failed', 'reloadCollections');

  if (collection) return <CollectionDetails collection={collection} organizer={organizer} />;
  return isLoading ? <Loading /> : null;
}

/** The host may open a collection before the organizer's are loaded, and one that is not on their first page. */
function useOrganizerCollection(collectionId: string | undefined) {
  const { id: organizerId } = useOrganizerInfo().organizer;
  const { collections, isLoadingCollections, error } = useCollections();
  const { hasMore } = useCollectionsPagination();
  const listed = collections.find(({ id }) => id === collectionId);
  // Searches only when the list has loaded without an error, lacks the collection and has further
  // pages, so a listed collection costs no extra request. The organizer's ID is in the key to keep
  // the results of different organizers apart.
  const search = useQuery({
    queryKey: ['organizerCollection', organizerId, collectionId],
    queryFn: () => findOrganizerCollection(organizerId, collectionId),
    enabled: !listed && !isLoadingCollections && !error && hasMore,
  });
  return { collection: listed ?? search.data, isLoading: isLoadingCollections || search.isLoading };
}

/** With a way out, in case the collections never arrive. */
function Loading() {
  return (
    <SafeAreaView flex={1} bg="#F5F5F0">
      <TopNavBar overrideBackButtonBehavior={useOnNavigateBackFromProfile()} />
      <Center flex={1}>
        <LoadingSpinner />
      </Center>
    </SafeAreaView>
  );
}
