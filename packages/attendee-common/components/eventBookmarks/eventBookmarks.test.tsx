import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'pellucine';
import { Image } from 'react-native';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { AnalyticsScreen } from '../../experiments/taxonomy';
import { MixedNavigationContainer } from '../../navigation/MixedNavigationContainer';
import { leaveApp, pass, returnToApp, sendFocus } from '../../testing';
import { EventBookmarkButton } from './EventBookmarkButton';
import { EventBookmarks } from './EventBookmarks';
import { EventBookmarksProvider, useEventBookmarks } from './EventBookmarksProvider';

type Root = Awaited<ReturnType<typeof openRoot>>;

async function openRoot(identifier: string) {
  const { result } = renderHook(useEventBookmarks, {
    wrapper: ({ children }) => (
      <MixedNavigationContainer identifier={identifier}>
        <EventBookmarksProvider identifier={identifier}>{children}</EventBookmarksProvider>
      </MixedNavigationContainer>
    ),
  });
  await pass(10);
  return {
    ids: () => result.current.bookmarks,
    isLoading: () => result.current.isLoading,
    hasFailed: () => result.current.hasFailed,
    toggle: (id: string) => act(() => result.current.toggleBookmark(id)),
  };
}

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

describe('the saved events of a root', () => {
  it('change at once, and in every other root when the host tells', async () => {
    host.state.bookmarks = ['1', '2'];
    const [feed, saved] = [await openRoot('home'), await openRoot('saved')];

    feed.toggle('3');
    expect([feed.ids(), saved.ids()]).toEqual([
      ['1', '2', '3'],
      ['1', '2'],
    ]);
    await pass(10);
    expect(saved.ids()).toEqual(['1', '2', '3']);
    saved.toggle('1');
    await pass(10);
    expect(feed.ids()).toEqual(['2', '3']);
    expect(host.callsOf('EventBookmarksBridge', 'addBookmark')).toEqual([['3', 'home']]);
    expect(host.callsOf('EventBookmarksBridge', 'removeBookmark')).toEqual([['1', 'saved']]);
  });

  it('are the same everywhere after presses in two roots at once', async () => {
    const [feed, saved] = [await openRoot('home'), await openRoot('saved')];
    feed.toggle('3');
    saved.toggle('4');
    await pass(10);
    expect([feed.ids(), saved.ids()]).toEqual([
      ['3', '4'],
      ['3', '4'],
    ]);
  });

  it('keep quick presses while the host still reports the first of them', async () => {
    const home = await openRoot('home');
    for (const id of ['3', '4', '5']) home.toggle(id);
    act(() => host.send('SET_ALL_BOOKMARKS', { identifier: 'home', bookmarks: ['3'] }));
    expect(home.ids()).toEqual(['3', '4', '5']);
  });

  it('follow a change without a container everywhere but in a root without one', async () => {
    const [home, nameless] = [await openRoot('home'), await openRoot('')];
    EventBookmarks.addBookmark('5', '');
    await pass(10);
    expect([home.ids(), nameless.ids()]).toEqual([['5'], []]);
  });

  it.each([
    ['the user changes', true, (id: string, home: Root) => home.toggle(id)],
    [
      // Its event carries the whole list.
      'another root changes',
      false,
      (id: string) => act(() => host.send('SET_ALL_BOOKMARKS', { identifier: 'saved', bookmarks: [id] })),
    ],
  ])('keep what %s before the host has answered', async (_who, isLoading, change) => {
    const answers: ((ids: string[]) => void)[] = [];
    host.override('EventBookmarksBridge', 'getBookmarks', () => new Promise(answer => answers.push(answer)));
    const home = await openRoot('home');
    change('9', home);
    await act(async () => answers[0]?.(['1']));
    expect([home.ids(), home.isLoading()]).toEqual([['9'], isLoading]);
    await act(async () => answers[1]?.(['1', '9']));
    expect([home.ids(), home.isLoading()]).toEqual([['1', '9'], false]);
  });

  it('are those of the user who is there, and none while the host fails to tell', async () => {
    host.signIn({ id: '1', name: 'Maya', token: 'token-1' });
    host.state.bookmarks = ['7'];
    const home = await openRoot('');
    await pass(10);
    expect(home.ids()).toEqual(['7']);

    let fail = (_error: Error) => {};
    const failing = new Promise<string[]>((_answer, reject) => {
      fail = reject;
    });
    host.override('EventBookmarksBridge', 'getBookmarks', () => failing);
    host.signIn({ id: '2', name: 'Jonas', token: 'token-2' });
    await pass(10);
    expect([home.ids(), home.isLoading()]).toEqual([[], true]);
    await act(async () => fail(new Error('No list')));
    expect([home.ids(), home.isLoading()]).toEqual([[], false]);
  });

  it('are asked for again on return when the host has failed to tell', async () => {
    host.state.bookmarks = ['7'];
    host.override('EventBookmarksBridge', 'getBookmarks', () => Promise.reject(new Error('No list')));
    const home = await openRoot('home');
    expect(home.ids()).toEqual([]);
    host.restore('EventBookmarksBridge', 'getBookmarks');
    sendFocus('home', false);
    sendFocus('home', true);
    await pass(10);
    expect(home.ids()).toEqual(['7']);
  });

  it('follow on return what was changed on the web, and stay when the host fails to tell', async () => {
    host.state.bookmarks = ['1', '2'];
    const home = await openRoot('home');
    host.state.bookmarks = ['2', '3'];
    leaveApp();
    await returnToApp();
    expect(home.ids()).toEqual(['2', '3']);

    host.override('EventBookmarksBridge', 'getBookmarks', () => Promise.reject(new Error('No list')));
    leaveApp();
    await returnToApp();
    expect([home.ids(), home.isLoading(), home.hasFailed()]).toEqual([['2', '3'], false, false]);
  });

  it('keep what was pressed just before, while the host is still saving it', async () => {
    host.state.bookmarks = ['1', '2'];
    const home = await openRoot('home');
    host.override('EventBookmarksBridge', 'addBookmark', () => {});
    host.override('EventBookmarksBridge', 'removeBookmark', () => {});
    for (const id of ['1', '3', '4']) home.toggle(id);
    leaveApp();
    await returnToApp();
    expect(home.ids()).toEqual(['2', '3', '4']);
    // By now it has failed to.
    leaveApp();
    await returnToApp(15_000);
    expect(home.ids()).toEqual(['1', '2']);
  });

  it('are out of reach without a provider', () => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    expect(() => renderHook(useEventBookmarks)).toThrow(
      'useEventBookmarks must be used within an EventBookmarksProvider',
    );
  });
});

describe('the heart', () => {
  const onPress = jest.fn();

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
    await pass(1000);
    expect(screen.getAllByRole('alert').map(toast => toast.props.accessibilityLabel)).toEqual([
      'Removed from saved events',
    ]);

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
    fireEvent(toast, 'accessibilityAction', { nativeEvent: { actionName: 'viewAll' } });
    expect(host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path)).toEqual([
      '/saved',
      '/saved',
    ]);
  });

  it('sends a guest to sign in with the event, and changes nothing', async () => {
    await showHeart({ isAuthenticated: false });
    fireEvent.press(screen.getByRole('button', { name: 'Add to favorites' }));
    expect(onPress).toHaveBeenCalledWith(true);
    expect(host.callsOf('NativeNavigation', 'navigateTo')).toEqual([
      ['/signin', { bookmarkEvent: { id: '12', name: '' } }],
    ]);
    expect(screen.queryByRole('alert')).toBeNull();
    expect(host.state.bookmarks).toEqual([]);
    await pass(10_000);
    expect(backend.analytics.named('LikeEventAttempt')).toHaveLength(1);
    expect(logged()).toEqual([['Click', 'Like Event', 'Feed']]);
  });
});
