import {
  FollowOrganizers,
  storage,
  UserLocation,
  type useFollowOrganizerReminderData,
} from 'attendee-common';
import { checkLocationPermission } from '../location/position/locationPermission';
import { readAppOpenCount, readCount } from './appOpenCount';
import { FOLLOW_ORGANIZER_REMINDER_FLAGS, LOCATION_REMINDER_FLAGS } from './reminderFlags';

/** Due once, from the second app open on, for a user who skipped onboarding's location step and still has none. */
export async function shouldShowLocationReminderSheet(): Promise<boolean> {
  if (((await readAppOpenCount()) ?? 1) === 1) return false;
  if (await isSet(LOCATION_REMINDER_FLAGS.LOCATION_REMINDER_SHOWN)) return false;
  if (await UserLocation.get()) return false;
  const hasSkipped = await isSet(LOCATION_REMINDER_FLAGS.HAS_SKIPPED_LOCATION_SCREEN);
  const isGranted = await checkLocationPermission();
  return hasSkipped && !isGranted;
}

type ReminderData = ReturnType<typeof useFollowOrganizerReminderData>;

export const shouldShowFollowOrganizerReminder = (
  { isEligible, eventName, organizerId, organizerName }: ReminderData,
  handledOrganizerId: string | undefined,
) => Boolean(isEligible && eventName && organizerId && organizerName && organizerId !== handledOrganizerId);

/** Never in the app open in which the user signed in, and not while the location reminder is due. */
export async function shouldShowFollowOrganizerReminderWithSession(organizerId: string): Promise<boolean> {
  if (!(await isSet(FOLLOW_ORGANIZER_REMINDER_FLAGS.IS_USER_LOGGED_IN))) return false;
  const loginSession = await readCount(FOLLOW_ORGANIZER_REMINDER_FLAGS.LOGIN_SESSION_NUMBER);
  const appOpens = await readAppOpenCount();
  if (loginSession === undefined || appOpens === undefined || appOpens - loginSession < 1) return false;
  // The organizer was proposed when the app started, and may have been followed since.
  if ((await FollowOrganizers.getFollowedOrganizers()).includes(organizerId)) return false;
  return !(await shouldShowLocationReminderSheet());
}

const isSet = async (key: string) => (await storage.get(key)) === 'true';
