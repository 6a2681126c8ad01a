/*
 * Loads the signed-in user's name, email and picture under one shared query key and turns the
 * loosely typed reply into fixed fields. A reply that isn't a record fails the query, while a
 * missing text only becomes an empty string.
 */
import { useQuery } from '@tanstack/react-query';
import { asRecord, asText, Logger, platformApi, required } from 'attendee-common';

export const USER_BASIC_INFO_QUERY_KEY = ['userBasicInfo'];

export interface UserBasicInfo {
  name: string;
  firstName: string;
  lastName: string;
  email: string;
  avatarUrl?: string;
}

export const useUserBasicInfo = () =>
  useQuery({ queryKey: USER_BASIC_INFO_QUERY_KEY, queryFn: fetchUserBasicInfo });

async function fetchUserBasicInfo(): Promise<UserBasicInfo> {
  try {
    return mapBasicInfo(await platformApi.get('users/me/', { expand: 'mobile_display,image' }));
  } catch (error) {
    Logger.log('Error fetching user basic info: ', error);
    throw error;
  }
}

function mapBasicInfo(response: unknown): UserBasicInfo {
  const user = required(asRecord(response), 'user');
  // Only the first entry is used; without a list, the email ends up as an empty string.
  const [email] = Array.isArray(user.emails) ? user.emails : [];
  return {
    name: asText(user.name) ?? '',
    firstName: asText(user.first_name) ?? '',
    lastName: asText(user.last_name) ?? '',
    email: asText(asRecord(email)?.email) ?? '',
    avatarUrl: asText(asRecord(user.image)?.url) || undefined,
  };
}
