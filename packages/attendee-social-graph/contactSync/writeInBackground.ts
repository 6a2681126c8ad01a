import { Logger } from 'attendee-common';

/** For storage writes that nobody waits for. */
export function writeInBackground(...writes: Promise<void>[]) {
  for (const write of writes)
    write.catch(error => Logger.log('Logger', 'Error storing social graph state', error));
}
