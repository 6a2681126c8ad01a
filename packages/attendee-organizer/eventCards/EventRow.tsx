import { EventFriendsProvider, FriendsAttendingEventList } from 'attendee-common';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EventCardProps } from './EventCard';

interface Props extends EventCardProps {
  Card: ComponentType<EventCardProps>;
}

/** An event in a list, with the friends who go. In a list that reuses its rows, give it the event's id as its key. */
export const EventRow = ({ Card, event, isAuthenticated }: Props) => (
  <View style={styles.row}>
    <EventFriendsProvider eventId={event.id}>
      <Card event={event} isAuthenticated={isAuthenticated} />
      <FriendsAttendingEventList />
    </EventFriendsProvider>
  </View>
);

/** At the usual text size. */
export const ROW_HEIGHT = 104;

const styles = StyleSheet.create({ row: { minHeight: ROW_HEIGHT, paddingVertical: 8 } });
