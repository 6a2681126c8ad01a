/*
 * Plays the part of the native web view: the tests fire its events and read the answers, props and
 * callbacks that come back, without loading a page. Requests are answered through a native module,
 * which is spied on. A reopened page shows as another view instance, since `WebView` changes its
 * key for each attempt.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'pellucine';
import { Linking, NativeModules } from 'react-native';
import { people } from 'simulator/services';
import { Logger } from '../../logger/Logger';
import { signIn } from '../../testing';
import { WebView } from './WebView';

const page = 'https://www.quorvia.example/mytickets/1/';

it('asks before the page, not a frame in it, goes elsewhere, and hands on what it posts with its address', () => {
  // The answer leaves through this call together with the request's `lockIdentifier`, so a
  // recorded `[false, 7]` means that request 7 was refused.
  const answer = jest.spyOn(NativeModules.RNCWebViewModule, 'shouldStartLoadWithLockIdentifier');
  const onMessage = jest.fn();
  render(
    <WebView url={page} mayOpen={url => !url.includes('/signin/')} onMessage={onMessage} testID="page" />,
  );

  const view = screen.getByTestId('page');
  const signIn = 'https://www.quorvia.example/signin/?recipient=a';
  // `mayOpen` refuses the sign-in address both when `isTopFrame` is true and when it is left out.
  // Only an explicit false counts as a frame, which may load the same address.
  for (const request of [
    { url: `${page}#top` },
    { url: signIn },
    { url: signIn, isTopFrame: true },
    { url: signIn, isTopFrame: false },
  ]) {
    fireEvent(view, 'shouldStartLoadWithRequest', { nativeEvent: { ...request, lockIdentifier: 7 } });
  }
  expect(answer.mock.calls).toEqual([
    [true, 7],
    [false, 7],
    [false, 7],
    [true, 7],
  ]);

  fireEvent(view, 'message', { nativeEvent: { data: 'hello', url: page } });
  expect(onMessage).toHaveBeenCalledWith('hello', page);
});

it('opens a mail link in the mail app, and no app that a page names', () => {
  // `spyOn` gives back a spy that is already in place, calls included, so these are cleared before
  // counting.
  const answer = jest.spyOn(NativeModules.RNCWebViewModule, 'shouldStartLoadWithLockIdentifier').mockClear();
  jest.spyOn(Logger, 'log').mockImplementation();
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  render(<WebView url={page} testID="page" />);
  // One of each kind: the mail link is refused in the view and opened outside, the app's own
  // scheme is refused and opened nowhere, and `about:srcdoc` loads in the view.
  for (const url of ['mailto:hall@quorvia.example', 'bank://pay?to=me', 'about:srcdoc']) {
    fireEvent(screen.getByTestId('page'), 'shouldStartLoadWithRequest', {
      nativeEvent: { url, lockIdentifier: 7 },
    });
  }
  expect(answer.mock.calls).toEqual([
    [false, 7],
    [false, 7],
    [true, 7],
  ]);
  expect(openURL.mock.calls).toEqual([['mailto:hall@quorvia.example']]);
});

it('keeps a page that the user fills in when their token is renewed, and uses the new one from then on', () => {
  const view = (url: string, token: string) => <WebView url={url} headers={{ token }} testID="page" />;
  // The native view gets headers as a list of name and value pairs, not as the object given to the
  // component.
  const expectSource = (uri: string, value: string) =>
    expect(screen.getByTestId('page').props.newSource).toEqual({ uri, headers: [{ name: 'token', value }] });
  const { rerender } = render(view(page, 'first'));
  // Same address with another token: the source stays at `first`. The ended process then reopens
  // the page with the headers of the latest render, and a new address takes its headers over at
  // once.
  rerender(view(page, 'second'));
  expectSource(page, 'first');
  fireEvent(screen.getByTestId('page'), 'contentProcessDidTerminate', { nativeEvent: {} });
  expectSource(page, 'second');
  rerender(view(`${page}2`, 'third'));
  expectSource(`${page}2`, 'third');
});

it('opens the page again when the system has ended it', () => {
  render(<WebView url={page} testID="page" />);
  const ended = screen.getByTestId('page');
  fireEvent(ended, 'contentProcessDidTerminate', { nativeEvent: {} });
  expect(screen.getByTestId('page')).not.toBe(ended);
});

it('says that a page has failed, and opens it anew on demand', () => {
  const [onLoad, onError] = [jest.fn(), jest.fn()];
  render(
    <ThemeProvider>
      <WebView url={page} onLoad={onLoad} onError={onError} testID="page" />
    </ThemeProvider>,
  );
  const failed = screen.getByTestId('page');
  // As on Android.
  fireEvent(failed, 'loadingFinish', { nativeEvent: { url: page } });
  // The error arrives before the timer set by `loadingFinish` has run and clears it, which is why
  // `onLoad` stays silent even once the timers are run.
  fireEvent(failed, 'loadingError', {
    nativeEvent: { code: -2, description: 'No network' },
    // `fireEvent` passes this object on as it is, so it must carry the event methods that the
    // library calls.
    persist() {},
    isDefaultPrevented: () => false,
  });
  jest.runOnlyPendingTimers();
  expect(onLoad).not.toHaveBeenCalled();
  expect(onError.mock.calls).toEqual([['No network']]);
  // The description goes to `onError` only; the user sees the general failure text.
  expect(screen.queryByText(/No network/)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
  expect(screen.queryByText('Something went wrong')).toBeNull();
  expect(screen.getByTestId('page')).not.toBe(failed);
});

it('starts without cookies, and shares no stored data with the pages of another user', async () => {
  const profiles = [];
  for (const user of [people.maya, people.jonas]) {
    await signIn(user);
    const { unmount } = render(<WebView url={page} testID="page" />);
    // The profile name is built from the account's ID, so two users must give two different names,
    // which the set counts.
    const { incognito, profile } = screen.getByTestId('page').props;
    expect(incognito).toBe(true);
    profiles.push(profile);
    unmount();
  }
  expect(new Set(profiles).size).toBe(2);
});

it('says when a page has loaded', () => {
  const onLoad = jest.fn();
  render(<WebView url={page} onLoad={onLoad} testID="page" />);
  fireEvent(screen.getByTestId('page'), 'loadingFinish', { nativeEvent: { url: page } });
  // `onLoad` waits in a timer in case an error follows, so it is not called until the timers run.
  jest.runOnlyPendingTimers();
  expect(onLoad).toHaveBeenCalledTimes(1);
});
