import { getFeatureFlagWithAttributes } from '../../experiments/featureFlags';
import { hostModules } from '../../host';
import { Logger } from '../../logger/Logger';
import { asList, asRecord, asText, asTextOrDigits } from '../../outsideData/readers';
import { pathSegment } from '../../requests/pathSegment';
import { socialGraphService } from './socialGraphService';

/** Somebody whom the user follows. */
export interface Following {
  name: string;
  profilePictureUrl?: string;
  attendingEventIds?: readonly string[];
}

/** Whom the user follows among those who attend the events; nobody while the feature flag is off. */
export async function getFriendsAttendanceInBulk(
  eventIds: readonly string[],
  surface?: string,
): Promise<readonly Following[]> {
  try {
    if (!(await isFlagOn(surface))) return [];
    const ids = eventIds.map(id => encodeURIComponent(id)).join(',');
    const path = `/users/${pathSegment(await getUserId())}/followings?attendingEventIds=${ids}`;
    const followings = asList(await socialGraphService.get(path), readFollowing);
    if (!followings) throw new Error('This is no list of friends');
    return followings;
  } catch (error) {
    Logger.error('Error fetching friends attendance in bulk: ', error);
    throw error;
  }
}

/** Without a name there is nobody to show; a list with such an entry is still good for the others. */
function readFollowing(value: unknown): Following | undefined {
  const person = asRecord<Following>(value);
  const name = asText(person?.name);
  if (name === undefined) return undefined;
  return {
    name,
    profilePictureUrl: asText(person?.profilePictureUrl),
    attendingEventIds: asList(person?.attendingEventIds, asTextOrDigits),
  };
}

const isFlagOn = (surface?: string) =>
  getFeatureFlagWithAttributes(
    'enable_loading_events_attendance_in_bulk',
    'anonymous',
    false,
    surface ? { surface } : {},
  );

async function getUserId(): Promise<string> {
  const user = await hostModules.UserProfileBridge?.getUser();
  if (!user?.id) throw new Error('User ID is required');
  return user.id;
}
