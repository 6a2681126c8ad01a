/*
 * Collects the user's saved events from a paged endpoint into one list. Each page names the
 * continuation for the next request, and the loop ends when there is none or when it was used
 * before. The HTTP service stays a requirement of the task, so whoever runs it supplies the real
 * one or a fake.
 */
import { asList, asRecord, asText, savedEventExpansions } from 'attendee-common';
import * as Context from 'effect/Context';
import * as Effect from 'effect/Effect';
import * as Layer from 'effect/Layer';
import { GetHttpClientService } from './GetHttpClientService';

/** The platform's record, whole and unchecked. */
export type DestinationEvent = Readonly<Record<string, unknown>>;

export class GetDestinationService extends Context.Service<
  GetDestinationService,
  { getSavedEvents(): Effect.Effect<DestinationEvent[], unknown, GetHttpClientService> }
>()('GetDestinationService') {}

export const LiveDestinationService = Layer.succeed(GetDestinationService, { getSavedEvents });

function getSavedEvents() {
  return Effect.gen(function* () {
    const http = yield* GetHttpClientService;
    // Not by `fetchPages`, which takes promises: a page comes from a task here.
    const events: DestinationEvent[] = [];
    // Guards against an endless loop: if the request for p2 answers with p2 again, the set already
    // holds it and the loop stops.
    const used = new Set<string | undefined>();
    let continuation: string | undefined;
    do {
      used.add(continuation);
      const query = continuation ? { ...savedEventExpansions, continuation } : savedEventExpansions;
      const page = asRecord(yield* http.get('destination/saved/', query));
      const pageEvents = asList(page?.events, event => asRecord(event));
      // One page without a list fails the whole task, and the events gathered so far are dropped
      // rather than passed off as complete.
      if (!pageEvents) return yield* Effect.fail(new Error('The saved events response has no events list'));
      events.push(...pageEvents);
      continuation = asText(asRecord(page?.pagination)?.continuation);
    } while (continuation && !used.has(continuation));
    return events;
  });
}
