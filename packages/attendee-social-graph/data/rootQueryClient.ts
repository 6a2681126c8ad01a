import { createAccountQueryClient } from 'attendee-common';

/** For the root's screens that don't bring `socialGraphQueryClient`. */
export const rootQueryClient = createAccountQueryClient({
  retries: 1,
  defaultOptions: { queries: { retryOnMount: false } },
});
