import { OnboardingDisplayType } from '../../permissions/OnboardingDisplayType';
import { Routes } from '../../Routes';
import { getSocialOnboardingScreens } from '../stack/getSocialOnboardingScreens';
import { OnboardingStack } from '../stack/OnboardingStack';
import { EntryFrame } from './EntryFrame';

/** Syncs the contacts and shows the suggestions. A user who has yet to agree is asked first. */
export function LoadFriendsSuggestions() {
  return (
    <EntryFrame>
      <OnboardingStack.Navigator initialRouteName={Routes.loadContacts}>
        {getSocialOnboardingScreens(OnboardingStack, OnboardingDisplayType.PROFILE, undefined, true)}
      </OnboardingStack.Navigator>
    </EntryFrame>
  );
}
