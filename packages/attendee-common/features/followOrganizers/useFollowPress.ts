import { AccountChangedError, whileSameAccount } from '../../account/accountScope';
import { useOneAtATime } from '../../interaction/useOneAtATime';
import { useFollowOrganizer } from './useFollowOrganizer';

export type FollowAction = 'follow' | 'unfollow';

interface Options {
  /** Tells the host where in the app the user pressed. */
  source: string;
  onPress?: (action: FollowAction) => void;
  onSuccess: (action: FollowAction) => void;
  /** The button is back in its former state by then. */
  onError?: (error: unknown) => void;
}

/**
 * For a button that follows and unfollows an organizer. Presses are ignored while one is being saved, and nobody is
 * told how a former user's press has ended.
 */
export function useFollowPress(organizerId: string, { source, onPress, onSuccess, onError }: Options) {
  const { isFollowing, toggleFollow } = useFollowOrganizer(organizerId);

  const [press, isSaving] = useOneAtATime(async () => {
    const action = isFollowing ? 'unfollow' : 'follow';
    onPress?.(action);
    try {
      await whileSameAccount(toggleFollow(source));
    } catch (error) {
      if (!(error instanceof AccountChangedError)) onError?.(error);
      return;
    }
    onSuccess(action);
  }, organizerId);

  return { isFollowing, isSaving, press };
}
