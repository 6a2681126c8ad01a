/*
 * Runs the shared list of followed organizers against a simulated host, through the provider, the
 * hooks and the facade. Each root is a hook rendered in its own provider, yet they all read one
 * list that lives in a module, so the tests sign in and out first to empty it. Bridge methods are
 * overridden to lag, fail or wait, which lets a test choose when and in which order the host
 * answers. What is expected is mostly the list of ids that the user would see after such an
 * interleaving.
 */
import { act, renderHook } from '@testing-library/react-native';
import { host } from 'simulator/host';
import { people } from 'simulator/services';
import { RequestError } from '../../requests/RequestError';
import { leaveApp, pass, returnToApp, signIn, signOut } from '../../testing';
import { FollowOrganizers } from './FollowOrganizers';
import { FollowOrganizersProvider, useFollowedOrganizers } from './FollowOrganizersProvider';
import { useFollowOrganizer } from './useFollowOrganizer';

async function openRoot(identifier: string) {
  const { result } = renderHook(useFollowedOrganizers, {
    wrapper: ({ children }) => (
      <FollowOrganizersProvider identifier={identifier}>{children}</FollowOrganizersProvider>
    ),
  });
  // Gives the first load time to end, so that a test starts from the host's list.
  await pass(10);
  return {
    // Reads the result at call time, because each render replaces it.
    ids: () => result.current.followedOrganizerIds,
    // The source is the same for every root, so recorded calls differ only in organizer and
    // identifier.
    toggle: (id: string) => result.current.toggleFollow(id, 'home-feed'),
  };
}

/** The host answers the next changes only when it is told to, and in that order. */
function holdAnswers() {
  // An answer's index is the place of its call, so answers[1] settles the second change even if
  // the first is still open.
  const answers: ((error?: Error) => void)[] = [];
  const wait = () =>
    new Promise<void>((resolve, reject) => {
      answers.push(error => (error ? reject(error) : resolve()));
    });
  // Following and unfollowing share one queue, which numbers them together. The overrides leave
  // the host's own list as it is.
  host.override('FollowOrganizersBridge', 'addFollowedOrganizer', wait);
  host.override('FollowOrganizersBridge', 'removeFollowedOrganizer', wait);
  return answers;
}

beforeEach(async () => {
  // The roots' list outlives them.
  await signIn(people.maya);
  await signOut();
  // Cleared last, so that nothing called while signing in and out counts in a test's expectations.
  host.calls = [];
});
afterEach(() => jest.restoreAllMocks());

const refused = new RequestError(403, 'The host says no');

it('shows a change at once in every root, also when the platform lags behind or the host refuses', async () => {
  host.state.followedOrganizers = ['7', '8'];
  const [feed, tickets] = [await openRoot('home'), await openRoot('tickets')];
  // From here on the host keeps telling the old list, though it accepts the changes.
  host.override('FollowOrganizersBridge', 'getFollowedOrganizers', async () => ({ ids: ['7', '8'] }));
  await act(async () => {
    feed.toggle('9');
  });
  expect([feed.ids(), tickets.ids()]).toEqual([
    ['7', '8', '9'],
    ['7', '8', '9'],
  ]);
  await act(() => tickets.toggle('7'));
  await pass(3000);
  leaveApp();
  await returnToApp();
  const answers = holdAnswers();
  await act(async () => {
    // The unfollow must reach the bridge within this call, or answers[0] would still be missing on
    // the next line and nothing would be refused.
    const unfollowing = feed.toggle('8');
    answers[0]?.(refused);
    await expect(unfollowing).rejects.toThrow('Failed to toggle organizer follow');
  });
  // The stale list 7, 8 has neither brought back 7 nor removed 9, and the refused unfollow has put
  // 8 back.
  expect([feed.ids(), tickets.ids()]).toEqual([
    ['8', '9'],
    ['8', '9'],
  ]);
  // The last argument is the identifier of the root where the user pressed, even though all roots
  // show the change.
  expect(host.callsOf('FollowOrganizersBridge', 'addFollowedOrganizer')).toEqual([
    ['9', 'home-feed', 'home'],
  ]);
  expect(host.callsOf('FollowOrganizersBridge', 'removeFollowedOrganizer')).toEqual([
    ['7', 'home-feed', 'tickets'],
    ['8', 'home-feed', 'home'],
  ]);
});

