import { createAccountQueryClient } from 'attendee-common';

/** The lists of people that the onboarding and the friends screen share. Emptied when the user changes. */
export const socialGraphQueryClient = createAccountQueryClient();
