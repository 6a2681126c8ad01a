/** Inside the app's first-run onboarding, or opened from the profile or the social graph's own root. */
export const OnboardingDisplayType = { ONBOARDING: 'ONBOARDING', PROFILE: 'PROFILE' } as const;
export type OnboardingDisplayType = (typeof OnboardingDisplayType)[keyof typeof OnboardingDisplayType];
