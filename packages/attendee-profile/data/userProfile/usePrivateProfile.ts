import { useQuery } from '@tanstack/react-query';
import { fetchPrivateProfile, Logger } from 'attendee-common';
import { useEffect, useRef } from 'react';
import { useUserId } from './useUserId';

/** As `useAuth` returns it. */
export interface SignIn {
  token?: string;
  loggedIn?: boolean;
}

/**
 * What only the web pages of the user's own profile know. It is requested where the sign-in is given; other screens
 * see what is there already.
 */
export function usePrivateProfile({ token, loggedIn }: SignIn) {
  const { userId } = useUserId();
  const query = useQuery({
    queryKey: ['userBFFData'],
    queryFn: fetchBFFData,
    enabled: userId !== null && Boolean(token) && loggedIn === true,
  });
  const { refetch } = query;

  const heldToken = useRef<string>(undefined);
  useEffect(() => {
    if (heldToken.current && token && token !== heldToken.current) refetch({ cancelRefetch: false });
    heldToken.current = token;
  }, [token, refetch]);

  return query;
}

/** With the host's current token: a refetch can come from a screen that was given none. */
async function fetchBFFData() {
  try {
    return await fetchPrivateProfile();
  } catch (error) {
    Logger.log('Error fetching BFF data: ', error);
    throw error;
  }
}
