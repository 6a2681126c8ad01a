import { withQuery } from '../../requests/encodeQuery';
import { pathSegment } from '../../requests/pathSegment';
import { type EventFriend, hasName } from './EventFriend';
import { socialGraphService } from './socialGraphService';

interface EventAttendance {
  friends: readonly EventFriend[];
  /** The service's own count: it may know of more friends than it names. */
  total: number;
}

/** The friends who attend one event. */
export async function getFriendsAttendingEvent(eventId: string, surface?: string): Promise<EventAttendance> {
  try {
    const path = `/events/${pathSegment(eventId)}/friends`;
    return readAttendance(await socialGraphService.get(withQuery(path, { surface: surface || undefined })));
  } catch (error) {
    console.error('Error fetching friends attending event: ', error);
    throw error;
  }
}

function readAttendance(answer: unknown): EventAttendance {
  const { friends = [], total } = (answer ?? {}) as Partial<EventAttendance>;
  if (typeof total !== 'number' || !Array.isArray(friends)) throw new Error('This is no list of friends');
  return { friends: friends.filter(hasName), total };
}
