/*
 * Brings up the profile app for a test and presses its buttons, letting time pass after each step.
 * `openProfile` empties the query cache and signs in before it mounts, so no former test's data
 * shows; `mountRoot` alone adds a root and leaves both as they are.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { METRICS, pass, sendFocus, signIn } from 'attendee-common/testing';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { type Person, people } from 'simulator/services';
import { profileQueryClient } from './data/profileQueryClient';
import { UserProfileApp } from './UserProfileApp';

/** Mounts the root in the container "account", with an empty cache. */
export async function openProfile({ user = people.maya, route }: { user?: Person; route?: string } = {}) {
  profileQueryClient.clear();
  await signIn(user);
  await mountRoot('account', route);
}

/** The host can mount another root beside the first. */
export async function mountRoot(identifier: string, route?: string) {
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <UserProfileApp identifier={identifier} initialRoute={route} />
    </SafeAreaProvider>,
  );
  await pass(200);
  sendFocus(identifier, true);
  await pass();
}

export async function press(name: string | RegExp) {
  // `getByRole` throws unless exactly one button matches.
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(500);
}
