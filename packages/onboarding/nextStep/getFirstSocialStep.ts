import { withTimeLimit } from 'attendee-common';
import { getOnboardingInitialRoute, SocialGraphRoutes } from 'attendee-social-graph';

/** The first of the social steps that the user has yet to take. Never rejects, and never keeps the user for long. */
export const getFirstSocialStep = () =>
  withTimeLimit(getOnboardingInitialRoute()).catch(() => SocialGraphRoutes.addPhoneNumber);
