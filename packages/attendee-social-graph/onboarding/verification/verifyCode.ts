import {
  confirmWrite,
  EnvironmentModule,
  timeLimits,
  UserProfileModule,
  whileSameAccount,
  withTimeLimit,
} from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { writeInBackground } from '../../contactSync/writeInBackground';
import { SocialGraphHttpClient } from '../../data/client/SocialGraphHttpClient';
import { isPhoneNumberVerified } from '../../permissions/isPhoneNumberVerified';

/** The service requires a name, and shows it to the user's friends. */
const PLACEHOLDER_NAME = 'Quorvia user';

/** Verifies the number that was registered last. */
export async function verifyCode(code: string): Promise<void> {
  const [phoneNumber, name, isTestCode] = await whileSameAccount(
    Promise.all([StorageContext.get(ContextKey.PhoneNumber), readName(), isAcceptedTestCode(code)]),
  );
  if (!phoneNumber) throw new Error('There is no registered phone number.');
  if (!isTestCode) {
    const verify = () => SocialGraphHttpClient.verify(phoneNumber, code, name);
    // A second attempt with the same code would be refused.
    await whileSameAccount(confirmWrite(verify, isPhoneNumberVerified));
  }
  writeInBackground(StorageContext.put(ContextKey.VerifiedPhoneNumber, phoneNumber));
}

async function readName(): Promise<string> {
  const user = await withTimeLimit(UserProfileModule.getUser(), timeLimits.lookup).catch(() => undefined);
  return user?.name || PLACEHOLDER_NAME;
}

/** The test code would pass any number, so it never counts in production or in a release build. */
async function isAcceptedTestCode(code: string): Promise<boolean> {
  if (!settings.testVerificationCode || code !== settings.testVerificationCode) return false;
  const [environment, variant] = await Promise.all([
    EnvironmentModule.environmentName(),
    EnvironmentModule.buildVariant(),
  ]);
  return environment.toLowerCase() !== 'prod' && variant.toLowerCase() !== 'release';
}
