import { Authentication, whileSameAccount } from 'attendee-common';
import {
  changePasswordApi,
  type FirstPassword,
  type PasswordChange,
  type RenewedAccess,
  setPassword as setPasswordApi,
} from '../data/account/accountApi';

export const updatePassword = (change: PasswordChange) => keepSignedIn(changePasswordApi(change));

/** For an account that has no password yet. */
export const setPassword = (password: FirstPassword) => keepSignedIn(setPasswordApi(password));

/** The host goes on with the access token that the new password brings. */
async function keepSignedIn(request: Promise<RenewedAccess>): Promise<RenewedAccess> {
  const access = await whileSameAccount(request);
  await Authentication.setAuthenticationToken(access.oauth_token);
  return access;
}
