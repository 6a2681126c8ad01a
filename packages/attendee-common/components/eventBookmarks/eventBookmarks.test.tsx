/*
 * Runs the saved events and the heart button against a simulated host, whose state, calls and
 * answers each test arranges. `openRoot` mounts a provider in a container of its own, and since
 * the list behind the providers is shared by the module, several roots in one test see each
 * other's changes. Tests replace the host's `getBookmarks` to make it late, stale or failing, then
 * let time pass or send focus and look at what the roots show. The second group presses the real
 * button and checks toast, navigation, host state and analytics.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'pellucine';
import { useEffect } from 'react';
import { Image } from 'react-native';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import { AnalyticsScreen } from '../../experiments/taxonomy';
import { MixedNavigationContainer } from '../../navigation/MixedNavigationContainer';
import { leaveApp, pass, returnToApp, sendFocus, signIn, signOut } from '../../testing';
import { EventBookmarkButton } from './EventBookmarkButton';
import { EventBookmarks } from './EventBookmarks';
import { EventBookmarksProvider, useEventBookmarks } from './EventBookmarksProvider';

/**
 * Mounts one root and gives the host 10 ms to answer. What it returns are functions, because
 * `result.current` is replaced at each render and a value read here would soon be old.
 */
async function openRoot(identifier: string) {
  const rendered = jest.fn();
  const { result } = renderHook(
    () => {
      const saved = useEventBookmarks();
      // Depends on the array itself, so `rendered` counts new arrays and not renders. An equal
      // list in a new array would count as well.
      useEffect(() => rendered(saved.bookmarks), [saved.bookmarks]);
      return saved;
    },
    {
      wrapper: ({ children }) => (
        <MixedNavigationContainer identifier={identifier}>
          <EventBookmarksProvider identifier={identifier}>{children}</EventBookmarksProvider>
        </MixedNavigationContainer>
      ),
    },
  );
  await pass(10);
  return {
    rendered,
    ids: () => result.current.bookmarks,
    isLoading: () => result.current.isLoading,
    hasFailed: () => result.current.hasFailed,
    toggle: (id: string) => act(() => result.current.toggleBookmark(id)),
  };
}

/**
 * Opens the roots one after the other, so the second finds the list that the first has already
 * asked for. `ids` gives the pair in the order home, saved.
 */
async function openTabs() {
  const tabs = [await openRoot('home'), await openRoot('saved')] as const;
  return { home: tabs[0], saved: tabs[1], ids: () => tabs.map(tab => tab.ids()) };
}

/**
 * Takes the focus from every named tab before giving it back to any. For home and saved the order
 * is home off, saved off, home on, saved on, so both come to the front together.
 */
async function visit(...tabs: string[]) {
  for (const hasFocus of [false, true]) for (const tab of tabs) sendFocus(tab, hasFocus);
  await pass(10);
}

/**
 * Counts since `host.calls` was last emptied; tests empty it just before the part they measure.
 */
const reads = () => host.callsOf('EventBookmarksBridge', 'getBookmarks').length;
/**
 * Lasts for every later read, until the test overrides `getBookmarks` again or restores it.
 */
const failToTell = () =>
  host.override('EventBookmarksBridge', 'getBookmarks', () => Promise.reject(new Error('No list')));

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // The roots' list outlives them.
  await signIn(people.maya);
  // Leaves each test to begin as a guest, after a change of user has come between it and the list
  // of the test before.
  await signOut();
  // Calls made while signing in and out must not count in the test.
  host.calls = [];
});
afterEach(() => jest.restoreAllMocks());

