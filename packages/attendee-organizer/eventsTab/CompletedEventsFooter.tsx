/*
 * Feeds the provider's completed events into the preview of past events, which renders nothing
 * while they load, after an error or when there are none.
 */
import { OrganizerEvent } from '../eventCards/OrganizerEvent';
import { PastEventsPreview } from '../eventCards/PastEventsPreview';
import { useCompletedEvents } from '../provider/OrganizerProfileProvider';
import { ROUTES } from '../Routes';

export const CompletedEventsFooter = ({ isAuthenticated }: { isAuthenticated: boolean }) => (
  <PastEventsPreview
    {...useCompletedEvents()}
    isAuthenticated={isAuthenticated}
    Card={OrganizerEvent}
    surface="organizer_profile"
    allEventsPath={`/${ROUTES.completedEvents}`}
  />
);
