import { createAccountQueryClient } from 'attendee-common';

/** One for the app's run, so that a user who comes back to My Tickets finds it filled. */
export const orderListClient = createAccountQueryClient();
