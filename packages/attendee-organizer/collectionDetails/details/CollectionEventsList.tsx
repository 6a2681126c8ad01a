/*
 * Renders the scrolling part of a collection's screen: the given header, the upcoming events and a
 * preview of the past ones. The state of the upcoming events governs all of it. While they load or
 * after they fail, there are no rows, title or preview, and the list's empty slot holds
 * placeholders or a retry. Once they have loaded, the title and the preview appear even if there
 * are no events, and the slot then says so.
 */
import {
  EventFriendsBulkProvider,
  FlashList,
  LoadFailure,
  LoadingArea,
  useAuth,
  useT,
} from 'attendee-common';
import { Divider, Text, VStack } from 'pellucine';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CollectionEvent } from '../../eventCards/CollectionEvent';
import { EventPlaceholders } from '../../eventCards/EventPlaceholders';
import { EventRow } from '../../eventCards/EventRow';
import { PastEventsPreview } from '../../eventCards/PastEventsPreview';
import { SectionTitle } from '../../eventCards/SectionTitle';
import { useFutureEvents, usePastEvents } from '../CollectionDetailsProvider';
import { CollectionDetailsStackRoutes } from '../CollectionDetailsStackRoutes';

interface Props {
  collectionName?: string;
  /** Scrolls with the events. A list within a scroll view could not recycle its rows. */
  header: ReactNode;
}

export function CollectionEventsList({ collectionName, header }: Props) {
  const t = useT();
  const { events, loading, error, reloadEvents } = useFutureEvents();
  const isAuthenticated = useAuth().loggedIn;
  const isLoaded = !loading && !error;
  // Events from an earlier load are hidden during a reload or after an error. With five events and
  // loading true, this is an empty array, and the placeholders show.
  const shown = isLoaded ? events : [];

  // Loading is checked before the error, so a retry shows the placeholders even if the old error
  // is still set. The list puts the result on screen only while it has no rows.
  function insteadOfEvents() {
    if (loading) return <CollectionEventsSkeleton />;
    if (error) return <LoadFailure onRetry={reloadEvents} />;
    return <CollectionEventsEmptyState collectionName={collectionName} />;
  }

  // The friends provider gets the IDs of just the events shown. FlashList reuses its cells, so the
  // key on EventRow forces a fresh row when a cell takes another event, and no state passes from
  // one to the next. The extraData renders the rows again after a login or logout, which leaves
  // the data itself unchanged.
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

const CollectionEventsSkeleton = () => (
  <LoadingArea>
    <EventPlaceholders
      bars={[
        { width: 220, height: 16 },
        { width: 180, height: 12 },
        { width: 160, height: 12 },
      ]}
    />
  </LoadingArea>
);

function CollectionEventsEmptyState({ collectionName = '' }: { collectionName?: string }) {
  const t = useT();
  return (
    <VStack alignItems="center" py="$6">
      <Text bold>{t('No events')}</Text>
      <Text textAlign="center" opacity={0.7}>
        {t('There are no events in {name} yet', { name: collectionName })}
      </Text>
    </VStack>
  );
}

/**
 * Mounted only after the upcoming events have loaded. The past ones have been loading since the
 * provider mounted, so they may be there already. The path comes out as '/pastEvents', a screen of
 * the inner stack.
 */
const PastEventsFooter = ({ isAuthenticated }: { isAuthenticated: boolean }) => (
  <PastEventsPreview
    {...usePastEvents()}
    isAuthenticated={isAuthenticated}
    Card={CollectionEvent}
    surface="collection_page"
    allEventsPath={`/${CollectionDetailsStackRoutes.PastEvents}`}
  />
);

/**
 * Applied to rows, title, empty slot and footer one by one rather than to the list, so that the
 * header's image and dividers can span the full width.
 */
const styles = StyleSheet.create({ inset: { paddingHorizontal: 16 } });
