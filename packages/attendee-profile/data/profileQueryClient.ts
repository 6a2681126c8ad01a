import { createAccountQueryClient } from 'attendee-common';

/** Shared by every mounted Profile root, and kept when one is closed. */
export const profileQueryClient = createAccountQueryClient({
  retries: 1,
  defaultOptions: { queries: { retryOnMount: false } },
});
