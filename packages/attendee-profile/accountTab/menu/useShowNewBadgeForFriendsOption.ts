import { Logger, storage } from 'attendee-common';
import { useEffect, useState } from 'react';

const KEY = 'hide_friends_button_new_badge';

/** Whether "Friends" is marked as new: until the first press on this phone, whoever is signed in. */
export function useShowNewBadgeForFriendsOption() {
  /** Undefined until it has been read. */
  const [isNew, setIsNew] = useState<boolean>();

  useEffect(() => {
    storage.get(KEY).then(hidden => setIsNew(hidden !== 'true'), logFailure);
  }, []);

  return {
    showNewBadge: isNew === true,
    loading: isNew === undefined,
    hideNewBadge() {
      setIsNew(false);
      storage.set(KEY, 'true').catch(logFailure);
    },
  };
}

const logFailure = (error: unknown) => Logger.log('Profile', 'The badge of Friends:', error);
