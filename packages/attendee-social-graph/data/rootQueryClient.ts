import { createAccountQueryClient } from 'attendee-common';

/** For the root's screens that don't bring `socialGraphQueryClient`. */
export const rootQueryClient = createAccountQueryClient({
  defaultOptions: { queries: { retry: 1, retryOnMount: false } },
});
