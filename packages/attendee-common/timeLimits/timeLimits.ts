/**
 * The longest that the app waits, in milliseconds. React Native sets no limit of its own on Android, and a call to the
 * host may never be answered. A read gets up to twice its time when the network is lost and comes back meanwhile.
 */
export const timeLimits = {
  /** For a part that its screen can do without, once the rest has loaded. */
  optional: 2_000,
  /** For what has a default: feature flags, experiments, the device's stable id, the kind of build. */
  lookup: 3_000,
  /** For a write, for a read that has a fallback, and for any other call to the host. */
  request: 15_000,
  /** For a read that its screen can't do without. It is sent again each time that the limit above passes. */
  read: 45_000,
  /** For a request that sends pictures or contacts, and for reading the phone's address book. */
  upload: 60_000,
} as const;
