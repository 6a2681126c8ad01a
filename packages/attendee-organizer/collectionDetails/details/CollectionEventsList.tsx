import { EventFriendsBulkProvider, FlashList, useAuthenticationState, useT } from 'attendee-common';
import { Divider } from 'pellucine';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CollectionEvent } from '../../eventCards/CollectionEvent';
import { EventRow } from '../../eventCards/EventRow';
import { SectionTitle } from '../../eventCards/SectionTitle';
import { useFutureEvents } from '../CollectionDetailsProvider';
import { CollectionEventsEmptyState } from './CollectionEventsEmptyState';
import { CollectionEventsErrorState } from './CollectionEventsErrorState';
import { CollectionEventsSkeleton } from './CollectionEventsSkeleton';
import { PastEventsFooter } from './PastEventsFooter';

interface Props {
  collectionName?: string;
  /** Scrolls with the events. A list within a scroll view could not recycle its rows. */
  header: ReactNode;
}

export function CollectionEventsList({ collectionName, header }: Props) {
  const t = useT();
  const { events, loading, error, reloadEvents } = useFutureEvents();
  const isAuthenticated = useAuthenticationState().authState?.isAuthenticated ?? false;
  const isLoaded = !loading && !error;
  const shown = isLoaded ? events : [];

  function insteadOfEvents() {
    if (loading) return <CollectionEventsSkeleton />;
    if (error) return <CollectionEventsErrorState onTryAgain={reloadEvents} />;
    return <CollectionEventsEmptyState collectionName={collectionName} />;
  }

  return (
    <EventFriendsBulkProvider
      eventIds={shown.map(({ id }) => id)}
      isAuthenticated={isAuthenticated}
      surface="collection_page"
    >
      <FlashList
        testID="collection-events"
        data={shown}
        extraData={isAuthenticated}
        keyExtractor={event => event.id}
        renderItem={({ item }) => (
          <View style={styles.inset}>
            <EventRow key={item.id} event={item} isAuthenticated={isAuthenticated} Card={CollectionEvent} />
          </View>
        )}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={
          <>
            {header}
            {isLoaded && (
              <>
                <Divider />
                <View style={styles.inset}>
                  <SectionTitle>{t('Events in this collection')}</SectionTitle>
                </View>
              </>
            )}
          </>
        }
        ListEmptyComponent={<View style={styles.inset}>{insteadOfEvents()}</View>}
        ListFooterComponent={
          <View style={styles.inset}>
            {isLoaded && <PastEventsFooter isAuthenticated={isAuthenticated} />}
          </View>
        }
      />
    </EventFriendsBulkProvider>
  );
}

const styles = StyleSheet.create({ inset: { paddingHorizontal: 16 } });
