/*
 * Fetches the saved events and compares their number with the number of bookmarks. A mismatch is
 * made a failure so that the same retry serves both it and a failed request, until one attempt
 * accepts it with a log line.
 */
import { asTextOrDigits } from 'attendee-common';
import * as Data from 'effect/Data';
import * as Effect from 'effect/Effect';
import * as Schedule from 'effect/Schedule';
import { Platform } from 'react-native';
import type { GuidesTask } from '../data/runtime/getDefaultContext';
import { type DestinationEvent, GetDestinationService } from '../data/services/GetDestinationService';
import { GuidesLogger } from '../telemetry/GuidesLogger';

type EventsById = Map<string, DestinationEvent>;

const RETRY_DELAY = 300;

/** The saved events by id. The platform can lag behind the host's bookmarks, so another count is retried. */
export function getAllSavedEvents(bookmarks: readonly string[], skip: boolean): GuidesTask<EventsById> {
  if (skip) return Effect.succeed(new Map());
  // A failing request gets one attempt more than this, 2 on iOS and 4 elsewhere. A mismatch is
  // accepted sooner, on attempt 1 or 3, because `attempt` is compared with `retries` itself.
  const retries = Platform.OS === 'ios' ? 1 : 3;
  // Declared outside the generator, which starts from the top at each retry and would reset it.
  let attempt = 0;
  return Effect.gen(function* () {
    attempt += 1;
    const events = yield* GetDestinationService.use(service => service.getSavedEvents());
    yield* confirmMatch(events.length, bookmarks.length, attempt === retries);
    return byId(events);
  }).pipe(Effect.retry({ schedule: Schedule.spaced(RETRY_DELAY), times: retries }));
}

class ExpectedEventMismatch extends Data.TaggedError('ExpectedEventMismatch')<{ message: string }> {}

function confirmMatch(received: number, expected: number, acceptsMismatch: boolean) {
  if (received === expected) return Effect.void;
  const message = `Expected ${expected} events, but got ${received}`;
  return acceptsMismatch
    ? Effect.sync(() => GuidesLogger.log(`${message}; Continued with mismatch.`))
    : Effect.fail(new ExpectedEventMismatch({ message }));
}

function byId(events: DestinationEvent[]) {
  const found: EventsById = new Map();
  for (const event of events) {
    // An event without a usable id is left out here, though it was counted in the comparison. Of
    // two events with one id, the later stays.
    const id = asTextOrDigits(event.quorvia_event_id);
    if (id) found.set(id, event);
  }
  return found;
}
