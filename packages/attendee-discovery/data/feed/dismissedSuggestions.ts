import { asList, asTextOrDigits, Logger, storage, whileSameAccount } from 'attendee-common';
import { StorageKeys } from '../../config/StorageKeys';

const KEY = StorageKeys.PEOPLE_YOU_MAY_KNOWN_DISMISSED_IDS;

/** The ids of dismissed people and organizers, oldest first. Rejects if the storage can't be read. */
export const readDismissedIds = async (): Promise<string[]> => parseIds(await storage.get(KEY));

let lastDismissal: Promise<unknown> = Promise.resolve();

/** Dismissals take turns, so that two quick ones don't overwrite each other. */
export function addDismissedId(id: string): Promise<void> {
  const dismissal = whileSameAccount(lastDismissal.then(readDismissedIds)).then(ids =>
    storage.setForSession(KEY, JSON.stringify([...ids, id])),
  );
  lastDismissal = dismissal.catch(() => undefined);
  return dismissal;
}

/** A damaged entry dismisses nobody; the next dismissal replaces it. */
function parseIds(text: string | null | undefined): string[] {
  try {
    return asList(JSON.parse(text || '[]'), asTextOrDigits) ?? [];
  } catch (error) {
    Logger.log('Logger', 'The dismissed suggestions are damaged', error);
    return [];
  }
}
