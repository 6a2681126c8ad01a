/*
 * Asks the social graph service which friends attend an event, and turns its untyped answer into a
 * list and a count that callers can use without checks of their own. A failed request is logged
 * and then rejects.
 */
import { Logger } from '../../logger/Logger';
import { asList, asNumber, asRecord } from '../../outsideData/readers';
import { withQuery } from '../../requests/encodeQuery';
import { pathSegment } from '../../requests/pathSegment';
import { platformAnswer } from '../../requests/platformApi';
import { type EventFriend, readFriend } from './EventFriend';
import { socialGraphService } from './socialGraphService';

export interface EventAttendance {
  friends: readonly EventFriend[];
  /** The service's own count: it may know of more friends than it names. */
  total: number;
}

/** The friends who attend one event. */
export async function getFriendsAttendingEvent(eventId: string, surface?: string): Promise<EventAttendance> {
  try {
    const path = `/events/${pathSegment(eventId)}/friends`;
    // An empty string counts as no surface, just like a missing one.
    const request = socialGraphService.get(withQuery(path, { surface: surface || undefined }));
    return readAttendance(await platformAnswer(request));
  } catch (error) {
    Logger.error('Error fetching friends attending event: ', error);
    throw error;
  }
}

function readAttendance(answer: unknown): EventAttendance {
  const attendance = asRecord<EventAttendance>(answer);
  // An answer without a readable list or count yields no friends and 0, not an error.
  return {
    friends: asList(attendance?.friends, readFriend) ?? [],
    total: asNumber(attendance?.total) ?? 0,
  };
}
