import { EventFriendsBulkProvider } from 'attendee-common';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { OrganizerEventItem } from '../data/events/OrganizerEventItem';
import type { EventCardProps } from './EventCard';
import { EventRow, ROW_HEIGHT } from './EventRow';

export interface EventRowsProps {
  events: readonly OrganizerEventItem[];
  isAuthenticated: boolean;
  Card: ComponentType<EventCardProps>;
  /** Names the place of the app for the friends' service. */
  surface: string;
}

interface Props extends EventRowsProps {
  /** Events that lie further down than this leave their place empty. An organizer may have a hundred. */
  renderLimit?: number;
}

/** Events in a page that scrolls as a whole. */
export function EventRows({ events, isAuthenticated, Card, surface, renderLimit = Infinity }: Props) {
  const rendered = events.slice(0, Math.ceil(renderLimit / ROW_HEIGHT));
  return (
    <EventFriendsBulkProvider
      eventIds={events.map(({ id }) => id)}
      isAuthenticated={isAuthenticated}
      surface={surface}
    >
      {rendered.map(event => (
        <EventRow key={event.id} event={event} isAuthenticated={isAuthenticated} Card={Card} />
      ))}
      <View style={{ height: (events.length - rendered.length) * ROW_HEIGHT }} />
    </EventFriendsBulkProvider>
  );
}
