import { asList, asRecord, asText, Logger } from 'attendee-common';
import type { DeviceContact } from 'attendee-common/host';
// Use it only inside functions: inline requires then keep it from loading until a number is parsed.
import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/max';
import type { UploadableContact } from '../data/client/SocialGraphHttpClient';
import { ContextKey, StorageContext } from './StorageContext';

const DEFAULT_COUNTRY = 'US';

/** The country of the user's registered number, in which national numbers are read. */
export async function getUserCountryCode(): Promise<CountryCode> {
  const registered = await StorageContext.get(ContextKey.PhoneNumber);
  return (registered && parse(registered)?.country) || DEFAULT_COUNTRY;
}

/** The valid numbers in E.164 form, in the order of the address book and with repeats. */
export function getUploadableContacts(
  contacts: readonly DeviceContact[],
  country: CountryCode,
): UploadableContact[] {
  return contacts
    .flatMap(contact => asList(asRecord<DeviceContact>(contact)?.phoneNumbers, asText) ?? [])
    .flatMap(text => {
      const parsed = parse(text, country);
      return parsed?.isPossible() && parsed.isValid() ? [{ phoneNumber: parsed.number }] : [];
    });
}

export function removeDuplicatePhoneNumbers(contacts: readonly UploadableContact[]): UploadableContact[] {
  const unique = new Set(contacts.map(({ phoneNumber }) => phoneNumber));
  return Array.from(unique, phoneNumber => ({ phoneNumber }));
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
