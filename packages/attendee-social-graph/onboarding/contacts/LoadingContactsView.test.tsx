/*
 * Runs the contact sync through its screens against a simulated host and backend. Faults make a
 * request hang or fail, and pass() moves the time on, so the delays of eight and five seconds can
 * be checked on both sides of their limits. The outcome is read from what the screen shows, the
 * states reported to the host, the containers closed and the stored consent. A large part covers
 * what a sync may still do after its user has left the step or changed.
 */
import { screen } from '@testing-library/react-native';
import {
  installBackButton,
  pass,
  recordAnalytics,
  setConnected,
  signIn,
  signOut,
} from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import { finishSync } from '../../contactSync/finishSync';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { agreeToSync } from '../../contactSync/syncConsent';
import { API, mountFriends, openFriends, press } from '../../testing';
import { closedContainers, openInFirstRun, reportedStates, setContactsPermission } from '../testing';

const SYNC = `POST ${API}/synchronization`;
const UPLOAD_FAILED = 'Failed to upload contacts. Please try again.';
/**
 * Null until a sync has succeeded, then 'true'.
 */
const consent = () => StorageContext.get(ContextKey.HasSyncedOnce);
/**
 * Counts syncs in the backend's own state, so it shows whether a second visit started another one.
 */
const startedSyncs = () => Object.keys(backend.socialGraph.state.synchronizations);

let pressBack: () => boolean;
// Contacts access is granted by default; a test about missing access overrides it.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  setContactsPermission('granted');
  pressBack = installBackButton();
});
// Signs out first, while console.warn is still silenced.
afterEach(async () => {
  await signOut();
  jest.restoreAllMocks();
});

/**
 * Comes in through the permissions step, so that going back has a step to return to. Tests that
 * open loadSuggestions directly have none, and there going back closes the container.
 */
async function startLoading() {
  await openInFirstRun('socialContactsPermissions', { user: people.maya });
  await press('Find friends');
}

it.each(['loadSuggestions', 'onboarding', 'onboarding?askPermissionsDirectly=true'])(
  'uploads nothing for the path "%s" before its user has agreed, also with access to the contacts',
  async route => {
    await openFriends({ route });
    await pass(10_000);
    // Access is granted here, so only the missing agreement can hold the contacts back.
    expect(host.callsOf('ContactBook', 'getContacts')).toEqual([]);
    expect(startedSyncs()).toEqual([]);
    // All three paths end at the permissions step; loadSuggestions gets there because the loading
    // step is replaced when consent is missing.
    await press('Find friends');
    expect(startedSyncs()).toHaveLength(1);
  },
);

it('lets the user leave after eight seconds, without a confirmation', async () => {
  const analytics = recordAnalytics();
  // The sync never answers, so nothing but the timer can change the screen.
  backend.faults.set(SYNC, 'hang');
  await startLoading();
  await pass(7000);
  // One second before the limit, there is no button to leave with yet.
  expect(screen.queryByRole('button')).toBeNull();

  // 7000 + 1000 ms reaches the 8000 of EXTRA_TIME_MS.
  await pass(1000);
  expect(screen.getByText('Looks like you have a lot of friends to find')).toBeOnTheScreen();
  expect(analytics.names).toContain('LoadingContactsExtraTime');
  await press('Skip');
  expect(closedContainers()).toEqual(['first-run']);
});

it('goes back five seconds after a failure', async () => {
  backend.faults.set(SYNC, { status: 500 });
  await startLoading();
  expect(screen.getByText(UPLOAD_FAILED)).toBeOnTheScreen();
  expect(reportedStates()).toEqual(['SuggestionsFailedToLoad']);
  // Still on the loading step at 4000 ms; the next 1000 complete the 5000 of the delay.
  await pass(4000);
  expect(screen.getByText('Syncing contacts')).toBeOnTheScreen();
  await pass(1000);
  expect(screen.getByText('Find and follow friends')).toBeOnTheScreen();
  // A failed sync must not count as consent.
  expect(await consent()).toBeNull();
});

it('closes its own entry when the contacts permission is missing', async () => {
  setContactsPermission('blocked');
  await openFriends({ route: 'loadSuggestions', hasSynced: true });
  expect(screen.getByText('Failed to access contacts. Please try again.')).toBeOnTheScreen();
  await pass(5000);
  // The container that was opened is 'friends', not the 'first-run' of the other tests.
  expect(closedContainers()).toEqual(['friends']);
  expect(startedSyncs()).toEqual([]);
});