describe('the saved events', () => {
  it('change at once in every root, and the host hears in which', async () => {
    host.state.bookmarks = ['1', '2'];
    const tabs = await openTabs();
    tabs.home.toggle('3');
    // Nothing has been awaited since the press, so the new list can't come from an answer of the
    // host.
    expect(tabs.ids()).toEqual([
      ['1', '2', '3'],
      ['1', '2', '3'],
    ]);
    tabs.saved.toggle('1');
    // Changes the list from outside of any root, hence the empty identifier. The steps are 1 2,
    // then 1 2 3, then 2 3, then 2 3 4.
    act(() => EventBookmarks.addBookmark('4', ''));
    expect(tabs.ids()).toEqual([
      ['2', '3', '4'],
      ['2', '3', '4'],
    ]);
    await pass(10);
    expect(host.callsOf('EventBookmarksBridge', 'addBookmark')).toEqual([
      ['3', 'home'],
      ['4', ''],
    ]);
    expect(host.callsOf('EventBookmarksBridge', 'removeBookmark')).toEqual([['1', 'saved']]);
    expect(host.state.bookmarks).toEqual(['2', '3', '4']);
  });

  it("keep in every tab what was just pressed in one, though the platform's list lacks it", async () => {
    host.state.bookmarks = ['1', '2'];
    const tabs = await openTabs();
    // Freezes the platform's answer at 1 and 2, while the presses add 3 and remove 1. For a while
    // both presses are laid over that answer, which gives 2 and 3.
    host.override('EventBookmarksBridge', 'getBookmarks', async () => ['1', '2']);
    tabs.home.toggle('3');
    tabs.home.toggle('1');
    await pass(3000);
    await visit('saved');
    expect(tabs.ids()).toEqual([
      ['2', '3'],
      ['2', '3'],
    ]);
    // By now the host has failed to save it.
    await pass(15_000);
    // Some 18 seconds after the presses they no longer count against the host's answer, and its 1
    // and 2 are shown again.
    await visit('saved');
    expect(tabs.ids()).toEqual([
      ['1', '2'],
      ['1', '2'],
    ]);
  });

  // Each row holds the end of the title, the identifier that the host's event carries, and the
  // first answer after the sign-in. An event that names `home` stands for a change which that root
  // isn't told about.
  it.each([
    ['and hears of it', '', []],
    ['and hears nothing', 'home', []],
    ['and hears nothing and first gets no list', 'home', null],
  ])(
    "end with what a guest has signed in for, %s, though the platform's list is late",
    async (_when, identifier, firstList) => {
      const home = await openRoot('home');
      await pass(60_000);
      // The `??` replaces null but keeps an empty array, so the third row alone gets a rejected
      // read.
      host.override('EventBookmarksBridge', 'getBookmarks', async () => firstList ?? Promise.reject());
      await signIn(people.maya);
      act(() => host.setBookmarks(['9'], identifier));
      await pass(1000);
      host.override('EventBookmarksBridge', 'getBookmarks', async () => []);
      await visit('home');
      await pass(10_000);
      // The true list can be read from here on, but no tab gets the focus again. A root that heard
      // nothing of the 9 can show it only if the list asks once more by itself within the next 10
      // seconds.
      host.restore('EventBookmarksBridge', 'getBookmarks');
      await pass(10_000);
      expect(home.ids()).toEqual(['9']);
    },
  );

  // Guards against a circle in which an answer brings an event, and the event brings another
  // question.
  it.each(['before', 'after'])(
    'are asked for once by a host that sends its event %s each answer',
    async order => {
      const home = await openRoot('home');
      home.toggle('2');
      await pass(10);
      let answers = 0;
      host.override('EventBookmarksBridge', 'getBookmarks', async () => {
        // The numbered id tells the answers apart: a second read would put `new 2` into the list.
        const bookmarks = ['1', `new ${++answers}`];
        const send = () => host.send('SET_ALL_BOOKMARKS', { identifier: '', bookmarks });
        await new Promise<void>(resolve => setTimeout(resolve, 200));
        if (order === 'before') send();
        else setTimeout(send);
        return bookmarks;
      });
      host.calls = [];
      await visit('home');
      await pass(5000);
      expect(reads()).toBe(1);
      // The 2 was pressed here and is missing from the host's answer, so it is kept and stands
      // after the host's ids.
      expect(home.ids()).toEqual(['1', 'new 1', '2']);
      await pass(60_000);
      host.calls = [];
      // Ten quiet minutes show that no repeated question is left waiting on a timer.
      await pass(600_000);
      expect(reads()).toBe(0);
    },
  );

  it("follow what is pressed on the host's own page, also right after a press here", async () => {
    const tabs = await openTabs();
    tabs.home.toggle('3');
    await pass(5000);
    // The press is five seconds old by now, and the host's event outweighs it: the 3 goes from
    // both tabs.
    act(() => host.setBookmarks([]));
    await pass(10);
    expect(tabs.ids()).toEqual([[], []]);
    // This answer is behind the event and still has the 3. It must not bring back what the host
    // has just reported as removed.
    host.override('EventBookmarksBridge', 'getBookmarks', async () => ['3']);
    await visit('home');
    expect(tabs.ids()).toEqual([[], []]);
  });

  it("follow what is pressed on the host's own page while it is still answering", async () => {
    host.state.bookmarks = ['1', '2'];
    const home = await openRoot('home');
    await pass(3000);
    // Holds the `resolve` of the pending read, so that the test decides when the host answers.
    let answer = (_ids: string[]) => {};
    host.override('EventBookmarksBridge', 'getBookmarks', () => {
      return new Promise(resolve => {
        answer = resolve;
      });
    });
    await visit('home');
    act(() => host.setBookmarks(['1']));
    await pass(10);
    // The question was asked before the event and is answered after it. The answer still contains
    // the 2, and the newer event has to win.
    await act(async () => answer(['1', '2']));
    expect(home.ids()).toEqual(['1']);
  });

  it('stay while the host reports quick presses one by one', async () => {
    const home = await openRoot('home');
    for (const id of ['3', '4', '5']) home.toggle(id);
    // The host reports the first of three presses, once in the name of this root and once without
    // a name. Under neither identifier may the report drop 4 and 5, which it doesn't contain yet.
    for (const identifier of ['home', ''])
      act(() => host.send('SET_ALL_BOOKMARKS', { identifier, bookmarks: ['3'] }));
    expect(home.ids()).toEqual(['3', '4', '5']);
  });

  it('keep a press from before the first answer', async () => {
    let answer = (_ids: string[]) => {};
    host.override('EventBookmarksBridge', 'getBookmarks', () => {
      return new Promise(resolve => {
        answer = resolve;
      });
    });
    await signIn(people.maya);
    const home = await openRoot('home');
    home.toggle('9');
    // The press shows at once, but the list still counts as loading, since the host's part is
    // unknown. The answer then adds the 1 in front of the 9.
    expect([home.ids(), home.isLoading()]).toEqual([['9'], true]);
    await act(async () => answer(['1']));
    expect([home.ids(), home.isLoading()]).toEqual([['1', '9'], false]);
  });

  it('are those of the user who is there, and none while the host fails to tell', async () => {
    await signIn(people.maya);
    host.state.bookmarks = ['7'];
    const home = await openRoot('');
    expect(home.ids()).toEqual(['7']);
    // Leaves a fresh press of the first user behind. It must not turn up in the list of the next
    // one.
    home.toggle('8');

    // Keeps the rejection in the test's hands, so that the loading state can be checked before the
    // failed one.
    let fail = (_error: Error) => {};
    const failing = new Promise<string[]>((_answer, reject) => {
      fail = reject;
    });
    host.override('EventBookmarksBridge', 'getBookmarks', () => failing);
    await signIn(people.jonas);
    // Neither the 7 nor the pressed 8 is left: the list is emptied with the change of user, before
    // the host has answered for the new one.
    expect([home.ids(), home.isLoading()]).toEqual([[], true]);
    await act(async () => fail(new Error('No list')));
    expect([home.ids(), home.isLoading(), home.hasFailed()]).toEqual([[], false, true]);
  });

  it('stay when the host sends an empty list just after the sign-in', async () => {
    host.state.accounts[people.maya.id] = { bookmarks: ['7'], followedOrganizers: [] };
    await signIn(people.maya);
    const home = await openRoot('home');
    // An empty list so soon after the sign-in doesn't replace the 7 that the account has saved.
    act(() => host.send('SET_ALL_BOOKMARKS', { identifier: '', bookmarks: [] }));
    await pass(10);
    expect(home.ids()).toEqual(['7']);
  });

  it('are asked for again on return when the host has failed to tell', async () => {
    failToTell();
    await signIn(people.maya);
    const home = await openRoot('home');
    host.state.bookmarks = ['7'];
    expect(home.hasFailed()).toBe(true);
    // A promise that never settles holds the list in the state of asking. It shows that opening a
    // second root asks again after a failure and turns `hasFailed` back into `isLoading`.
    host.override('EventBookmarksBridge', 'getBookmarks', () => new Promise(() => {}));
    const saved = await openRoot('saved');
    expect([saved.isLoading(), saved.hasFailed()]).toEqual([true, false]);
    await pass(1000);
    host.restore('EventBookmarksBridge', 'getBookmarks');
    await visit('home');
    expect([home.ids(), home.hasFailed()]).toEqual([['7'], false]);
  });

  it('follow on return what was changed on the web, and stay when the host fails to tell', async () => {
    host.state.bookmarks = ['1', '2'];
    const home = await openRoot('home');
    // Changes the host's state without an event, so the root can learn of it only by asking when
    // the user returns.
    host.state.bookmarks = ['2', '3'];
    leaveApp();
    await returnToApp();
    expect(home.ids()).toEqual(['2', '3']);

    failToTell();
    leaveApp();
    await returnToApp();
    // A failure after a good answer isn't reported: the last list stays, and neither flag is set.
    expect([home.ids(), home.isLoading(), home.hasFailed()]).toEqual([['2', '3'], false, false]);
  });

  it('are asked for once when two roots come to the front, and render nothing again if they are the same', async () => {
    host.state.bookmarks = ['1', '2'];
    const tabs = await openTabs();
    host.calls = [];
    await visit('home', 'saved');
    // Sends the same ids once more. The one call of `rendered` is from mounting, so neither the
    // read nor the event has handed on a new array.
    act(() => host.setBookmarks(['1', '2']));
    await pass(10);
    expect(reads()).toBe(1);
    expect(tabs.saved.rendered).toHaveBeenCalledTimes(1);
  });

  it('are out of reach without a provider', () => {
    // React logs an error that is thrown while rendering; this keeps the expected one out of the
    // output.
    jest.spyOn(console, 'error').mockImplementation(() => {});
    expect(() => renderHook(useEventBookmarks)).toThrow(
      'useEventBookmarks must be used within an EventBookmarksProvider',
    );
  });
});

