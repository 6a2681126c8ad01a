/*
 * Checks the simulated host from the app's side, through module calls and the events that follow
 * them. The host sends its events from timers, so a test that looks at events first listens, then
 * acts, then runs the timers.
 */
import { hostModules } from 'attendee-common/host';
import { DeviceEventEmitter } from 'react-native';
import { host } from '.';

const maya = { id: '1', name: 'Maya', token: 'token-1' };

/**
 * Returns the array at once and fills it as events arrive, so call it before the action under
 * test.
 */
function payloadsOf(eventName: string) {
  const payloads: unknown[] = [];
  DeviceEventEmitter.addListener(eventName, payload => payloads.push(payload));
  return payloads;
}

it('names the container behind a change of bookmarks, and sends the whole list', () => {
  const changes = payloadsOf('SET_ALL_BOOKMARKS');
  hostModules.EventBookmarksBridge.addBookmark('12', 'home-tab');
  hostModules.EventBookmarksBridge.addBookmark('13', 'saved-tab');
  hostModules.EventBookmarksBridge.removeBookmark('12', '');
  jest.runAllTimers();
  expect(changes).toEqual([
    { identifier: 'home-tab', bookmarks: ['12'] },
    { identifier: 'saved-tab', bookmarks: ['12', '13'] },
    { identifier: '', bookmarks: ['13'] },
  ]);
});

it('keeps what a user has saved and followed for the next sign-in, and from everybody else', async () => {
  host.signIn(maya);
  hostModules.EventBookmarksBridge.addBookmark('12', '');
  await hostModules.FollowOrganizersBridge.addFollowedOrganizer('7', 'org-profile', '');
  // Signing in over Maya signs her out first, which files her lists under her id; Jonas has no
  // entry and starts empty.
  host.signIn({ id: '2', name: 'Jonas', token: 'token-2' });
  expect(await hostModules.EventBookmarksBridge.getBookmarks()).toEqual([]);
  hostModules.AuthenticationBridge.logout();
  host.signIn(maya);
  expect(await hostModules.EventBookmarksBridge.getBookmarks()).toEqual(['12']);
  expect(await hostModules.FollowOrganizersBridge.getFollowedOrganizers()).toEqual({ ids: ['7'] });
});

it('sends nothing of one run into the next', () => {
  const signIns = payloadsOf('authenticationEvent');
  host.signIn(maya);
  host.reset();
  // The queued events still fire here, but find a newer run number and send nothing.
  jest.runAllTimers();
  expect(signIns).toEqual([]);
});
