import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { DevViewTracingProvider, TopNavBar, useT } from 'attendee-common';
import { Center, SafeAreaView, Spinner } from 'pellucine';
import { useOnNavigateBackFromProfile } from '../profile/useOnNavigateBackFromProfile';
import { useCollections, useOrganizerInfo } from '../provider/OrganizerProfileProvider';
import type { OrganizerProfileRoutes, ROUTES } from '../Routes';
import { COLLECTION_DETAILS_TTI, COLLECTION_DETAILS_VIEW } from '../telemetry/traces';
import { useLoadOutcome } from '../useLoadOutcome';
import { CollectionDetails } from './CollectionDetails';

type Props = NativeStackScreenProps<OrganizerProfileRoutes, typeof ROUTES.collectionDetails>;

export const OrganizerCollectionDetailsView = ({ route }: Props) => (
  <DevViewTracingProvider ttiTraceInfo={COLLECTION_DETAILS_TTI} viewInfo={COLLECTION_DETAILS_VIEW}>
    <LoadedCollection collectionId={route.params?.collectionId} />
  </DevViewTracingProvider>
);

/** One of the organizer's collections. They may still be loading when the host starts the root with this route. */
function LoadedCollection({ collectionId }: { collectionId: string | undefined }) {
  const { collections, isLoadingCollections } = useCollections();
  const { organizer } = useOrganizerInfo();

  const collection = collections.find(({ id }) => id === collectionId);
  const outcome = collection ? 'loaded' : isLoadingCollections ? 'loading' : 'failed';
  useLoadOutcome(outcome, 'reloadCollections');

  if (collection) return <CollectionDetails collection={collection} organizer={organizer} />;
  return isLoadingCollections ? <Loading /> : null;
}

/** With a way out, in case the collections never arrive. */
function Loading() {
  const t = useT();
  return (
    <SafeAreaView flex={1} bg="#F5F5F0">
      <TopNavBar overrideBackButtonBehavior={useOnNavigateBackFromProfile()} />
      <Center flex={1}>
        <Spinner accessibilityLabel={t('Loading')} />
      </Center>
    </SafeAreaView>
  );
}
