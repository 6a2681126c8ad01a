import { AccountChangedError } from 'attendee-common';
import * as Cause from 'effect/Cause';

/** The request was made for a user who has left since. */
export const isAccountChange = (cause: Cause.Cause<unknown>) =>
  Cause.squash(cause) instanceof AccountChangedError;
