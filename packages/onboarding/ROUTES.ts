/** The onboarding's own steps. Each name is also the step's path. */
export const ROUTES = {
  location: 'Location',
  confirmLocation: 'ConfirmLocation',
  notifications: 'Notifications',
  interests: 'Interests',
  suggestedOrganizers: 'SuggestedOrganizers',
} as const;

export type OnboardingStep = (typeof ROUTES)[keyof typeof ROUTES];

/** The place that is confirmed was chosen by the user just before. */
export type SkippableStep = Exclude<OnboardingStep, typeof ROUTES.confirmLocation>;
