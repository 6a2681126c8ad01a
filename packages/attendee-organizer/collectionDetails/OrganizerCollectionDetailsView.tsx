import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp, NativeStackScreenProps } from '@react-navigation/native-stack';
import { DevViewTracingProvider, TopNavBar, useDevViewTracingContext, useT } from 'attendee-common';
import { Center, SafeAreaView, Spinner } from 'pellucine';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useOnNavigateBackFromProfile } from '../profile/useOnNavigateBackFromProfile';
import { useCollections, useOrganizerInfo } from '../provider/OrganizerProfileProvider';
import { type OrganizerProfileRoutes, ROUTES } from '../Routes';
import { COLLECTION_DETAILS_TTI, COLLECTION_DETAILS_VIEW } from '../telemetry/traces';
import { CollectionDetails } from './CollectionDetails';

type Props = NativeStackScreenProps<OrganizerProfileRoutes, typeof ROUTES.collectionDetails>;

export const OrganizerCollectionDetailsView = ({ route }: Props) => (
  <DevViewTracingProvider ttiTraceInfo={COLLECTION_DETAILS_TTI} viewInfo={COLLECTION_DETAILS_VIEW}>
    <LoadedCollection collectionId={route.params?.collectionId} />
  </DevViewTracingProvider>
);

/** One of the organizer's collections. They may still be loading when the host starts the root with this route. */
function LoadedCollection({ collectionId }: { collectionId: string | undefined }) {
  const navigation = useNavigation<NativeStackNavigationProp<OrganizerProfileRoutes>>();
  const { collections, isLoadingCollections } = useCollections();
  const { organizer } = useOrganizerInfo();
  const { stopTtiIfNeeded, abandonTtiIfNeeded } = useDevViewTracingContext();
  const hasLeft = useRef(false);

  const collection = collections.find(({ id }) => id === collectionId);
  const state = collection ? 'found' : isLoadingCollections ? 'loading' : 'missing';

  const leaveForError = useEffectEvent(() => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    navigation.replace(ROUTES.organizerProfileError, { onRetry: 'reloadCollections' });
  });
  useEffect(() => {
    if (state === 'found') stopTtiIfNeeded();
    if (state !== 'missing') return;
    abandonTtiIfNeeded();
    leaveForError();
  }, [state, stopTtiIfNeeded, abandonTtiIfNeeded]);

  if (collection) return <CollectionDetails collection={collection} organizer={organizer} />;
  return state === 'loading' ? <Loading /> : null;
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
