/*
 * Measures how far each event's venue is from a chosen location and writes the result into the
 * event as a label. Distances are kept as numbers while sorting and worked out again for the
 * label, so the label text plays no part in the order. Coordinates that can't be read give
 * undefined instead of a number. Such an event gets no label and sorts last.
 */
import { LocationType, type QVLocation } from 'attendee-common';
import type { SelectedLocation } from '../../location/LocationProvider';
import type { DestinationEvent, EventVenue } from './DestinationEvent';
import { calculateDistance, formatDistance } from './distance';

/** Copies of the events with a distance label, nearest first if asked. The same list without coordinates. */
export function processEventsWithDistances(
  events: DestinationEvent[],
  location?: QVLocation,
  sortByDistance = false,
): DestinationEvent[] {
  if (!location?.coordinates) return events;
  const measured = events.map(event => ({
    event,
    kilometres: distanceToVenue(location, event.primary_venue) ?? FARTHEST,
  }));
  // `measured` is a new array, so sorting it leaves the caller's list alone. The sort is stable:
  // events without a distance compare as equal and keep their order.
  if (sortByDistance) measured.sort((a, b) => a.kilometres - b.kilometres);
  return measured.map(({ event }) => {
    const distance = getDistanceLabel(event.primary_venue, location);
    // An event without a label is passed on as the same object, so the result can share entries
    // with the input.
    return distance ? { ...event, distance } : event;
  });
}

/** Nothing while either position is unknown. */
export function getDistanceLabel(
  venue: EventVenue | undefined,
  location: SelectedLocation,
): string | undefined {
  const kilometres = distanceToVenue(location, venue);
  // A place found by GPS is the user's own position, so its name is withheld and the label reads
  // "from you".
  const cityName = location.location_type === LocationType.gps ? undefined : location.name;
  return kilometres === undefined ? undefined : formatDistance(kilometres, cityName, location.isMapPoint);
}

/** Not `Infinity`, whose difference from itself is not a number. */
const FARTHEST = Number.MAX_SAFE_INTEGER;

function distanceToVenue({ coordinates: from }: QVLocation, venue: EventVenue | undefined) {
  // The empty defaults parse to NaN, so a missing venue, address or coordinate takes the same way
  // out as unreadable text.
  const { latitude = '', longitude = '' } = venue?.address ?? {};
  if (!from) return undefined;
  const kilometres = calculateDistance(
    from.latitude,
    from.longitude,
    Number.parseFloat(latitude),
    Number.parseFloat(longitude),
  );
  // NaN passes through the calculation and is caught here. Returned as it is, it would break the
  // comparison in the sort.
  return Number.isFinite(kilometres) ? kilometres : undefined;
}
