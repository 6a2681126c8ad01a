import { fireEvent, render, screen } from '@testing-library/react-native';
import { AnalyticsClient } from 'attendee-common';
import { pass, sendFocus, signIn } from 'attendee-common/testing';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { type Person, people } from 'simulator/services';
import { profileQueryClient } from './data/profileQueryClient';
import { UserProfileApp } from './UserProfileApp';

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** Mounts the root in the container "account", with an empty cache. */
export async function openProfile({ user = people.maya, route }: { user?: Person; route?: string } = {}) {
  profileQueryClient.clear();
  await signIn(user);
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <UserProfileApp identifier="account" initialRoute={route} />
    </SafeAreaProvider>,
  );
  await pass(200);
  sendFocus('account', true);
  await pass();
}

export async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(500);
}

/** Collects analytics events and screen views in the order in which they are sent. */
export function recordAnalytics() {
  const sent: [name: string, params: unknown][] = [];
  jest
    .spyOn(AnalyticsClient.prototype, 'sendEvent')
    .mockImplementation(({ action, params }) => void sent.push([action, params]));
  jest
    .spyOn(AnalyticsClient.prototype, 'sendScreenView')
    .mockImplementation((screenName, params) => void sent.push([screenName, params]));
  return sent;
}