// Only false means offline. Null is an unknown connection and falls through to the general
// message, where String(error) yields "Error: Disk full".
it.each([
  [false, 'Network connection lost. Please check your internet connection.'],
  [null, 'An unexpected error occurred. Please try again. Error: Disk full'],
])('words another error by the connection (%s), and closes its own entry', async (isConnected, message) => {
  await setConnected(isConnected);
  await signIn(people.maya);
  // Agreement comes first, so that the rejected put is what fails the sync, not a missing consent.
  agreeToSync();
  jest.spyOn(StorageContext, 'put').mockRejectedValue(new Error('Disk full'));
  await mountFriends('loadSuggestions');
  expect(screen.getByText(message)).toBeOnTheScreen();
  await pass(5000);
  expect(closedContainers()).toEqual(['friends']);
});

describe('once the user has left', () => {
  it('does not go back a second time', async () => {
    backend.faults.set(SYNC, { status: 500 });
    await startLoading();
    // The request has already failed, so the timer for going back is running; leaving has to clear
    // it. If it still fired within the 6000 ms, it would go back from the permissions step too and
    // close the container.
    pressBack();
    await pass(6000);
    expect(closedContainers()).toEqual([]);
  });

  it('records a finished sync without navigating', async () => {
    await startLoading();
    pressBack();
    await pass(6000);
    expect(await consent()).toBe('true');
    // With focus, a finished sync would have moved on to the suggestions.
    expect(screen.getByText('Find and follow friends')).toBeOnTheScreen();
  });

  it('reports a failure to the host only', async () => {
    await startLoading();
    pressBack();
    // Set after the start, so the sync begins normally and fails when its progress is requested.
    backend.faults.set(`GET ${API}/synchronization`, { status: 500 });
    await pass(2000);
    expect(reportedStates()).toEqual(['SuggestionsFailedToLoad']);
    expect(screen.queryByText(/Unable to sync/)).toBeNull();
    // Waits beyond the five seconds, to show that no step back was scheduled either.
    await pass(6000);
    expect(closedContainers()).toEqual([]);
  });

  it('joins the running sync on a second visit', async () => {
    await startLoading();
    pressBack();
    // The first sync is still running at this point.
    await press('Find friends');
    await pass(4000);
    expect(startedSyncs()).toHaveLength(1);
    expect(screen.getByText(/We found/)).toBeOnTheScreen();
  });

  it("doesn't bring back a banner that the user has closed in the feed", async () => {
    await startLoading();
    pressBack();
    // The sync is finished elsewhere and its stored state removed, as if the banner had been shown
    // and closed. The sync that is still waiting must then neither report nor store that state
    // again.
    backend.socialGraph.state.pollsUntilFinished = 0;
    finishSync();
    await StorageContext.remove(ContextKey.ContactBackgroundSyncStateKey);
    await pass(4000);
    expect(reportedStates()).toEqual([]);
    expect(await StorageContext.get(ContextKey.ContactBackgroundSyncStateKey)).toBeNull();
  });
});

it('leaves quietly and records no consent when the user changes', async () => {
  await startLoading();
  await signIn(people.jonas);
  // Shorter than the five-second delay: a stopped sync goes back at once and without a toast,
  // unlike a failed one.
  await pass(2000);
  expect(screen.getByText('Find and follow friends')).toBeOnTheScreen();
  expect(screen.queryByRole('alert')).toBeNull();
  expect(reportedStates()).toEqual([]);
  expect(await consent()).toBeNull();
});

it("starts the next user's own sync while the former one hangs", async () => {
  // Hangs after the sync has been created, so the first user's sync is counted and never ends.
  backend.faults.set(`${SYNC}/:id/contacts`, 'hang');
  await openFriends({ route: 'loadSuggestions', hasSynced: true });
  screen.unmount();
  await signIn(people.viktor);
  agreeToSync();
  await mountFriends('loadSuggestions');
  // One for each user: the second must not join the hanging sync of the first, as a second visit
  // by the same user would.
  expect(startedSyncs()).toHaveLength(2);
});
