/*
 * Gives the tests of this feature a signed-in user, a mounted app and short ways to find and press
 * things. A test calls openFriends first, which prepares the state and then mounts; mountFriends
 * alone mounts again on the state that is there. The helpers that act also let time pass, so a
 * test can assert as soon as they resolve.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { leaveApp, METRICS, pass, returnToApp, signIn } from 'attendee-common/testing';
import { Dimensions } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { type Person, people } from 'simulator/services';
import { ContextKey, StorageContext } from './contactSync/StorageContext';
import type { FriendListItem } from './data/relationships/FriendListItem';
import { socialGraphQueryClient } from './data/socialGraphQueryClient';
import { SocialGraphApp } from './SocialGraphApp';

export const API = '/socialgraph/api/v1';

interface Options {
  user?: Person;
  route?: string;
  fontScale?: number;
  /** Whether the user has synced their contacts on this phone. */
  hasSynced?: boolean;
}

/** Mounts the root in the container "friends", with an empty cache. */
export async function openFriends({ user = people.maya, route, fontScale = 1, hasSynced }: Options = {}) {
  // The spy stays until the test setup restores it, so a later mount in the same test keeps this
  // font scale.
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

/**
 * Throws when the row is missing. To assert that a friend is absent, use isListed, whose query
 * returns null instead.
 */
export const rowOf = ({ id }: { id: string }) => within(screen.getByTestId(`friend-row-${id}`));

export const isListed = ({ id }: { id: string }) => screen.queryByTestId(`friend-row-${id}`) !== null;

export async function press(name: string | RegExp, inside: Pick<typeof screen, 'getByRole'> = screen) {
  fireEvent.press(inside.getByRole('button', { name }));
  await pass(500);
}

export async function returnToForeground() {
  leaveApp();
  await returnToApp();
}
