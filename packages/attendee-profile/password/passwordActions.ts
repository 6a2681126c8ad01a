import { Authentication, UserProfileModule, whileSameAccount } from 'attendee-common';
import {
  changePasswordApi,
  type FirstPassword,
  type PasswordChange,
  setPassword as setPasswordApi,
  tokenOwnerApi,
} from '../data/account/accountApi';

export async function updatePassword(change: PasswordChange) {
  const keepSignedIn = awaitToken();
  const { oauth_token } = await whileSameAccount(changePasswordApi(change));
  await keepSignedIn(oauth_token);
}

/**
 * For an account that has no password yet. The link that leads here can be another account's, whose access token must
 * not become the signed-in user's. Returns whose password it is; "unknown" leaves the sign-in as it is too.
 */
export async function setPassword(password: FirstPassword): Promise<'own' | 'another' | 'unknown'> {
  const keepSignedIn = awaitToken();
  const { oauth_token } = await whileSameAccount(setPasswordApi(password));
  const [owner, user] = await whileSameAccount(
    Promise.all([tokenOwnerApi(oauth_token), UserProfileModule.getUser()]).catch(() => []),
  );
  if (!owner || !user) return 'unknown';
  if (owner !== user.id) return 'another';
  await keepSignedIn(oauth_token);
  return 'own';
}

let awaited = 0;
let newest = 0;

/**
 * Call it before a password is sent. The returned function has the host go on with the access token that the password
 * brings, unless a later password has ended that already.
 */
function awaitToken() {
  const own = ++awaited;
  return async (token: string) => {
    if (own < newest) return;
    newest = own;
    await whileSameAccount(Authentication.setAuthenticationToken(token));
  };
}
