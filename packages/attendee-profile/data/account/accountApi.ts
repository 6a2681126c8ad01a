import {
  Authentication,
  abortInTime,
  asList,
  asRecord,
  asText,
  asTextOrDigits,
  createServiceClient,
  HTTPClient,
  JSON_CONTENT_TYPE,
  Logger,
  pathSegment,
  platformAnswer,
  platformApi,
  required,
  statusOf,
  tellOffline,
  whileSameAccount,
} from 'attendee-common';
import { settings } from 'attendee-common/settings';

export const SignInMethods = {
  Password: 'password',
  Google: 'google_login',
  Facebook: 'facebook_login',
  Apple: 'apple_login',
} as const;

/** How the account of this address signs in. Null if the platform returns nothing. */
export async function userLookupApi({ email }: { email: string }) {
  try {
    const response = await platformApi.post('/users/lookup/', { email }, { isRead: true });
    if (!response) return null;
    const { sign_in_methods } = asRecord(response) ?? {};
    return { sign_in_methods: required(asList(sign_in_methods, asText), 'sign_in_methods') };
  } catch (error) {
    Logger.log('Error doing user lookup: ', error);
    throw error;
  }
}

export interface PasswordChange {
  userId: string;
  current_password: string;
  new_password: string;
}

export function changePasswordApi({ userId, ...passwords }: PasswordChange): Promise<RenewedAccess> {
  return renewAccess(`/users/${pathSegment(userId)}/change_password/`, passwords);
}

export interface FirstPassword {
  internal_token: string | undefined;
  new_password: string;
  accepted_tos_by_popup: boolean;
}

export function setPassword({
  internal_token,
  new_password,
  accepted_tos_by_popup,
}: FirstPassword): Promise<RenewedAccess> {
  return renewAccess('/v3/auth/create_user_password_from_passwordless_token/', {
    internal_token,
    password: new_password,
    accepted_tos_by_popup: accepted_tos_by_popup ? 1 : 0,
  });
}

/** Has the platform send the user a link to add a password. */
export async function triggerSetPasswordEmailApi({
  email,
  mustLinkAccount = false,
}: {
  email: string;
  mustLinkAccount?: boolean;
}) {
  try {
    const token = await whileSameAccount(Authentication.getAuthenticationToken());
    const response = await abortInTime(signal =>
      fetch(`${settings.apiHosts.prod}/v3/users/password_reset_email/`, {
        method: 'POST',
        headers: { ...JSON_CONTENT_TYPE, Authorization: `Bearer ${token}` },
        body: JSON.stringify({ email, application: 'attendee', must_link_account: mustLinkAccount }),
        credentials: 'omit',
        signal,
      }),
    );
    if (!response.ok) throw new Error(`Status: ${response.status}`);
  } catch (error) {
    Logger.log('Error triggering set password email: ', error);
    throw error;
  }
}

const publicApi = createServiceClient({
  hosts: { prod: settings.apiHosts.prod },
  defaultHost: settings.apiHosts.qa,
});

/** The id of the user whom an access token names. Not through the host, which only knows the signed-in user's token. */
export async function tokenOwnerApi(token: string): Promise<string> {
  try {
    const user = asRecord(await platformAnswer(publicApi.get('/v3/users/me/', { token })));
    return required(asTextOrDigits(user?.id) || undefined, 'id');
  } catch (error) {
    Logger.log('Error reading the owner of a token: ', error);
    throw error;
  }
}

/** A new password ends the old access token, so its response counts however late it comes. */
interface RenewedAccess {
  oauth_token: string;
}

async function renewAccess(path: string, body: Record<string, unknown>): Promise<RenewedAccess> {
  try {
    const response = tellOffline(() => new HTTPClient().post(path, body));
    const { oauth_token } = asRecord(await platformAnswer(response)) ?? {};
    return { oauth_token: required(asText(oauth_token) || undefined, 'oauth_token') };
  } catch (error) {
    // The response to a refused password may repeat it, so only its status is logged.
    Logger.log('Error updating password: ', statusOf(error) ?? error);
    throw error;
  }
}
