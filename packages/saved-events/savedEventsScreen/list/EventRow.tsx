/*
 * Puts one event's card, the list of friends attending it and the contacts sheet inside a pair of
 * providers. Each row mounts its own pair, and the inner one gets the event's id, so rows do not
 * share it.
 */
import {
  ContactsPermissionsSheet,
  EventFriendsProvider,
  FriendsAttendingEventList,
  FriendsGoingProvider,
} from 'attendee-common';
import { FullEventCardSection } from '../eventCard/FullEventCardSection';
import type { EventCarouselItem } from '../feed/buildEventCarouselItems';

interface Props {
  item: EventCarouselItem;
  width: number;
  linkTo: (path: string) => void;
}

export function EventRow({ item: { event, isFirstEvent }, width, linkTo }: Props) {
  return (
    <FriendsGoingProvider>
      <EventFriendsProvider eventId={event.id} surface="saved">
        <FullEventCardSection event={event} isFirstEvent={isFirstEvent} itemWidth={width} linkTo={linkTo} />
        <FriendsAttendingEventList />
        <ContactsPermissionsSheet />
      </EventFriendsProvider>
    </FriendsGoingProvider>
  );
}
