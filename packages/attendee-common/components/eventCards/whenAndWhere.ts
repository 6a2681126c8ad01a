/*
 * Splits an event's date and place into separate lines for a card, where an empty string means
 * that the line has nothing to show.
 */
import type { EventCardProps } from './EventCardProps';

type Facts = Pick<EventCardProps, 'dateTime' | 'venue' | 'distance' | 'neighborhood' | 'numChildren'>;

/** A card's lines about the date and the place. */
export function whenAndWhere({ dateTime, venue, distance, neighborhood, numChildren = 0 }: Facts) {
  const isSeries = numChildren > 1;
  // The venue goes beside the date only if no other line carries it: "Fri" with "2 mi" and "Hall"
  // gives "Fri" and "2 mi • Hall".
  return {
    dateAndVenue: joined(dateTime, isSeries || distance || neighborhood ? undefined : venue),
    moreDates: isSeries ? `+ ${numChildren - 1} more` : '',
    distanceAndVenue: distance ? joined(distance, venue) : '',
    neighborhoodAndVenue: neighborhood ? joined(neighborhood, venue) : '',
    venueOfSeries: (isSeries && venue) || '',
  };
}

/**
 * Skips missing parts, so no separator is left dangling.
 */
const joined = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(' • ');
