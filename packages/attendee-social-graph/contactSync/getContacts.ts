/*
 * Turns the device's address book into a list of unique numbers ready for upload, inside a
 * telemetry trace. The contacts and the user's country are fetched together, the numbers are
 * parsed slice by slice with pauses in between, and repeats are removed at the end. Failures come
 * out as a `ContactError`, except that a change of user stops the sync instead.
 */
import { Logger } from 'attendee-common';
import { chunk } from '../data/client/chunk';
import { getLoggableMessage } from '../data/client/errorMessages';
import type { UploadableContact } from '../data/client/SocialGraphHttpClient';
import { telemetry } from '../telemetry/telemetry';
import { REQUEST_TRACES } from '../telemetry/traces';
import { ContactError } from './ContactError';
import { DeviceContacts } from './DeviceContacts';
import { getUploadableContacts, getUserCountryCode, removeDuplicatePhoneNumbers } from './phoneNumbers';
import { SyncSession } from './SyncSession';
import { trackSyncEvent } from './trackSyncEvent';

/** A phone takes seconds to parse a large address book, and the user may be scrolling meanwhile. */
const CONTACTS_PER_TASK = 50;

/** The unique, valid numbers of the address book. */
export async function getContacts(session = new SyncSession()): Promise<UploadableContact[]> {
  const { time, success, error: errorAction } = REQUEST_TRACES.GET_CONTACTS_FROM_DEVICE;
  try {
    return await telemetry.traceRequest(
      { label: time.label, successAction: success, errorAction, onlyIfStarted: true },
      () => readAddressBook(session),
      { error: error => ({ message: getLoggableMessage(error) }) },
    );
  } catch (error) {
    // Has to come before the tracking, or a user who left would be counted as a failed read.
    session.throwIfEnded();
    Logger.log('Logger', 'Error getting contacts:', getLoggableMessage(error));
    trackSyncEvent('FAILED_TO_ACCESS_CONTACTS');
    throw new ContactError('Failed to access contacts. Please try again.', error);
  }
}

async function readAddressBook(session: SyncSession): Promise<UploadableContact[]> {
  // If either part fails, the whole read does. Without the country, national numbers could be
  // taken for those of strangers.
  const [contacts, country] = await session.guard(
    Promise.all([DeviceContacts.getContacts(), getUserCountryCode(session)]),
  );
  if (!Array.isArray(contacts)) throw new Error('The host returned no list of contacts');

  const uploadable: UploadableContact[] = [];
  for (const slice of chunk(contacts, CONTACTS_PER_TASK)) {
    uploadable.push(...getUploadableContacts(slice, country));
    // Lets waiting events run and notices a change of user. An address book of 120 contacts gives
    // slices of 50, 50 and 20 with a pause after each; one of up to 50 has no pause.
    if (contacts.length > CONTACTS_PER_TASK) await session.wait(0);
  }
  Logger.log('Logger', 'uploadableContacts', uploadable.length);
  // Done over the whole list, because the same number can occur in different slices. The first
  // occurrence keeps its place.
  return removeDuplicatePhoneNumbers(uploadable);
}
