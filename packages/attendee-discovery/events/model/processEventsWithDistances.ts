import { LocationType, type QVLocation } from 'attendee-common';
import type { DestinationEvent } from './DestinationEvent';
import { calculateDistance, formatDistance } from './distance';

/** Copies of the events with a distance label, nearest first if asked. The same list without coordinates. */
export function processEventsWithDistances(
  events: DestinationEvent[],
  location?: QVLocation,
  sortByDistance = false,
): DestinationEvent[] {
  const from = location?.coordinates;
  if (!from) return events;
  const cityName = location.location_type === LocationType.gps ? undefined : location.name;

  const measured = events.map(event => ({ event, kilometres: distanceToVenue(from, event) }));
  if (sortByDistance) measured.sort((a, b) => (a.kilometres ?? FARTHEST) - (b.kilometres ?? FARTHEST));
  return measured.map(({ event, kilometres }) => ({
    ...event,
    ...(kilometres !== undefined && { distance: formatDistance(kilometres, cityName) }),
  }));
}

/** Not `Infinity`, whose difference from itself is not a number. */
const FARTHEST = Number.MAX_SAFE_INTEGER;

function distanceToVenue(from: NonNullable<QVLocation['coordinates']>, event: DestinationEvent) {
  const { latitude = '', longitude = '' } = event.primary_venue?.address ?? {};
  const kilometres = calculateDistance(
    from.latitude,
    from.longitude,
    Number.parseFloat(latitude),
    Number.parseFloat(longitude),
  );
  return Number.isFinite(kilometres) ? kilometres : undefined;
}
