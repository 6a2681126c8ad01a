import { HostEventSubscribers, hostModules } from '../../host';
import { Logger } from '../../logger/Logger';
import { storage } from '../../storage/storage';
import { convertToQVLocation } from './convertToQVLocation';
import type { QVLocation } from './QVLocation';
import { readLocation } from './readLocation';

/** The place that the user has chosen, one for all roots. It outlives sign-out. */
export const UserLocation = {
  /** The stored location, else the host's. Never fails. */
  async get(): Promise<QVLocation | undefined> {
    try {
      return (await getLocationFromStorage()) ?? (await takeOverFromHost());
    } catch (error) {
      Logger.log('UserLocation', 'Failed to get current location:', error);
      return undefined;
    }
  },

  /** Stores the location, then tells the host, which tells the subscribers. Never fails. */
  async set(location: QVLocation): Promise<void> {
    if (!location.place_id) return;
    try {
      await saveLocationToStorage(location);
      Logger.log('saving location to storage', location);
      const { UserLocationModule } = hostModules;
      if (!UserLocationModule) throw new Error('This host keeps no location');
      await UserLocationModule.setSelectedLocation(location.place_id, location.name);
    } catch (error) {
      Logger.log('UserLocation', 'Failed to set location:', error);
    }
  },

  /** Calls back with the location that is stored after each change that the host announces. */
  subscribe: (subscriber: (location: QVLocation | undefined) => void): (() => void) =>
    changes.subscribe(() => tell(subscriber)),
};

const KEY = 'location';
const changes = new HostEventSubscribers('UserLocationEventEmitter', 'userLocationEvent');

async function getLocationFromStorage(): Promise<QVLocation | undefined> {
  const text = await storage.get(KEY);
  return text ? readLocation(JSON.parse(text)) : undefined;
}

const saveLocationToStorage = (location: QVLocation) => storage.set(KEY, JSON.stringify(location));

async function takeOverFromHost(): Promise<QVLocation | undefined> {
  const known = await hostModules.UserLocationModule?.getCurrentLocation();
  if (!known) return undefined;
  // The user may have chosen a place while the host was looking for its own.
  const chosen = await getLocationFromStorage();
  if (chosen) return chosen;
  const location = readLocation(convertToQVLocation(known));
  if (location) await saveLocationToStorage(location);
  return location;
}

async function tell(subscriber: (location: QVLocation | undefined) => void) {
  const tag = 'attendee-common UserLocation';
  Logger.log(tag, 'Received location event');
  const read = await getLocationFromStorage().then(
    location => ({ location }),
    // Damaged text says nothing about where the user is now; `get` reports it.
    () => undefined,
  );
  if (!read) return;
  Logger.log(tag, 'sending location to subscribers', read.location);
  subscriber(read.location);
}
