import { getFeatureFlag } from 'attendee-common';

/** Whether the onboarding leads to interests and suggested organizers instead of the social steps. */
export const isOrganizerSuggestionsOn = () => getFeatureFlag('enable_organizer_suggestions_onboarding');
