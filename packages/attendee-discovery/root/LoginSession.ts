import { Logger, storage, surveys } from 'attendee-common';
import { fetchUserId } from '../config/fetchUserId';
import { readAppOpenCount } from '../reminders/appOpenCount';
import { FOLLOW_ORGANIZER_REMINDER_FLAGS } from '../reminders/reminderFlags';

const { IS_USER_LOGGED_IN, LOGIN_SESSION_NUMBER } = FOLLOW_ORGANIZER_REMINDER_FLAGS;

/** Stores in which app open the user signed in, and tells the survey service who is signed in. */
export class LoginSession {
  /** The user whom the survey service knows. */
  private identifiedUser?: string;
  private queue = Promise.resolve();

  /** Calls run one after the other, so that a quick sign-out is not overtaken by the sign-in before it. */
  record(isSignedIn: boolean) {
    this.queue = this.queue
      .then(() => (isSignedIn ? this.recordSignIn() : this.recordSignOut()))
      .catch(error => Logger.log('Error tracking the login session:', error));
  }

  private async recordSignIn() {
    if (!(await wasSignedIn())) {
      await storage.set(LOGIN_SESSION_NUMBER, String((await readAppOpenCount()) ?? 1));
      await storage.set(IS_USER_LOGGED_IN, 'true');
    }
    const userId = await fetchUserId();
    // Not only after a sign-in: one user can replace another without a sign-out.
    if (!userId || userId === this.identifiedUser) return;
    this.identifiedUser = userId;
    try {
      await surveys.setUserIdentifier(userId);
    } catch (error) {
      Logger.log('Failed to set Sprig user identifier:', error);
    }
  }

  private async recordSignOut() {
    if (!(await wasSignedIn())) return;
    await storage.set(IS_USER_LOGGED_IN, 'false');
    this.identifiedUser = undefined;
    try {
      await surveys.logout();
    } catch (error) {
      Logger.log('Failed to call Sprig logout:', error);
    }
  }
}

const wasSignedIn = async () => (await storage.get(IS_USER_LOGGED_IN)) === 'true';
