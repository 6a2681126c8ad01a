import { storage } from 'attendee-common';

export const ContextKey = {
  /** The one registered last, which the user may have mistyped and given up. */
  PhoneNumber: 'PhoneNumber',
  VerifiedPhoneNumber: 'VerifiedPhoneNumber',
  ContactsSyncId: 'ContactsSyncId',
  ContactBackgroundSyncStateKey: 'ContactBackgroundSyncState',
  HasSyncedOnce: 'HasSyncedOnce',
  LastSyncedAt: 'LastSyncedAt',
  LimitedAccessBannerHidden: 'LimitedAccessBannerHidden',
  AcceptingFollowersAlertHidden: 'AcceptingFollowersAlertHidden',
  WaitingForFullContactsAccess: 'WaitingForFullContactsAccess',
} as const;
export type ContextKey = (typeof ContextKey)[keyof typeof ContextKey];

/** What the feed shows of a manual sync. */
export const ContactBackgroundSyncState = {
  VISIBLE: 'inprogress-visible',
  HIDDEN: 'inprogress-hidden',
  COMPLETED: 'completed',
} as const;
export type ContactBackgroundSyncState =
  (typeof ContactBackgroundSyncState)[keyof typeof ContactBackgroundSyncState];

/** Cleared at sign-out: one user's consent to upload the address book must not count for the next. */
export const StorageContext = {
  put: (key: ContextKey, value: string): Promise<void> => storage.setForSession(key, value),
  get: (key: ContextKey): Promise<string | null> => storage.get(key),
  remove: (key: ContextKey): Promise<void> => storage.remove(key),
};
