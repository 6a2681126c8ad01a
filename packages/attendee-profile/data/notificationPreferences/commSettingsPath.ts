/*
 * Builds the path for reading and saving the user's communication settings; a user id is required.
 */
import { pathSegment, required, UserProfileModule } from 'attendee-common';

export async function commSettingsPath(): Promise<string> {
  const userId = required((await UserProfileModule.getUser())?.id, 'id');
  return `message/users/${pathSegment(userId)}/comm_settings/`;
}
