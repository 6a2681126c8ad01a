/*
 * Keeps the recently chosen places as JSON text, on top of the shared recent list, which supplies
 * the order, the limit and the queue of updates.
 */
import { asList, Logger, type QVLocation, readLocation } from 'attendee-common';
import { StorageKeys } from '../../config/StorageKeys';
import { createRecentList } from './createRecentList';

const locations = createRecentList<QVLocation>({
  key: StorageKeys.RECENT_LOCATION_TERMS,
  parse: parseLocations,
  serialize: list => JSON.stringify(list),
  // A place saved again under another name replaces the old entry.
  isSame: (a, b) => a.place_id === b.place_id,
});

export const getLocationQueriesFromStorage = locations.read;
export const saveLocationQueryToStorage = locations.save;
export const removeLocationQueryFromStorage = locations.remove;

function parseLocations(text: string): QVLocation[] {
  try {
    return asList(JSON.parse(text), readLocation) ?? [];
  } catch (error) {
    Logger.log('Logger', 'The recent locations are damaged', error);
    return [];
  }
}