it('asks the host again on return when it has failed to tell', async () => {
  host.override('FollowOrganizersBridge', 'getFollowedOrganizers', () =>
    Promise.reject(new Error('No list')),
  );
  const root = await openRoot('home');
  // The first load has failed by now, so 7 can only come from a new request.
  host.state.followedOrganizers = ['7'];
  host.restore('FollowOrganizersBridge', 'getFollowedOrganizers');
  leaveApp();
  await returnToApp(1000);
  expect(root.ids()).toEqual(['7']);
});

it('shows on return whom the user has followed on the web, and keeps a press that is under way', async () => {
  host.state.followedOrganizers = ['7'];
  const root = await openRoot('home');
  const answers = holdAnswers();
  await act(async () => {
    root.toggle('9');
  });
  host.state.followedOrganizers = ['7', '8'];
  leaveApp();
  await returnToApp();
  // 8 comes from the new list, and 9 from the press that the host has not answered yet.
  expect(root.ids()).toEqual(['7', '8', '9']);
  await act(async () => answers[0]?.());
  expect(root.ids()).toEqual(['7', '8', '9']);

  // A failed reload must leave the last known list standing instead of emptying it.
  host.override('FollowOrganizersBridge', 'getFollowedOrganizers', () =>
    Promise.reject(new Error('No list')),
  );
  leaveApp();
  await returnToApp();
  expect(root.ids()).toEqual(['7', '8', '9']);
});

it('takes back only what the host refuses, in its old place', async () => {
  host.state.followedOrganizers = ['7', '8'];
  const root = await openRoot('home');
  const answers = holdAnswers();

  await act(async () => {
    const unfollowing = root.toggle('7');
    const following = root.toggle('9');
    // The later change is accepted first, then the earlier one is refused. 7 must return in front
    // of 8 and not at the end, and 9 must stay.
    answers[1]?.();
    await following;
    answers[0]?.(refused);
    await expect(unfollowing).rejects.toThrow('Failed to toggle organizer follow');
  });
  expect(root.ids()).toEqual(['7', '8', '9']);
});

// The columns are the order of the answers, the result of each call by its index, and the ids at
// the end. The first press follows 9 and the second unfollows it, so 9 stays only where the follow
// is accepted and the unfollow refused.
it.each([
  ['both refused', [0, 1], [refused, refused], []],
  ['both accepted', [0, 1], [undefined, undefined], []],
  ['the second refused', [0, 1], [undefined, refused], ['9']],
  ['the first refused late', [1, 0], [refused, undefined], []],
])('ends where the host is after a double press: %s', async (_name, order, results, ids) => {
  const root = await openRoot('home');
  const answers = holdAnswers();
  await act(async () => {
    // A refused press rejects, and without a handler that would surface as an unhandled rejection.
    root.toggle('9').catch(() => {});
    root.toggle('9').catch(() => {});
    for (const at of order) answers[at]?.(results[at]);
  });
  expect(root.ids()).toEqual(ids);
});

it.each([
  ['follow', 'addFollowedOrganizer', [], ['9']],
  ['unfollow', 'removeFollowedOrganizer', ['9'], []],
] as const)(
  'keeps the %s that the host has made, though its answer was lost',
  async (_name, call, before, after) => {
    host.state.followedOrganizers = [...before];
    const root = await openRoot('home');
    host.override('FollowOrganizersBridge', call, () => {
      // The host makes the change but never answers, so only its list can tell that the change was
      // made.
      host.state.followedOrganizers = [...after];
      return new Promise(() => {});
    });
    const toggled = jest.fn();
    // The void keeps the promise from act, which would otherwise wait for something that ends only
    // as the time below passes.
    act(() => void root.toggle('9').then(toggled));
    await pass(20_000);
    expect(toggled).toHaveBeenCalled();
    expect(root.ids()).toEqual(after);
  },
);

