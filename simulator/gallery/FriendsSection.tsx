/*
 * Shows who among a user's friends goes to an event, and what stands in while friends are not
 * known. Both need somebody signed in, so the section signs Maya in after it mounts. An event's
 * specimen has a provider of its own, from which the summary and the list below it draw.
 */
import {
  ContactsPermissionsSheet,
  EventFriendsProvider,
  FriendsAttendingEventList,
  FriendsAttendingEventSummary,
  FriendsGoingProvider,
  SeeIfFriendsAreGoing,
} from 'attendee-common';
import { type ComponentProps, useEffect } from 'react';
import { host } from '../host';
import { events, people } from '../services';
import { Specimen, Specimens } from './Specimens';

/** Maya's friends, and the way there for those who have not shared contacts. */
export function FriendsSection() {
  // Effects run after the first render, so the specimens are first drawn before this sign-in.
  // Somebody who is already signed in stays so.
  useEffect(() => {
    if (!host.state.user) host.signIn(people.maya);
  }, []);
  return (
    <>
      <Specimens title="Friends at an event">
        <Friends name="five" event={events.withVideo} />
        <Friends name="five, marked as more" event={events.withVideo} moreFriendsLabelEnabled />
        <Friends name="two, in the past" event={events.withFriends} isPastEvent />
        <Friends name="one" event={events.promoted} />
        <Friends name="without the count" event={events.withVideo} disableTotalFriendsLabel />
      </Specimens>
      <Specimens title="Friends not known yet">
        <Specimen name="leads to a sheet">
          <FriendsGoingProvider>
            <SeeIfFriendsAreGoing />
            <ContactsPermissionsSheet />
          </FriendsGoingProvider>
        </Specimen>
      </Specimens>
    </>
  );
}

interface FriendsProps extends ComponentProps<typeof FriendsAttendingEventSummary> {
  name: string;
  event: { id: string };
}

/**
 * The name and the event are taken out here, and what remains goes to the summary, so a new
 * summary prop needs no change in this component.
 */
const Friends = ({ name, event, ...summary }: FriendsProps) => (
  <Specimen name={name}>
    <EventFriendsProvider eventId={event.id} surface="gallery">
      <FriendsAttendingEventSummary {...summary} />
      <FriendsAttendingEventList />
    </EventFriendsProvider>
  </Specimen>
);
