import { asList, asRecord, asText, fetchPrivateProfile, Logger } from 'attendee-common';
import type { DeviceContact } from 'attendee-common/host';
// Use it only inside functions: inline requires then keep it from loading until a number is parsed.
import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/max';
import type { UploadableContact } from '../data/client/SocialGraphHttpClient';
import { ContextKey } from './StorageContext';
import type { SyncSession } from './SyncSession';

/**
 * The country of the user's own number, in which national numbers are read. Undefined where that number tells none:
 * read in a wrong country, a friend's number is a stranger's.
 */
export async function getUserCountryCode(session: SyncSession): Promise<CountryCode | undefined> {
  const ownNumber =
    (await session.readOwn(ContextKey.VerifiedPhoneNumber)) ||
    // It isn't on this phone if the user has signed in again since the verification.
    (await session.guard(fetchPrivateProfile())).phoneNumber;
  if (!ownNumber) return 'US';
  const parsed = parse(ownNumber);
  // Of countries that share a calling code, the first stands for numbers that are too new to be known.
  return parsed?.country ?? parsed?.getPossibleCountries()[0];
}

/** The valid numbers in E.164 form, in the order of the address book and with repeats. */
export function getUploadableContacts(
  contacts: readonly DeviceContact[],
  country: CountryCode | undefined,
): UploadableContact[] {
  return contacts
    .flatMap(contact => asList(asRecord<DeviceContact>(contact)?.phoneNumbers, asText) ?? [])
    .flatMap(text => {
      const parsed = parse(text, country);
      return parsed?.isPossible() && parsed.isValid() ? [{ phoneNumber: parsed.number }] : [];
    });
}

export function removeDuplicatePhoneNumbers(contacts: readonly UploadableContact[]): UploadableContact[] {
  const seen = new Set<string>();
  return contacts.filter(({ phoneNumber }) => !seen.has(phoneNumber) && seen.add(phoneNumber));
}

function parse(text: string, country?: CountryCode) {
  try {
    return parsePhoneNumberFromString(text, country);
  } catch {
    // Without the error, which may quote the number.
    Logger.log('Logger', 'error parsing phone number');
    return undefined;
  }
}
