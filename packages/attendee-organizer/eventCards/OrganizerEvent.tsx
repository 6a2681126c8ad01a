/*
 * Binds the shared event card to this profile's affiliate code, tracking category and screen; they
 * follow the spread, so the props can't override them.
 */
import { AnalyticsScreen } from 'attendee-common';
import { ORGANIZER_PROFILE_AFFILIATE_CODE, ORGANIZER_PROFILE_CATEGORY } from '../telemetry/analytics';
import { EventCard, type EventCardProps } from './EventCard';

export const OrganizerEvent = (props: EventCardProps) => (
  <EventCard
    {...props}
    affiliateCode={ORGANIZER_PROFILE_AFFILIATE_CODE}
    trackingCategory={ORGANIZER_PROFILE_CATEGORY}
    screen={AnalyticsScreen.ORGANIZER_PROFILE}
  />
);
