/*
 * Draws an event on the shared lightweight card and opens its listing on a press. Wrappers such as
 * `CollectionEvent` say where the card stands, which goes into the affiliate code and the
 * analytics. The price text is made here on each render, from the event's ticket availability.
 */
import {
  AnalyticsCategory,
  type AnalyticsScreen,
  SmallLightweightEventCard,
  useEventFriendsContext,
  useMixedLinkTo,
  useT,
  withQuery,
} from 'attendee-common';
import type { OrganizerEventItem } from '../data/events/OrganizerEventItem';
import { EXTERNAL_ROUTES } from '../Routes';
import { setOrderAffiliateCode } from '../telemetry/analytics';
import { mapToPriceString } from './mapToPriceString';

export interface EventCardProps {
  event: OrganizerEventItem;
  isAuthenticated: boolean;
}

interface Props extends EventCardProps {
  /** Credits the place from which the event is opened. */
  affiliateCode: string;
  trackingCategory: string;
  screen: AnalyticsScreen;
}

/** Needs an `EventFriendsProvider` for the event. */
export function EventCard({ event, isAuthenticated, affiliateCode, trackingCategory, screen }: Props) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  // Comes from the provider around the card, not from the event. Friends are shown from a total of
  // 1.
  const { total } = useEventFriendsContext();

  // The affiliate code is set before the page changes and also goes along in the link as `aff`, so
  // that both name the same place.
  function open() {
    setOrderAffiliateCode(affiliateCode);
    linkTo(withQuery(`/${EXTERNAL_ROUTES.listings}`, { id: event.id, aff: affiliateCode }));
  }

  return (
    <SmallLightweightEventCard
      id={event.id}
      title={event.name}
      imageUrl={event.imageUrl}
      dateTime={event.dateTime}
      venue={event.venueName}
      price={mapToPriceString(t, event.ticketAvailability)}
      badge={event.badge}
      isPromoted={event.isPromotedEvent}
      isAuthenticated={isAuthenticated}
      showFriends={total > 0}
      trackingCategory={trackingCategory}
      analyticsTrackable={{ category: AnalyticsCategory.ALL, screen }}
      onPressEventCard={open}
    />
  );
}
