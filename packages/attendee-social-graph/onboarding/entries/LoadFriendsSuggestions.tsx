import { OnboardingDisplayType } from '../../permissions/OnboardingDisplayType';
import { Routes } from '../../Routes';
import { LoadingContactsContainerView } from '../contacts/LoadingContactsView';
import { buildOnboardingHeaderConfig } from '../header/buildOnboardingHeaderConfig';
import { OnboardingStack } from '../stack/OnboardingStack';
import { SuggestedFriendsContainerView } from '../suggestions/SuggestedFriendsContainerView';
import { EntryFrame } from './EntryFrame';

/** Syncs the contacts and shows the suggestions. */
export function LoadFriendsSuggestions() {
  const displayType = OnboardingDisplayType.PROFILE;
  const header = { isBackButtonVisible: false, displayType, isSocialGraphApp: true };
  return (
    <EntryFrame>
      <OnboardingStack.Navigator initialRouteName={Routes.loadContacts}>
        <OnboardingStack.Screen
          name={Routes.loadContacts}
          getComponent={() => LoadingContactsContainerView}
          options={buildOnboardingHeaderConfig({ ...header, showSkip: false })}
          initialParams={{ displayType }}
        />
        <OnboardingStack.Screen
          name={Routes.addFriends}
          getComponent={() => SuggestedFriendsContainerView}
          options={buildOnboardingHeaderConfig({ ...header, showSkip: true })}
          initialParams={{ displayType, isSocialGraphApp: true }}
        />
      </OnboardingStack.Navigator>
    </EntryFrame>
  );
}
