/*
 * Builds the list of onboarding screens that a caller places inside its own native stack
 * navigator. The arguments travel in two ways: into the header configuration, which decides on the
 * skip and back buttons, and into the initialParams that some steps read through their route. Each
 * screen is registered under a name from Routes, the same names the steps use to link to one
 * another. The introduction and the two permission pages turn the stack's header off.
 */
import type { OnboardingDisplayType } from '../../permissions/OnboardingDisplayType';
import { Routes } from '../../Routes';
import { ContactsPermissionsContainerView } from '../contacts/ContactsPermissionsView';
import { LoadingContactsContainerView } from '../contacts/LoadingContactsView';
import { buildOnboardingHeaderConfig } from '../header/buildOnboardingHeaderConfig';
import { FeatureIntroductionView } from '../introduction/FeatureIntroductionView';
import { ContactsPermissionRequiredContainerView } from '../permissionPages/ContactsPermissionRequiredView';
import { LimitedContactsPermissionView } from '../permissionPages/LimitedContactsPermissionView';
import { PhoneNumberRegisterContainerView } from '../phoneNumber/PhoneNumberRegisterView';
import { SuggestedFriendsContainerView } from '../suggestions/SuggestedFriendsContainerView';
import { PhoneNumberVerificationContainerView } from '../verification/PhoneNumberVerificationView';
import type { OnboardingStack } from './OnboardingStack';

/**
 * The steps, as children for the caller's native stack. That stack needs a `ThemeProvider` and a
 * `ConfirmSkipProvider` above it, and a container without a linking config: the steps link by route name.
 */
export function getSocialOnboardingScreens(
  Stack: Pick<typeof OnboardingStack, 'Screen'>,
  displayType: OnboardingDisplayType,
  askPermissionsDirectly?: string,
  isSocialGraphApp?: boolean,
) {
  // These are the defaults for the headers below. Later keys win in the spreads, so loadContacts,
  // which passes showSkip: false after spreading this, ends up without a skip button although the
  // value here is true.
  const header = { showSkip: true, displayType, isSocialGraphApp };
  // One configuration is shared by the phone number, verification and contacts permission steps.
  // The loading and suggestions steps build their own, because they hide the back button: going
  // back from the suggestions would land on the loading step.
  const confirmingHeader = buildOnboardingHeaderConfig({ ...header, showSkipConfirmation: true });
  const noHeader = { headerShown: false };

  // React needs the keys because the screens are returned as an array, and the first entry is the
  // initial route unless the navigator names another. The getComponent functions are new on each
  // call but return the same module-level component, so a step isn't remounted when this runs
  // again. React Navigation merges initialParams with the params of a navigation, and the latter
  // win, so a link's query can override what is given here.
  return [
    <Stack.Screen
      key={Routes.addPhoneNumber}
      name={Routes.addPhoneNumber}
      getComponent={() => PhoneNumberRegisterContainerView}
      options={confirmingHeader}
    />,
    <Stack.Screen
      key={Routes.verifyPhoneNumber}
      name={Routes.verifyPhoneNumber}
      getComponent={() => PhoneNumberVerificationContainerView}
      options={confirmingHeader}
    />,
    <Stack.Screen
      key={Routes.contactsPermissions}
      name={Routes.contactsPermissions}
      getComponent={() => ContactsPermissionsContainerView}
      options={confirmingHeader}
      initialParams={{ displayType, askPermissionsDirectly }}
    />,
    <Stack.Screen
      key={Routes.loadContacts}
      name={Routes.loadContacts}
      getComponent={() => LoadingContactsContainerView}
      options={buildOnboardingHeaderConfig({ ...header, isBackButtonVisible: false, showSkip: false })}
      initialParams={{ displayType }}
    />,
    <Stack.Screen
      key={Routes.addFriends}
      name={Routes.addFriends}
      getComponent={() => SuggestedFriendsContainerView}
      options={buildOnboardingHeaderConfig({ ...header, isBackButtonVisible: false })}
      initialParams={{ displayType, isSocialGraphApp }}
    />,
    <Stack.Screen
      key={Routes.featureIntroduction}
      name={Routes.featureIntroduction}
      getComponent={() => FeatureIntroductionView}
      options={noHeader}
      initialParams={{ displayType }}
    />,
    <Stack.Screen
      key={Routes.contactsPermissionRequired}
      name={Routes.contactsPermissionRequired}
      getComponent={() => ContactsPermissionRequiredContainerView}
      options={noHeader}
    />,
    <Stack.Screen
      key={Routes.limitedContactsPermission}
      name={Routes.limitedContactsPermission}
      getComponent={() => LimitedContactsPermissionView}
      options={noHeader}
    />,
  ];
}