describe('the heart', () => {
  const onPress = jest.fn();

  // The given props are spread last, so a test can replace any of the defaults, such as
  // `isAuthenticated`.
  async function showHeart(props: object = {}) {
    render(
      <ThemeProvider>
        <EventBookmarksProvider identifier="home">
          <EventBookmarkButton
            eventId="12"
            isAuthenticated
            trackEventBaseVars={{ eventMetadata: { id: '12' }, screen: AnalyticsScreen.SEARCH }}
            analyticsTrackable={{ screen: AnalyticsScreen.FEED }}
            onPress={onPress}
            {...props}
          />
        </EventBookmarksProvider>
      </ThemeProvider>,
    );
    await pass(10);
  }
  // Skips the first two arguments of each logged event. The base variables name the search screen
  // and `analyticsTrackable` the feed, so the expected `Feed` also proves which of them is logged.
  const logged = () =>
    host
      .callsOf('StatsigClientBridge', 'logEvent')
      .map(([, , action, object, metadata]) => [action, object, (metadata as { Screen: string }).Screen]);

  beforeEach(() => onPress.mockReset());

  it('saves and removes the event, and says so in one toast at a time', async () => {
    await showHeart();
    fireEvent.press(screen.getByRole('button', { name: 'Add to favorites' }));
    expect(screen.getByRole('alert', { name: 'Added to saved events' })).toBeOnTheScreen();
    await pass(1000);
    fireEvent.press(screen.getByRole('button', { name: 'Remove from favorites' }));
    // The second press comes one second after the first, well within the first toast's 5000, so an
    // older toast that wasn't replaced would still be found here.
    await pass(1000);
    expect(screen.getAllByRole('alert').map(toast => toast.props.accessibilityLabel)).toEqual([
      'Removed from saved events',
    ]);

    // The callback is told the state that the press leads to: true when saving, false when
    // removing.
    expect(onPress.mock.calls).toEqual([[true], [false]]);
    expect(host.state.bookmarks).toEqual([]);
    await pass(5000);
    await pass(10_000);
    expect(screen.queryByRole('alert')).toBeNull();
    expect(backend.analytics.named('LikeEvent')).toMatchObject([{ event_id: '12' }]);
    expect(backend.analytics.named('UnlikeEvent')).toHaveLength(1);
    expect(logged()).toEqual([
      ['Click', 'Like Event', 'Feed'],
      ['Success', 'Like Event', 'Feed'],
      ['Click', 'Unlike Event', 'Feed'],
      ['Success', 'Unlike Event', 'Feed'],
    ]);
  });

  it('leads from its toast to all saved events, by touch and by screen reader', async () => {
    await showHeart({ imageUrl: 'https://q.test/12.jpg' });
    fireEvent.press(screen.getByRole('button', { name: 'Add to favorites' }));
    const toast = screen.getByRole('alert');
    expect(screen.UNSAFE_getByType(Image).props.source).toEqual({ uri: 'https://q.test/12.jpg' });
    fireEvent.press(screen.getByText('View All'));
    await pass(1000);
    // Uses the custom action in place of the button. Together with the touch before it, this makes
    // the two visits to `/saved`.
    fireEvent(toast, 'accessibilityAction', { nativeEvent: { actionName: 'viewAll' } });
    expect(host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path)).toEqual([
      '/saved',
      '/saved',
    ]);
  });

  it('sends a guest to sign in with the event, and changes nothing', async () => {
    await showHeart({ isAuthenticated: false });
    fireEvent.press(screen.getByRole('button', { name: 'Add to favorites' }));
    // The callback is told of the wish to save even though a guest's press saves nothing.
    expect(onPress).toHaveBeenCalledWith(true);
    expect(host.callsOf('NativeNavigation', 'navigateTo')).toEqual([
      ['/signin', { bookmarkEvent: { id: '12', name: '' } }],
    ]);
    expect(screen.queryByRole('alert')).toBeNull();
    expect(host.state.bookmarks).toEqual([]);
    await pass(10_000);
    expect(backend.analytics.named('LikeEventAttempt')).toHaveLength(1);
    // A guest's press is logged as a click without the success that follows for a user who is
    // signed in.
    expect(logged()).toEqual([['Click', 'Like Event', 'Feed']]);
  });
});
