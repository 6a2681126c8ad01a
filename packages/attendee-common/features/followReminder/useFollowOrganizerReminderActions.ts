import { useRef, useState } from 'react';
import { Logger } from '../../logger/Logger';
import { saveFollow } from '../followOrganizers/saveFollow';
import { FOLLOW_REMINDER_FEATURE_NAME } from './followReminderTelemetry';
import { setFollowOrganizerReminderSeen } from './seenReminders';

/** What the reminder's "Follow" does, for the screen that shows the reminder. */
export function useFollowOrganizerReminderActions() {
  const running = useRef<Promise<void>>(undefined);
  const [isProcessing, setIsProcessing] = useState(false);
  const [error, setError] = useState<unknown>(null);

  /** Fails where the host refuses. A second call while the first runs starts nothing and ends with it. */
  function followOrganizer(organizerId: string): Promise<void> {
    if (!organizerId) return Promise.resolve();
    if (running.current) return running.current;

    function end(failure: unknown) {
      running.current = undefined;
      setIsProcessing(false);
      setError(failure);
    }

    setIsProcessing(true);
    setError(null);
    running.current = follow(organizerId).then(
      () => end(null),
      failure => {
        end(failure);
        throw failure;
      },
    );
    return running.current;
  }

  return { followOrganizer, isProcessing, error };
}

async function follow(organizerId: string) {
  try {
    await saveFollow({
      organizerId,
      follows: true,
      source: FOLLOW_REMINDER_SOURCE,
      identifier: NO_CONTAINER,
    });
  } catch (error) {
    Logger.log(FOLLOW_REMINDER_FEATURE_NAME, 'Failed to follow organizer from reminder sheet', error);
    throw error;
  }
  await setFollowOrganizerReminderSeen(organizerId);
}

const FOLLOW_REMINDER_SOURCE = 'follow-reminder';

/** Any root can show the reminder. */
const NO_CONTAINER = '';
