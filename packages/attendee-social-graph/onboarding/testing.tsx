/*
 * Mounts the onboarding steps in a test navigator and drives them by typing and pressing, against
 * a simulated host and backend. openInFirstRun has to come first, since the submit and press
 * helpers look up fields on the rendered screen. The recorded host calls are flattened, so that a
 * test can compare their arguments as a plain list.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { MixedNavigationContainer, type PermissionStatus, permissions } from 'attendee-common';
import { METRICS, pass, signIn } from 'attendee-common/testing';
import { ThemeProvider } from 'pellucine';
import { Dimensions, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { host } from 'simulator/host';
import { type Person, people } from 'simulator/services';
import { agreeToSync } from '../contactSync/syncConsent';
import { socialGraphQueryClient } from '../data/socialGraphQueryClient';
import { ConfirmSkipProvider, getSocialOnboardingScreens, OnboardingDisplayType } from '../index';
import { press } from '../testing';

const Stack = createNativeStackNavigator();

/**
 * askPermissionsDirectly does two things when set: it records the consent to sync, and it is
 * passed on to the screens.
 */
interface Options {
  user?: Person;
  askPermissionsDirectly?: string;
}

/** The steps in another feature's stack, the way the app's first-run onboarding embeds them. */
export async function openInFirstRun(
  step: string,
  { user = people.jonas, askPermissionsDirectly }: Options = {},
) {
  // A fixed frame and a fontScale of 1 keep layout choices, such as the one for large type, the
  // same in each run.
  jest.spyOn(Dimensions, 'get').mockReturnValue({ ...METRICS.frame, scale: 2, fontScale: 1 });
  // This client is shared by the whole module, so answers cached in one test would otherwise show
  // up in the next.
  socialGraphQueryClient.clear();
  await signIn(user);
  // The steps are opened this way by a press on the introduction's button.
  if (askPermissionsDirectly) agreeToSync();
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <ThemeProvider>
        <MixedNavigationContainer identifier="first-run" linking={{ prefixes: [] }}>
          <ConfirmSkipProvider>
            <Stack.Navigator initialRouteName={step} screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Location">{() => <Text>Location</Text>}</Stack.Screen>
              {getSocialOnboardingScreens(Stack, OnboardingDisplayType.ONBOARDING, askPermissionsDirectly)}
            </Stack.Navigator>
          </ConfirmSkipProvider>
        </MixedNavigationContainer>
      </ThemeProvider>
    </SafeAreaProvider>,
  );
  // Gives the first loads time to settle before a test looks at the screen.
  await pass(200);
}

/** Returns the spy on the system's permission dialog. */
export function setContactsPermission(status: PermissionStatus) {
  // Limited access still lets the host read contacts, so both statuses give true here and the host
  // agrees with the permission check.
  jest.spyOn(host, 'mayReadContacts').mockReturnValue(status === 'granted' || status === 'limited');
  jest.spyOn(permissions, 'check').mockResolvedValue(status);
  // The reset drops earlier calls, so the returned spy counts from here.
  return jest.spyOn(permissions, 'request').mockReset().mockResolvedValue(status);
}

export async function submitNumber(text = '4155550199') {
  fireEvent.changeText(screen.getByPlaceholderText('Phone number'), text);
  await press('Continue');
}

export async function submitCode(code = '123456') {
  fireEvent.changeText(screen.getByPlaceholderText('Verification code'), code);
  await press('Verify');
}

/** Both presses arrive before the next render, as they do on a busy phone. */
export async function pressTwice(name: string) {
  const button = screen.getByRole('button', { name });
  // One act around both presses holds back the render until they are done, so the second press
  // meets the same handler as the first.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await pass(500);
}

export const reportedStates = () => host.callsOf('SocialOnboardingModule', 'setOnboardingState').flat();

export const closedContainers = () => host.callsOf('NativeNavigation', 'close').flat();

export const GENERIC_ERROR = 'We are having some internal problems, please try again in a few minutes.';
