import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { AnalyticsClient } from 'attendee-common';
import { pass, signIn } from 'attendee-common/testing';
import { AppState, Dimensions } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { type Person, people } from 'simulator/services';
import { ContextKey, StorageContext } from './contactSync/StorageContext';
import type { FriendListItem } from './data/relationships/FriendListItem';
import { socialGraphQueryClient } from './data/socialGraphQueryClient';
import { SocialGraphApp } from './SocialGraphApp';

export const API = '/socialgraph/api/v1';

export const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

interface Options {
  user?: Person;
  route?: string;
  fontScale?: number;
  /** Whether the user has synced their contacts on this phone. */
  hasSynced?: boolean;
}

/** Mounts the root in the container "friends", with an empty cache. */
export async function openFriends({ user = people.maya, route, fontScale = 1, hasSynced }: Options = {}) {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ ...METRICS.frame, scale: 2, fontScale });
  socialGraphQueryClient.clear();
  await signIn(user);
  if (hasSynced) await StorageContext.put(ContextKey.HasSyncedOnce, 'true');
  await mountFriends(route);
}

export async function mountFriends(route?: string) {
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <SocialGraphApp identifier="friends" initialRoute={route} />
    </SafeAreaProvider>,
  );
  await pass(200);
}

export const buildFriend = (name: string, rest: Partial<FriendListItem> = {}): FriendListItem => ({
  id: name,
  name,
  relationship: {},
  ...rest,
});

export const rowOf = ({ id }: { id: string }) => within(screen.getByTestId(`friend-row-${id}`));

export const isListed = ({ id }: { id: string }) => screen.queryByTestId(`friend-row-${id}`) !== null;

export async function press(name: string | RegExp, inside: Pick<typeof screen, 'getByRole'> = screen) {
  fireEvent.press(inside.getByRole('button', { name }));
  await pass(500);
}

/** Collects analytics events and screen views by name, in the order in which they are sent. */
export function recordAnalytics() {
  const names: string[] = [];
  const params: Record<string, unknown> = {};
  function record(name: string, values: unknown) {
    names.push(name);
    params[name] = values;
  }
  jest
    .spyOn(AnalyticsClient.prototype, 'sendEvent')
    .mockImplementation(event => record(event.action, event.params));
  jest.spyOn(AnalyticsClient.prototype, 'sendScreenView').mockImplementation(record);
  return { names, params };
}

/** Tells the subscribers of React Native's mocked `AppState`, those that haven't been removed. */
export async function returnToForeground() {
  const { calls, results } = jest.mocked(AppState.addEventListener).mock;
  const live = calls.filter((_, index) => results[index]?.value.remove.mock.calls.length === 0);
  act(() => {
    for (const [, listener] of live) listener('active');
  });
  await pass();
}