it('keeps a change that is under way when the host sends a list without it', async () => {
  const root = await openRoot('home');
  const answers = holdAnswers();
  await act(async () => {
    root.toggle('9');
  });
  await pass(10_000);
  // Neither identifier is that of the open root, which must take the new list all the same.
  for (const identifier of ['tickets', ''])
    act(() => host.send('followedCreatorsEvent', { identifier, ids: ['8'] }));
  // The host's list holds only 8, and the unanswered follow of 9 is laid over it.
  expect(root.ids()).toEqual(['8', '9']);
  await act(async () => answers[0]?.());
  expect(root.ids()).toEqual(['8', '9']);
});

it('takes the answer to an earlier load when the later one fails', async () => {
  const loads: { succeed: (answer: { ids: string[] }) => void; fail: () => void }[] = [];
  const root = await openRoot('home');
  host.override('FollowOrganizersBridge', 'getFollowedOrganizers', () => {
    return new Promise((succeed, fail) => loads.push({ succeed, fail }));
  });
  // Each return starts a load that stays open, so loads[0] is the earlier and loads[1] the later.
  for (const sleptMs of [0, 2000]) {
    leaveApp();
    await returnToApp(sleptMs);
  }
  await act(async () => loads[1]?.fail());
  await act(async () => loads[0]?.succeed({ ids: ['7'] }));
  expect(root.ids()).toEqual(['7']);
});

it("shows nothing of a former user, whose requests end in the next one's time", async () => {
  host.signIn({ id: '1', name: 'Maya', token: 'token-1' });
  host.state.followedOrganizers = ['7'];
  const root = await openRoot('');
  await pass(10);
  expect(root.ids()).toEqual(['7']);

  const answers = holdAnswers();
  await act(async () => {
    root.toggle('9');
  });
  // The user changes while the follow of 9 is still unanswered.
  host.signIn({ id: '2', name: 'Jonas', token: 'token-2' });
  host.state.followedOrganizers = ['3'];
  await pass(10);
  expect(root.ids()).toEqual(['3']);
  // The answer belongs to the former user's press, so it must not add 9 to the new list.
  await act(async () => answers[0]?.());
  expect(root.ids()).toEqual(['3']);
});

it('tells whether one organizer is followed, and fails outside a provider', async () => {
  host.state.followedOrganizers = ['7'];
  const { result } = renderHook(() => useFollowOrganizer('7'), {
    wrapper: ({ children }) => <FollowOrganizersProvider identifier="">{children}</FollowOrganizersProvider>,
  });
  await pass(10);
  expect(result.current.isFollowing).toBe(true);
  await act(() => result.current.toggleFollow('user_profile'));
  expect(result.current.isFollowing).toBe(false);

  // React logs an error thrown while rendering, which would clutter the test's output.
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => renderHook(() => useFollowOrganizer('7'))).toThrow(
    'useFollowedOrganizers must be used within a FollowOrganizersProvider',
  );
});

// The string is the tricky case: it has an includes method of its own, so it could pass for a
// list.
it.each([undefined, null, {}, { ids: '7' }])('takes the answer %j as an empty list', async answer => {
  host.override('FollowOrganizersBridge', 'getFollowedOrganizers', async () => answer);
  expect(await FollowOrganizers.getFollowedOrganizers()).toEqual([]);
});

it.each([
  ['asks by itself', false],
  ['does not', true],
])("asks Android's module for its events once, where the system's emitter %s", (_name, isLeftToUs) => {
  jest.spyOn(console, 'warn').mockImplementation();
  // A fresh set of modules has no subscribers yet, so the first subscription really is the first.
  // It also has its own NativeModules, hence the second install.
  jest.isolateModules(() => {
    const { Platform, NativeModules } = require('react-native') as typeof import('react-native');
    const { host: phone } = require('simulator/host') as typeof import('simulator/host');
    const { FollowOrganizers: facade } = require('./FollowOrganizers') as typeof import('./FollowOrganizers');
    phone.install();
    jest.replaceProperty(Platform, 'OS', 'android');
    // React Native's emitter calls addListener only on a module that has removeListeners too, so
    // without it the facade has to ask.
    if (isLeftToUs) delete NativeModules.FollowOrganizersBridge.removeListeners;
    facade.subscribe(() => {});
    facade.subscribe(() => {});
    expect(phone.callsOf('FollowOrganizersBridge', 'addListener')).toEqual([['followedCreatorsEvent']]);
  });
});
