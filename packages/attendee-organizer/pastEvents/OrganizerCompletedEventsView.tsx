/*
 * Connects the shared past-events screen to the organizer profile: the provider's hook supplies
 * the events with their loading state, error and reload function, and the card, trace and
 * analytics values that belong to the profile are added here.
 */
import { OrganizerEvent } from '../eventCards/OrganizerEvent';
import { useCompletedEvents } from '../provider/OrganizerProfileProvider';
import { ORGANIZER_PROFILE_CATEGORY } from '../telemetry/analytics';
import { HEAP_SCREENS } from '../telemetry/heapEvents';
import { COMPLETED_EVENTS_TTI, COMPLETED_EVENTS_VIEW } from '../telemetry/traces';
import { PastEventsScreen } from './PastEventsScreen';

export function OrganizerCompletedEventsView() {
  return (
    <PastEventsScreen
      {...useCompletedEvents()}
      Card={OrganizerEvent}
      surface="organizer_profile"
      ttiTraceInfo={COMPLETED_EVENTS_TTI}
      viewInfo={COMPLETED_EVENTS_VIEW}
      screen={HEAP_SCREENS.ORGANIZER_PROFILE_COMPLETED_EVENTS_PAGE}
      category={ORGANIZER_PROFILE_CATEGORY}
    />
  );
}
