/** Link paths. Concatenate them to reach a nested screen. The last two belong to the social graph. */
export const ROUTES = {
  FilterModalNavigator: '/FilterModalNavigator',
  FilterPanel: '/FilterPanel',
  DatePickerPanel: '/DatePickerPanel',
  ErrorScreen: '/ErrorScreen',
  EventSectionScreen: '/EventSectionScreen',
  AnnouncementScreen: '/AnnouncementScreen',
  LocationScreen: '/LocationScreen',
  FollowersScreen: '/profile/followers',
  FollowingsScreen: '/profile/following',
} as const;
