/**
 * Lists the verification and sync states that the app knows, as runtime tables for checking
 * responses and as types of the same names.
 */
export const VerificationState = {
  PENDING: 'PENDING',
  VERIFIED: 'VERIFIED',
  UNVERIFIED: 'UNVERIFIED',
} as const;
export type VerificationState = (typeof VerificationState)[keyof typeof VerificationState];

export const ContactsSyncState = {
  IN_PROGRESS: 'IN_PROGRESS',
  NOT_STARTED: 'NOT_STARTED',
  FINISHED: 'FINISHED',
} as const;
export type ContactsSyncState = (typeof ContactsSyncState)[keyof typeof ContactsSyncState];
