/*
 * Turns the social graph's event cards into a feed bucket of events popular with friends. The
 * request and the mapping both run inside fetchOptionalList, so a failure in either is logged and
 * replaced by an empty list. Cards are first renamed into the shape that readDestinationEvent
 * takes and only then filtered by whether the event is on sale, because the filter works on the
 * mapped event.
 */
import { asList, asRecord, required, t } from 'attendee-common';
import type { DestinationEvent } from '../../events/model/DestinationEvent';
import { readDestinationEvent } from '../../events/model/readDestinationEvent';
import { isEventOnSale } from '../../events/model/salesStatus';
import { BucketType } from '../../feed/model/BucketType';
import { FriendsRecommendationsBucketKey } from '../../feed/model/bucketKeys';
import type { FeedBucket } from '../../feed/model/FeedBucket';
import { FeedSectionDisplayStyle } from '../../feed/model/FeedSectionDisplayStyle';
import { LogActions } from '../../telemetry/LogActions';
import { MetricTraceLabel } from '../../telemetry/MetricTraceLabel';
import { fetchOptionalList } from './fetchOptionalList';
import { getFromOwnGraph } from './getFromOwnGraph';
import { toCardImage } from './toCardImage';

/**
 * No events and a failed request look the same here: both give a bucket with an empty list, not a
 * null.
 */
export async function fetchFriendsRecommendationsBucket(): Promise<FeedBucket> {
  const events = await fetchFriendsRecommendations();
  // The full list is a copy, so reordering or trimming one array leaves the other as it was.
  return {
    key: FriendsRecommendationsBucketKey,
    name: t('Popular with your friends'),
    display_style: FeedSectionDisplayStyle.SmallEventListSection,
    type: BucketType.friendsRecommendations,
    events,
    eventsFullList: [...events],
  };
}

/** The events on sale that people the user follows are going to. Never rejects. */
export const fetchFriendsRecommendations = (): Promise<DestinationEvent[]> =>
  fetchOptionalList(
    {
      label: MetricTraceLabel.REACT_FRIENDS_RECOMMENDATIONS,
      successAction: LogActions.FRIENDS_RECOMMENDATIONS_IO_SUCCESS,
      errorAction: LogActions.FRIENDS_RECOMMENDATIONS_IO_ERROR,
    },
    async () => {
      const response = await getFromOwnGraph('/followings/events');
      return mapFriendsRecommendationsResponseToEventDTOs(response).filter(event => isEventOnSale(event));
    },
  );

export const mapFriendsRecommendationsResponseToEventDTOs = (response: unknown): DestinationEvent[] =>
  required(asList(asRecord(response)?.eventCards, readEventCard), 'eventCards');

/**
 * A value that is no record is read as an empty card, so the lookups below can't throw and
 * readDestinationEvent decides what becomes of it.
 */
function readEventCard(value: unknown): DestinationEvent | undefined {
  const card = asRecord(value) ?? {};
  const minPrice = asRecord(card.minPrice);
  const maxPrice = asRecord(card.maxPrice);
  const sales = asRecord(card.eventSalesStatus);
  // A missing price or sales status stays undefined instead of becoming an object of undefined
  // fields. The ticket texts fall back to an empty text on null or undefined only.
  return readDestinationEvent({
    eid: card.id,
    name: card.name,
    url: card.url,
    start_date: card.startDate,
    start_time: card.startTime,
    timezone: card.timezone,
    primary_venue: card.venue,
    image_large: card.imageUrl && toCardImage(card.imageUrl),
    primary_organizer: { name: card.organizerName, num_followers: card.organizerFollowerCount },
    is_online_event: card.isOnlineEvent,
    ticket_availability: {
      is_free: card.isFree,
      minimum_ticket_price: minPrice && { currency: minPrice.currency, value: minPrice.minPriceValue },
      maximum_ticket_price: maxPrice && { currency: maxPrice.currency, value: maxPrice.maxPriceValue },
    },
    tickets_by: card.ticketsBy ?? '',
    tickets_url: card.ticketsUrl ?? '',
    event_sales_status: sales && { sales_status: sales.salesStatus, message_code: sales.messageCode },
  });
}
