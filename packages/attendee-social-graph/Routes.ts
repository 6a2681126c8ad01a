/**
 * Keeps the names of the screens as constants with literal types, so a misspelt key fails to
 * compile. The values end up in paths too: `GuestPage` links to `/signin`. Changing one therefore
 * changes the path.
 */
export const Routes = {
  socialOnboarding: 'onboarding',
  addPhoneNumber: 'socialAddPhoneNumber',
  verifyPhoneNumber: 'socialVerifyPhoneNumber',
  contactsPermissions: 'socialContactsPermissions',
  loadContacts: 'socialLoadContacts',
  addFriends: 'socialAddFriends',
  friendManagement: 'socialFriendManagement',
  featureIntroduction: 'featureIntroduction',
  contactsPermissionRequired: 'contactsPermissionRequired',
  limitedContactsPermission: 'limitedContactsPermission',
  socialGraphRegistration: 'socialGraphRegistration',
  loadFriendsSuggestions: 'loadFriendsSuggestions',
} as const;

/** Screens of the enclosing navigator and of the host. */
export const ExternalRoutes = {
  userProfile: 'userProfile',
  home: 'home',
  signin: 'signin',
} as const;
