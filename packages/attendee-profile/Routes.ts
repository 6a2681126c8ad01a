/** The screens of the account's stack. The host opens each by its name. */
export const ROUTES = {
  userProfile: 'userProfile',
  notificationCenter: 'notificationCenter',
  interests: 'interests',
  notificationsPreferences: 'notification_preferences',
  version: 'version',
  changePassword: 'changePassword',
  editProfile: 'editProfile',
  organizersYouFollow: 'organizers_you_follow',
  setPasswordEmail: 'setPasswordEmail',
  setPasswordForm: 'setPasswordForm',
} as const;

/** Paths that other features and native screens answer. */
export const EXTERNAL_ROUTES = {
  home: 'home',
  rateApp: 'profile/rate',
  suggestImprovements: 'profile/suggest_improvements',
  helpCenter: 'profile/help_center',
  termsOfService: 'profile/terms_of_service',
  privacyPolicy: 'profile/privacy_policy',
  accesibilityPolicy: 'profile/accessibility_policy',
  cookiesPolicy: 'profile/cookies_policy',
  signin: 'signin',
  legacyFeatureFlags: 'profile/legacy_feature_flags',
  featureFlags: 'profile/feature_flags',
  tweaks: 'profile/tweaks',
  ageSignals: 'profile/age_signals',
  developerSettings: 'profile/developer_settings',
  linkedAccounts: 'profile/linked_accounts',
  organizer: '/organizer?id=',
  contact: '/contact_organizer?id=',
  closeAccount: '/close_account',
  friends: '/profile/following',
  socialOnboarding: '/friends/onboarding',
} as const;
