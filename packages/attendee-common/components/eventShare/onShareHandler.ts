/*
 * Handles a press on a card's share button: it starts the sharing and records the press in both
 * tracking services, whatever becomes of the share.
 */
import type { TrackEventBaseVars } from '../../analytics/getAnalyticsMetadata';
import { HEAP_EVENTS } from '../../analytics/heapEvents';
import { logEventAction, trackEventAction } from '../../analytics/trackEventAction';
import { AnalyticsObject } from '../../experiments/taxonomy';
import { shareEvent } from './shareEvent';

interface SharedEvent {
  eventUrl?: string;
  id: string;
  title: string;
  trackingCategory?: string;
  venue?: string;
  dateTime?: string;
  trackEventBaseVars: TrackEventBaseVars;
}

/** What a card's share button does. */
export function onShareHandler({
  eventUrl,
  id,
  title,
  trackingCategory,
  venue,
  dateTime,
  trackEventBaseVars,
}: SharedEvent) {
  // Not awaited, so the press is recorded without waiting for the user's choice. That leaves no
  // unhandled rejection, because shareEvent catches its own errors. A successful share is reported
  // later, from inside shareEvent, after the press.
  shareEvent({
    eventUrl,
    eventId: id,
    eventTitle: title,
    shareSource: trackingCategory,
    venue,
    displayDateTime: dateTime,
    isSuggested: false,
    trackEventBaseVars,
  });
  trackEventAction(HEAP_EVENTS.SHARE, trackEventBaseVars);
  logEventAction('Click', AnalyticsObject.SHARE_EVENT, trackEventBaseVars);
}
