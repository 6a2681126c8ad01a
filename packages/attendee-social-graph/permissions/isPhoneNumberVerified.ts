/*
 * Asks the service for the verification state and turns a failed request into false, so false can
 * also mean that the check did not get through.
 */
import { getLoggableMessage } from '../data/client/errorMessages';
import { SocialGraphHttpClient } from '../data/client/SocialGraphHttpClient';
import { VerificationState } from '../data/client/serviceStates';

/** Never rejects. */
export async function isPhoneNumberVerified(): Promise<boolean> {
  try {
    const { verificationState } = await SocialGraphHttpClient.getVerifiedStatus();
    return verificationState === VerificationState.VERIFIED;
  } catch (error) {
    console.warn(
      'Could not check if phone number is verified. We assume it is not verified.',
      getLoggableMessage(error),
    );
    return false;
  }
}
