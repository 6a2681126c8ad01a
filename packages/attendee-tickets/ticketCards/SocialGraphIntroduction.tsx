/*
 * Shows the invitation together with the sheet for the contacts permission, and reports that it
 * was shown.
 */
import { ContactsPermissionsSheet, SeeIfFriendsAreGoing } from 'attendee-common';
import { useEffect } from 'react';
import { trackEvent } from '../telemetry/analytics';
import { HEAP_EVENTS } from '../telemetry/heapEvents';

/** Invites the user to find friends by sharing contacts. */
export function SocialGraphIntroduction() {
  // Once per mount, so further renders don't raise the count.
  useEffect(() => trackEvent({ action: HEAP_EVENTS.SEE_IF_FRIENDS_ARE_GOING_SHOWN }), []);
  return (
    <>
      <SeeIfFriendsAreGoing />
      <ContactsPermissionsSheet />
    </>
  );
}
