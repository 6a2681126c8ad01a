/*
 * Draws an `EventCard` that credits collections. The three fixed props follow the spread ones, so
 * a caller can't replace them.
 */
import { AnalyticsScreen } from 'attendee-common';
import { COLLECTION_AFFILIATE_CODE, COLLECTION_CATEGORY } from '../telemetry/analytics';
import { EventCard, type EventCardProps } from './EventCard';

export const CollectionEvent = (props: EventCardProps) => (
  <EventCard
    {...props}
    affiliateCode={COLLECTION_AFFILIATE_CODE}
    trackingCategory={COLLECTION_CATEGORY}
    screen={AnalyticsScreen.COLLECTION_DETAILS}
  />
);
