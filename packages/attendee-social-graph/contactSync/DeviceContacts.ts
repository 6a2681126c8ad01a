/*
 * Gives the sync one place for the contacts permission and the host's address book.
 */
import { type PermissionStatus, permissions } from 'attendee-common';
import { type DeviceContact, hostModules } from 'attendee-common/host';

export const DeviceContacts = {
  requestAccess: (): Promise<PermissionStatus> => permissions.request('contacts'),
  checkPermissionStatus: (): Promise<PermissionStatus> => permissions.check('contacts'),
  // Doesn't check the permission, which is up to the caller. Being async, it turns even a
  // synchronous throw into a rejection.
  getContacts: async (): Promise<DeviceContact[]> => hostModules.ContactBook.getContacts(),
};
