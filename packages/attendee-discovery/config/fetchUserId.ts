import { asTextOrDigits, UserProfileModule } from 'attendee-common';

/** Undefined for a guest, and when the host can't tell. */
export async function fetchUserId(): Promise<string | undefined> {
  const user = await UserProfileModule.getUser().catch(() => undefined);
  return asTextOrDigits(user?.id) || undefined;
}
