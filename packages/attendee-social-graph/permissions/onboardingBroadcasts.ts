/*
 * Reports onboarding progress to the host app as named states. The exported functions all end in
 * broadcast, which hands the state to the native module without making the caller wait. A
 * dismissed route is first translated into the state it leaves missing.
 */
import { fireAndForget } from 'attendee-common';
import { hostModules } from 'attendee-common/host';
import { Routes } from '../Routes';

export const broadcastPhoneRegistrationMissing = () => broadcast('PhoneRegistrationMissing');
export const broadcastPhoneNumberVerified = () => broadcast('PhoneVerified');
export const broadcastContactsPermissionNotGranted = () => broadcast('ContactsPermissionNotGranted');
export const broadcastSuggestionsFailedToLoad = () => broadcast('SuggestionsFailedToLoad');
export const broadcastSuggestionsLoaded = () => broadcast('SuggestionsLoaded');

/** Tells the host what is still missing when the user dismisses the onboarding on this route. */
export function broadcastOnboardingStepDismissedIfNeeded(route: { name: string }) {
  // Routes that are not listed, such as socialAddFriends, send nothing.
  switch (route.name) {
    case Routes.addPhoneNumber:
    case Routes.verifyPhoneNumber:
      return broadcastPhoneRegistrationMissing();
    case Routes.contactsPermissions:
    case Routes.contactsPermissionRequired:
      return broadcastContactsPermissionNotGranted();
    case Routes.loadFriendsSuggestions:
      return broadcastSuggestionsFailedToLoad();
  }
}

function broadcast(state: string) {
  // The optional calls make this do nothing on a host without the module or the method.
  fireAndForget('Error setting onboarding state', () =>
    hostModules.SocialOnboardingModule?.setOnboardingState?.(state),
  );
}
