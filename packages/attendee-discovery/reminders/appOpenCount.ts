import { Logger, storage } from 'attendee-common';
import { LOCATION_REMINDER_FLAGS } from './reminderFlags';

const KEY = LOCATION_REMINDER_FLAGS.TIMES_APP_HAS_BEEN_OPENED;
let counting = Promise.resolve();

/** Counts a mount of the Discover root. Never fails. */
export function countAppOpen(): Promise<void> {
  counting = counting.then(raiseCount);
  return counting;
}

/** Includes the current app open, even while that is still being counted. Undefined when none is stored. */
export async function readAppOpenCount(): Promise<number | undefined> {
  await counting;
  return readCount(KEY);
}

export async function readCount(key: string): Promise<number | undefined> {
  const count = Number.parseInt((await storage.get(key)) ?? '', 10);
  return Number.isNaN(count) ? undefined : count;
}

async function raiseCount() {
  try {
    await storage.set(KEY, String(((await readCount(KEY)) ?? 0) + 1));
  } catch (error) {
    Logger.log(
      'Error checking number of times app has been opened. It is possible that Location Reminder will not show:',
      error,
    );
  }
}
