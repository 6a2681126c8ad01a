/*
 * Turns a listed event into the platform's snake_case record. The fixed fields are filled in
 * place, while the larger parts come from a table of builders that run when the request names
 * them. Sales state passes through one helper, so that the status and the ticket availability
 * agree once an event's day is over. Prices stay in the currency's smallest unit until they are
 * written out.
 */
import { addDays } from 'date-fns';
import { moneyText } from '../money/buildCosts';
import { firstStart } from './calendar';
import { daysUntil, eventUrl, timesOf } from './eventRecord';
import { utcText } from './eventTimes';
import type { ListedEvent } from './listedEvents';

const PICTURE_WIDTH = 1200;

/**
 * A key is both the name a request asks for and the field it fills in the answer. An entry added
 * here also joins the default, which is all of them.
 */
const EXPANSIONS = {
  event_sales_status: salesStatus,
  image_large: image,
  primary_organizer: ({ organizer }: ListedEvent) => ({
    id: organizer.id,
    name: organizer.name,
    num_followers: organizer.followers,
  }),
  // An online event keeps the field, with null as its value. The coordinates move into the
  // address.
  primary_venue: ({ venue }: ListedEvent) =>
    venue && {
      name: venue.name,
      address: { ...venue.address, latitude: venue.latitude, longitude: venue.longitude },
    },
  ticket_availability: availability,
};

/**
 * The platform's record of an event, for every route that lists events. `expand` is the request's list of
 * expansions, as an array or separated by commas.
 */
export function destinationEvent(event: ListedEvent, expand: unknown = Object.keys(EXPANSIONS)) {
  const { start, end } = timesOf(event);
  // String() joins an array with commas, so both forms split alike. An empty array becomes one
  // empty name, which matches no builder; undefined takes the default instead. Names are not
  // trimmed, so a space after a comma prevents a match.
  const requested = String(expand).split(',');
  const expansions = Object.entries(EXPANSIONS)
    .filter(([name]) => requested.includes(name))
    .map(([name, build]) => [name, build(event)]);
  return {
    id: event.id,
    eid: event.id,
    name: event.title,
    summary: event.summary,
    url: eventUrl(event),
    series_id: event.occurrences ? event.id : null,
    num_children: event.occurrences ?? 1,
    start_date: start.local.slice(0, 10),
    start_time: start.local.slice(11, 16),
    end_date: end.local.slice(0, 10),
    end_time: end.local.slice(11, 16),
    timezone: start.timezone,
    is_online_event: !event.venue,
    language: event.language,
    primary_organizer_id: event.organizer.id,
    tags: event.tags.map(({ tag, name }) => ({ tag, display_name: name })),
    locations: locations(event),
    urgency_signals: { categories: [], messages: [], ...event.urgency },
    tickets_by: event.ticketsUrl ? 'Box Office Direct' : 'Quorvia',
    tickets_url: event.ticketsUrl ?? eventUrl(event),
    ...(Object.fromEntries(expansions) as {
      /**
       * Object.fromEntries loses which name belongs to which builder. The fields are optional
       * because the request decides which are present.
       */
      [Name in keyof typeof EXPANSIONS]?: ReturnType<(typeof EXPANSIONS)[Name]>;
    }),
  };
}

/**
 * The type demands at least one ticket class; with none, Math.min would give Infinity.
 */
export const lowestPrice = ({ ticketClasses }: ListedEvent) =>
  Math.min(...ticketClasses.map(({ price }) => price));

/**
 * From the widest area to the narrowest. Online events and those from the catalogue have no
 * neighborhood and get an empty list.
 */
function locations({ city, neighborhood }: ListedEvent) {
  if (!city || !neighborhood) return [];
  return [
    { type: 'locality', id: city.id, name: city.name },
    { type: 'borough', id: neighborhood.borough.id, name: neighborhood.borough.name },
    { type: 'neighbourhood', id: neighborhood.id, name: neighborhood.name },
  ];
}

function salesStatus(event: ListedEvent) {
  const sales = salesOf(event);
  // Both are sent as "unavailable", and the message code tells them apart: a cancelled event gets
  // "event_cancelled".
  const isCalledOff = sales === 'cancelled' || sales === 'postponed';
  // Sales outlast the event by a day, so that today's events are on sale at any hour.
  const endOfSales = addDays(firstStart(), event.sales === 'sales_ended' ? -1 : event.day + 1);
  return {
    sales_status: isCalledOff ? 'unavailable' : sales,
    message_code: isCalledOff ? `event_${sales}` : null,
    end_sales_date: { utc: utcText(endOfSales) },
  };
}

/**
 * Time ends sales that were open and nothing else: a sold-out or cancelled event keeps its state
 * after its day.
 */
const salesOf = (event: ListedEvent) =>
  event.sales === 'on_sale' && daysUntil(event) < 0 ? 'sales_ended' : event.sales;

function image({ id, picture }: ListedEvent) {
  if (!picture) return null;
  // The height follows from the shape: 16 / 9 gives 675, and 3 / 4 gives 1600.
  const height = Math.round(PICTURE_WIDTH / picture.aspectRatio);
  return {
    id: `logo-${id}`,
    url: picture.wide,
    aspect_ratio: 2,
    focal_point: { x: 0.5, y: 0.5 },
    original: { url: picture.original, width: PICTURE_WIDTH, height },
  };
}

function availability(event: ListedEvent) {
  const { currency, sales } = event;
  // In the smallest unit, which for yen is the yen itself: 8500 is sent as a value of 850000,
  // while the display text is made from 8500.
  const price = lowestPrice(event);
  return {
    is_free: price === 0,
    is_sold_out: sales === 'sold_out',
    has_available_tickets: salesOf(event) === 'on_sale',
    minimum_ticket_price: {
      currency,
      // Here the platform counts in hundredths whatever the currency.
      value: currency === 'JPY' ? price * 100 : price,
      display: moneyText(price, currency),
    },
  };
}
