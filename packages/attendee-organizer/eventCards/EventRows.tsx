import { EventFriendsBulkProvider } from 'attendee-common';
import type { ComponentType } from 'react';
import type { OrganizerEventItem } from '../data/events/OrganizerEventItem';
import type { EventCardProps } from './EventCard';
import { EventRow } from './EventRow';

export interface EventRowsProps {
  events: readonly OrganizerEventItem[];
  isAuthenticated: boolean;
  Card: ComponentType<EventCardProps>;
  /** Names the place of the app for the friends' service. */
  surface: string;
}

/** A few events, all rendered at once. */
export const EventRows = ({ events, isAuthenticated, Card, surface }: EventRowsProps) => (
  <EventFriendsBulkProvider
    eventIds={events.map(({ id }) => id)}
    isAuthenticated={isAuthenticated}
    surface={surface}
  >
    {events.map(event => (
      <EventRow key={event.id} event={event} isAuthenticated={isAuthenticated} Card={Card} />
    ))}
  </EventFriendsBulkProvider>
);
