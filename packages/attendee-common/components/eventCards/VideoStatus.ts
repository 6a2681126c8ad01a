/** How far an event's video has come. */
export const VideoStatus = {
  CHECKING_REQUIREMENTS: 'CHECKING_REQUIREMENTS',
  PENDING_UPLOAD: 'PENDING_UPLOAD',
  DELETED: 'DELETED',
  /** The only one in which it can be played. */
  READY: 'READY',
  NOT_FOUND: 'NOT_FOUND',
  REQUIREMENTS_ERROR: 'REQUIREMENTS_ERROR',
  REQUIREMENTS_PASSED: 'REQUIREMENTS_PASSED',
} as const;

export type VideoStatus = (typeof VideoStatus)[keyof typeof VideoStatus];
