/**
 * Names what the onboarding reports: events for the user's actions and for failures, and views for
 * the screens. Code refers to the keys, while the values are the names that get reported, so
 * changing a value changes the recorded data.
 */
export const ONBOARDING_CATEGORY = 'onboarding';

export const EVENTS = {
  CHOOSE_LOCATION: 'ChooseLocation',
  SELECT_CITY: 'SelectCity',
  MAYBE_LATER: 'MaybeLater',
  REQUEST_NOTIFICATIONS: 'RequestNotifications',
  REQUEST_NOTIFICATIONS_SUBMIT: 'RequestNotificationsSubmit',
  SELECT_INTEREST: 'SelectInterest',
  UNSELECT_INTEREST: 'UnselectInterest',
  INTERESTS_CONTINUE_PRESS: 'InterestsContinuePress',
  INTERESTS_LOAD_ERROR: 'InterestsLoadError',
  INTERESTS_UPDATE_ERROR: 'InterestsUpdateError',
  SUGGESTED_ORGANIZERS_LOAD_ERROR: 'SuggestedOrganizersLoadError',
  FOLLOW_ORGANIZER_CLICK: 'FollowOrganizerClick',
  FOLLOW_ORGANIZER_SUCCESS: 'FollowOrganizerSuccessful',
  UNFOLLOW_ORGANIZER_CLICK: 'UnfollowOrganizerClick',
  UNFOLLOW_ORGANIZER_SUCCESS: 'UnfollowOrganizerSuccessful',
  CONTINUE_PRESS: 'ContinuePress',
} as const;

/**
 * Key and value can differ in more than case: ONBOARDING_CONFIRM_LOCATION stands for
 * SelectCityConfirmation, so neither can be derived from the other.
 */
export const VIEWS = {
  ONBOARDING_LOCATION_PICKER: 'OnboardingLocationPicker',
  ONBOARDING_LOCATION_PICKER_RESULTS: 'OnboardingLocationPickerResults',
  ONBOARDING_CONFIRM_LOCATION: 'SelectCityConfirmation',
  ONBOARDING_NOTIFICATIONS: 'OnboardingNotifications',
  ONBOARDING_INTERESTS: 'OnboardingInterests',
  ONBOARDING_SUGGESTED_ORGANIZERS: 'OnboardingSuggestedOrganizers',
} as const;
