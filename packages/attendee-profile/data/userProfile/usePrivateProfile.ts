import { useQuery } from '@tanstack/react-query';
import {
  asNumber,
  asRecord,
  asText,
  createServiceClient,
  JSON_CONTENT_TYPE,
  Logger,
  platformAnswer,
  required,
} from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { useEffect, useRef } from 'react';

interface PrivateProfileData {
  followersCount: number;
  followedFriendsCount: number;
  phoneNumber: string;
}

interface Options {
  userId: string | null;
  token?: string;
  loggedIn?: boolean;
}

/**
 * What only the web pages of the user's own profile know. It is requested where the token and the sign-in are given;
 * other screens see what is there already.
 */
export function usePrivateProfile({ userId, token, loggedIn }: Options) {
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

const webSite = createServiceClient({ hosts: settings.webHosts, headers: JSON_CONTENT_TYPE });

/** With the host's current token: a refetch can come from a screen that was given none. */
async function fetchBFFData(): Promise<PrivateProfileData> {
  try {
    const profile = required(
      asRecord(await platformAnswer(webSite.get('/profile/api/users/me/private-profile'))),
      'private profile',
    );
    return {
      followersCount: asNumber(profile.numFollowers) ?? 0,
      followedFriendsCount: asNumber(profile.numFollowingFriends) ?? 0,
      phoneNumber: asText(profile.phoneNumber) ?? '',
    };
  } catch (error) {
    Logger.log('Error fetching BFF data: ', error);
    throw error;
  }
}
