/*
 * Reduces a caught value to attributes; only an `Error` yields a message.
 */
import { statusOf } from 'attendee-common';

export const failureAttributes = (error: unknown) => ({
  status: statusOf(error),
  message: error instanceof Error ? error.message : undefined,
});
