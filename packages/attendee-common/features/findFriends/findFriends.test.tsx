/*
 * Tests the way from the entry "See if friends are going" over the sheet to the host, the
 * disappearance of the entry once contacts are shared, the thanks after the first sync, and the
 * window sizes that get an animation. The host and the backend are simulated, and the tests count
 * the calls that reach them. Time moves through `pass`, so a step with a timer or a promise needs
 * one before its result is checked.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'pellucine';
import { Dimensions } from 'react-native';
import { host } from 'simulator/host';
import { backend, events, people } from 'simulator/services';
import contactsSyncAnimation from '../../assets/contactsSyncAnimation.json';
import { MixedNavigationContainer } from '../../navigation/MixedNavigationContainer';
import { storage } from '../../storage/storage';
import { leaveApp, pass, returnToApp, sendFocus, signIn, TestStack } from '../../testing';
import { EventFriendsProvider, useEventFriendsContext } from '../eventFriends/EventFriendsProvider';
import { ContactsPermissionsSheet } from './ContactsPermissionsSheet';
import { FriendsGoingProvider } from './FriendsGoingProvider';
import { OnboardingImage } from './OnboardingImage';
import { SeeIfFriendsAreGoing } from './SeeIfFriendsAreGoing';
import { useContactSyncToast } from './useContactSyncToast';

/**
 * The entry and the sheet share one provider; with one each, a press on the entry would open
 * nothing.
 */
const Entry = () => (
  <FriendsGoingProvider>
    <SeeIfFriendsAreGoing />
    <ContactsPermissionsSheet />
  </FriendsGoingProvider>
);

/**
 * Compares with false, as null means that nobody can tell yet, and the entry must not show then.
 * Only the first card of a list has it.
 */
const Card = ({ isFirst }: { isFirst: boolean }) =>
  useEventFriendsContext().hasContacts === false && isFirst && <Entry />;

/**
 * A hook needs a component to run in; this one draws nothing itself.
 */
const SyncToast = () => {
  useContactSyncToast();
  return null;
};

async function open(Screen: () => React.ReactNode) {
  render(
    <ThemeProvider>
      <MixedNavigationContainer identifier="saved">
        <TestStack screens={{ Saved: Screen }} />
      </MixedNavigationContainer>
    </ThemeProvider>,
  );
  await pass(1000);
}

it.each([
  ['Find friends', '/friends/onboarding', 'FindFriendsClicked'],
  ['How it works', '/friends/introduction', 'HowItWorksClicked'],
])('leads from the entry over the sheet through "%s" to the host', async (button, path, event) => {
  await open(Entry);
  expect(screen.queryByText('Find and follow friends')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'See if friends are going' }));
  expect(screen.getByText('Find and follow friends')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: button }));
  expect(host.callsOf('NativeNavigation', 'navigateTo')).toEqual([[path, undefined]]);
  // The sheet may take a while to close, so its text is looked for only after a generous wait.
  await pass(10_000);
  expect(screen.queryByText('Find and follow friends')).toBeNull();
  expect(backend.analytics.events.map(({ event: name, properties }) => [name, properties])).toEqual([
    ['SeeIfFriendsAreGoingClicked', { category: 'Native App', surface: 'SavedEvents' }],
    [event, { category: 'Native App', surface: 'SavedEvents' }],
  ]);
});

