/*
 * Sets up a stack of two steps, phone number entry and verification, in an EntryFrame of its own.
 * Both share one header configuration, and the parameters of the second step keep it from going on
 * to the contacts permission.
 */
import { OnboardingDisplayType } from '../../permissions/OnboardingDisplayType';
import { Routes } from '../../Routes';
import { buildOnboardingHeaderConfig } from '../header/buildOnboardingHeaderConfig';
import { PhoneNumberRegisterContainerView } from '../phoneNumber/PhoneNumberRegisterView';
import { OnboardingStack } from '../stack/OnboardingStack';
import { PhoneNumberVerificationContainerView } from '../verification/PhoneNumberVerificationView';
import { EntryFrame } from './EntryFrame';

/** Registers and verifies a phone number, then closes the feature. */
export function SocialGraphRegistration() {
  // Applied through screenOptions, so both steps offer to skip and ask for confirmation first.
  const header = buildOnboardingHeaderConfig({
    showSkip: true,
    showSkipConfirmation: true,
    displayType: OnboardingDisplayType.PROFILE,
    isSocialGraphApp: true,
  });
  // The stack starts at addPhoneNumber. With goToAskPermissionsOnVerifiedPhoneNumber false,
  // verification ends the flow here, as this stack has no permissions step.
  return (
    <EntryFrame>
      <OnboardingStack.Navigator initialRouteName={Routes.addPhoneNumber} screenOptions={header}>
        <OnboardingStack.Screen
          name={Routes.addPhoneNumber}
          getComponent={() => PhoneNumberRegisterContainerView}
        />
        <OnboardingStack.Screen
          name={Routes.verifyPhoneNumber}
          getComponent={() => PhoneNumberVerificationContainerView}
          initialParams={{ goToAskPermissionsOnVerifiedPhoneNumber: false }}
        />
      </OnboardingStack.Navigator>
    </EntryFrame>
  );
}
