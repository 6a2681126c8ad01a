import { asNumber, asRecord, asText, required } from '../outsideData/readers';
import { createServiceClient, JSON_CONTENT_TYPE } from '../requests/createServiceClient';
import { platformAnswer } from '../requests/platformApi';
import { settings } from '../settings';

interface PrivateProfile {
  followersCount: number;
  followedFriendsCount: number;
  /** The user's verified number, empty if there is none. */
  phoneNumber: string;
}

const webSite = createServiceClient({ hosts: settings.webHosts, headers: JSON_CONTENT_TYPE });

/** What only the web pages of the signed-in user's own profile know. */
export async function fetchPrivateProfile(): Promise<PrivateProfile> {
  const profile = required(
    asRecord(await platformAnswer(webSite.get('/profile/api/users/me/private-profile'))),
    'private profile',
  );
  return {
    followersCount: asNumber(profile.numFollowers) ?? 0,
    followedFriendsCount: asNumber(profile.numFollowingFriends) ?? 0,
    phoneNumber: asText(profile.phoneNumber) ?? '',
  };
}
