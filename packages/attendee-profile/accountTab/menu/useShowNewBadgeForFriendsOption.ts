import { Logger, storage } from 'attendee-common';
import { useEffect, useState } from 'react';

const KEY = 'hide_friends_button_new_badge';

/** Whether "Friends" is marked as new: until the first press on this phone, whoever is signed in. */
export function useShowNewBadgeForFriendsOption() {
  const [showNewBadge, setShowNewBadge] = useState(false);
  const [loading, setLoading] = useState(true);

  useEffect(() => {
    storage.get(KEY).then(hidden => {
      setShowNewBadge(hidden !== 'true');
      setLoading(false);
    }, logFailure);
  }, []);

  return {
    showNewBadge,
    loading,
    hideNewBadge() {
      setShowNewBadge(false);
      storage.set(KEY, 'true').catch(logFailure);
    },
  };
}

const logFailure = (error: unknown) => Logger.log('Profile', 'The badge of Friends:', error);
