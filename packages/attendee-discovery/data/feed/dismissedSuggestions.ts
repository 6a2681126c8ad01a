import { asList, asTextOrDigits, storage, whileSameAccount } from 'attendee-common';
import { StorageKeys } from '../../config/StorageKeys';

const KEY = StorageKeys.PEOPLE_YOU_MAY_KNOWN_DISMISSED_IDS;

/** The ids of dismissed people and organizers, oldest first. Rejects if the stored text is not JSON. */
export async function readDismissedIds(): Promise<string[]> {
  return (await readList()) ?? [];
}

let lastDismissal: Promise<unknown> = Promise.resolve();

/** Dismissals take turns, so that two quick ones don't overwrite each other. */
export function addDismissedId(id: string): Promise<void> {
  const dismissal = whileSameAccount(lastDismissal.then(readList)).then(ids => {
    if (!ids) throw new Error('The stored dismissed ids are not a list');
    return storage.set(KEY, JSON.stringify([...ids, id]), undefined, true);
  });
  lastDismissal = dismissal.catch(() => undefined);
  return dismissal;
}

const readList = async () => asList(JSON.parse((await storage.get(KEY)) || '[]'), asTextOrDigits);
