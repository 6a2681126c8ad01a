import { storage } from '../../storage/storage';

/** Whether somebody on this device has answered the reminder of this organizer. False if the storage can't be read. */
export async function hasUserSeenFollowOrganizerReminder(organizerId: string): Promise<boolean> {
  try {
    return (await storage.get(keyOf(organizerId))) === 'true';
  } catch {
    return false;
  }
}

/** Never fails: at worst the user is asked once more. */
export async function setFollowOrganizerReminderSeen(organizerId: string): Promise<void> {
  try {
    await storage.set(keyOf(organizerId), 'true');
  } catch (error) {
    console.warn('Failed to set follow organizer reminder seen flag:', error);
  }
}

const keyOf = (organizerId: string) => `FOLLOW_ORGANIZER_REMINDER_SEEN_${organizerId}`;
