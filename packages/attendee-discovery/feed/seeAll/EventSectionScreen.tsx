/*
 * Shows the events a section brought along, followed by those a further request finds. The outer
 * component guards the route and the session; the inner one joins both sources and passes them on
 * as one bucket.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { onSessionChange } from 'attendee-common';
import { useEffect } from 'react';
import type { DiscoveryRoutes } from '../../DiscoveryRoutes';
import { HomeScreenState } from '../../home/HomeScreenState';
import { FeedLoadingState } from '../../sharedViews/loading/FeedLoadingState';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { LargeEventListSection } from './LargeEventListSection';
import { SeeAllFrame } from './SeeAllFrame';
import type { EventSectionParams } from './seeAllParams';
import { useMoreSectionEvents } from './useMoreSectionEvents';

type Props = NativeStackScreenProps<DiscoveryRoutes, 'EventSectionScreen'>;

/** All events of the friends' or the followed organizers' section. */
export function EventSectionScreen({ route: { params }, navigation }: Props) {
  // The events are the user's own, and must not outlast their session.
  useEffect(() => onSessionChange(() => navigation.popToTop()), [navigation]);

  // `Events` mounts only for a bucket with a key, so neither the request nor the screen view is
  // sent for a route opened without one.
  return (
    <SeeAllFrame testID="event-section-screen">
      {params?.data?.key ? <Events {...params} /> : null}
    </SeeAllFrame>
  );
}

function Events({ title, sectionKey, data: bucket, isAuthenticated = false, placeId }: EventSectionParams) {
  const { data: moreEvents, isLoading } = useMoreSectionEvents(bucket, placeId);
  // The bucket's events come first: where the request repeats one, the list keeps the first copy
  // and its place.
  const events = [...(bucket.eventsFullList ?? []), ...(moreEvents ?? [])];

  useEffect(() => {
    trackEvent({ action: HEAP_EVENTS.SCREEN_VIEW_EVENT_SECTION, params: { page: bucket.key } });
  }, [bucket.key]);

  // The skeleton is for an empty screen only. Events from the bucket show at once while the rest
  // load.
  if (isLoading && events.length === 0)
    return <FeedLoadingState screenState={HomeScreenState.searchResults} />;
  return (
    <LargeEventListSection
      data={{ ...bucket, events }}
      sectionKey={sectionKey}
      title={title}
      showTitle
      isAuthenticated={isAuthenticated}
    />
  );
}