it('goes from every screen once the user has shared their contacts, with one question for all cards', async () => {
  const { withVideo, withFriends, soldOut } = events;
  const entries = () => screen.queryAllByRole('button', { name: 'See if friends are going' }).length;
  // A pair: how often the host was asked about contacts, and how often the backend was asked for
  // friends.
  const requests = () => [
    host.callsOf('UserProfileBridge', 'hasContacts').length,
    backend.requests.filter(({ path }) => path.endsWith('/friends')).length,
  ];
  async function comeBack() {
    leaveApp();
    await returnToApp();
  }
  await signIn(people.jonas);
  const cards = [withVideo, withFriends, soldOut].map(({ id }, index) => (
    <EventFriendsProvider key={id} eventId={id}>
      <Card isFirst={index === 0} />
    </EventFriendsProvider>
  ));
  // Two roots show the same three cards. With one entry in the first card of each, that makes 2
  // entries.
  render(
    <ThemeProvider>
      <MixedNavigationContainer identifier="tickets">{cards}</MixedNavigationContainer>
      <MixedNavigationContainer identifier="saved">{cards}</MixedNavigationContainer>
    </ThemeProvider>,
  );
  await pass();
  // The calls made so far are only a baseline; the checks below count from here.
  const [questions = 0, loads] = requests();
  // The host can't tell now. Both entries ask on return but share one call, hence `questions + 1`,
  // and both stay because null doesn't replace the earlier answer.
  host.override('UserProfileBridge', 'hasContacts', async () => null);
  await comeBack();
  expect([entries(), requests()]).toEqual([2, [questions + 1, loads]]);
  host.restore('UserProfileBridge', 'hasContacts');

  host.state.user = { ...people.jonas, hasContacts: true };
  // Only one root gets the focus, yet the entries go from both, since the answer is kept in a
  // store that all cards read.
  sendFocus('saved', false);
  sendFocus('saved', true);
  await pass();
  expect([entries(), requests()]).toEqual([0, [questions + 2, loads]]);
  // It is the entry that asks on return. With none left, the count stays at `questions + 2`.
  await comeBack();
  expect(requests()).toEqual([questions + 2, loads]);
});

describe('the thanks for the first contact sync', () => {
  const thanks = /^You're all set\./;
  const come = async () => {
    sendFocus('saved', true);
    await pass(100);
  };
  const leave = () => sendFocus('saved', false);

  it('show once, as soon as a screen comes into view after it', async () => {
    await open(SyncToast);
    await come();
    expect(screen.queryByText(thanks)).toBeNull();
    // A visit before any sync must not leave a mark, or the thanks would never show later.
    expect(await storage.getAllKeys()).toEqual([]);

    leave();
    await storage.set('HasSyncedOnce', 'true');
    await come();
    expect(screen.getByText(thanks)).toBeOnTheScreen();
    expect(await storage.get('HasShownSyncToast')).toBe('true');
    // The toast lasts 4000 ms. `come` has used up to 100 of them, so after 3800 more it still
    // shows; another 200 end it, and the last 1000 leave time for it to disappear.
    await pass(3800);
    expect(screen.getByText(thanks)).toBeOnTheScreen();
    await pass(200);
    await pass(1000);
    expect(screen.queryByText(thanks)).toBeNull();

    leave();
    await come();
    expect(screen.queryByText(thanks)).toBeNull();
  });

  it('wait for the next visit when the user has left before they could show', async () => {
    await storage.set('HasSyncedOnce', 'true');
    await open(SyncToast);
    // Focus comes and goes before the store has answered. The hook then neither shows the toast
    // nor marks it as shown, which keeps it for the next visit.
    sendFocus('saved', true);
    leave();
    await pass(100);
    expect(await storage.get('HasShownSyncToast')).toBeNull();
    await come();
    expect(screen.getByText(thanks)).toBeOnTheScreen();
  });

  it('stay away when the store fails', async () => {
    await storage.set('HasSyncedOnce', 'true');
    // Mocked only after the sync mark is stored. The hook writes its own mark before it shows the
    // toast, so a failed write means no toast, rather than one on every visit.
    const write = jest.spyOn(storage, 'set').mockRejectedValue(new Error('disk full'));
    await open(SyncToast);
    await come();
    expect(screen.queryByText(thanks)).toBeNull();
    write.mockRestore();
  });
});

// The limits themselves still count as large enough: 320 × 650 draws, while one less in either
// direction doesn't.
it.each([
  [320, 650, true],
  [390, 649, false],
  [319, 800, false],
])('draws the animation in a window of %i × %i: %s', (width, height, isDrawn) => {
  // `useWindowDimensions` takes its first value from here.
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });
  render(<OnboardingImage source={contactsSyncAnimation} />);
  expect(screen.queryByTestId('onboarding_image') !== null).toBe(isDrawn);
});
