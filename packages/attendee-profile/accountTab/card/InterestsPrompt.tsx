import { fireAndForget, storage } from 'attendee-common';
import { useEffect } from 'react';
import { useGetUserInterests } from '../../data/interests/useGetUserInterests';
import { useReadOnce } from '../menu/useReadOnce';
import { InterestsCTA } from './InterestsCTA';

const KEY = 'profile_has_interests';

/** For a user without interests. Until they are loaded it goes by the last time, so that the menu below stays put. */
export function InterestsPrompt() {
  const { data: interests, isLoading } = useGetUserInterests();
  const hadNone = useReadOnce(readHadNone, false);

  useEffect(() => {
    if (interests)
      fireAndForget('InterestsPrompt', () => storage.setForUser(KEY, String(interests.length > 0)));
  }, [interests]);

  return (isLoading ? hadNone : !interests?.length) ? <InterestsCTA /> : null;
}

const readHadNone = async () => (await storage.get(KEY)) === 'false';
