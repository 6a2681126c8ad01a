import type { PermissionStatus } from 'attendee-common';
import { DeviceContacts } from '../contactSync/DeviceContacts';

/** Asks for the permission, and resolves to the status that the system reports afterwards. */
export async function requestContactPermissions(): Promise<PermissionStatus> {
  await DeviceContacts.requestAccess();
  return DeviceContacts.checkPermissionStatus();
}
