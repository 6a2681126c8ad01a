/*
 * Tests the announcement through the whole Discover feature against a simulated host, and the
 * slide sizes directly. openAnnouncement makes the announcement due, brings Discover into focus
 * and returns a function that swipes by sending scroll events. The tests then compare the buttons
 * and dots with the calls that reached the host and the analytics.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { analyticsClient } from 'attendee-common';
import { pass, signIn } from 'attendee-common/testing';
import { Dimensions } from 'react-native';
import { host } from 'simulator/host';
import { people } from 'simulator/services';
import { focusDiscover, openDiscover, trackedEvents } from '../testing';
import { getImageHeight, scaleFont } from './slideMetrics';

async function openAnnouncement() {
  host.state.canShowAnnouncement = true;
  await openDiscover();
  // The host repeats it for the new screen.
  await focusDiscover(true);
  const { width } = Dimensions.get('window');
  const slides = screen.getByTestId('announcement-slides');
  const size = { width, height: 600 };
  // Nothing is laid out natively in a test, so the list is told its viewport and content size; it
  // needs both to work out which slide is visible.
  fireEvent(slides, 'layout', { nativeEvent: { layout: { x: 0, y: 0, ...size } } });
  fireEvent(slides, 'contentSizeChange', width * 3, 600);
  // Outlasts the 100 ms delay of the focus hook, so the first slide's view is already reported
  // when a test goes on.
  await pass(200);

  // Accepts fractions, to stop between slides: at a width of 400, page 0.45 means an offset of
  // 180.
  return async function scrollToPage(page: number) {
    const contentSize = { ...size, width: width * 3 };
    fireEvent.scroll(slides, {
      nativeEvent: { contentOffset: { x: page * width, y: 0 }, layoutMeasurement: size, contentSize },
    });
    await pass(200);
  };
}

const hostPaths = () => host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path);
const dismissals = () => host.callsOf('InAppAnnouncementBridge', 'setAnnouncementShown');

it.each([
  ['Sign up / Sign in', undefined, '/signin', 'LoginAttempt'],
  ['Explore now', people.maya, '/home', 'ExploreNow'],
])('"%s" closes the announcement and then leads on', async (name, user, path, event) => {
  // Has to come before opening, because the screen takes the flag from its route parameters.
  if (user) await signIn(user);
  const scrollToPage = await openAnnouncement();
  await scrollToPage(1);
  fireEvent.press(screen.getByRole('button', { name }));
  expect(dismissals()).toHaveLength(1);
  await pass(500);
  // Time alone does not release the link; it follows only when the Discover screen beneath reports
  // that it has appeared.
  expect(hostPaths()).toEqual([]);
  fireEvent(screen.getByText('Find things to do'), 'appear');
  expect(hostPaths()).toEqual([path]);

  expect(await trackedEvents(event)).toMatchObject([{ Screen: 'SocialGraphMarketing' }]);
  // Checked again after awaiting the events, so that a late second navigation would show.
  expect(hostPaths()).toEqual([path]);
  expect(screen.queryByText(name)).toBeNull();
  expect(await trackedEvents('ModalCancel')).toEqual([]);
});

it('waits until nothing of the host covers Discover, and addresses whoever has signed in there', async () => {
  host.state.canShowAnnouncement = true;
  await openDiscover({}, { hasFocus: false });
  // Signing in between opening and focus shows that the flag is read when the screen is opened,
  // not when Discover starts.
  await signIn(people.maya);
  expect(screen.queryByTestId('announcement-slides')).toBeNull();
  await focusDiscover(true);
  expect(screen.getByRole('button', { name: 'Explore now' })).toBeOnTheScreen();
});

it('counts a slide once it covers most of the list, and reports the slide on which it is closed', async () => {
  const scrollToPage = await openAnnouncement();
  // Set up after opening, so the view of the first slide is not counted.
  const screenView = jest.spyOn(analyticsClient, 'sendScreenView');
  await scrollToPage(0.45);
  expect(screen.getByTestId('current-slide-0')).toBeTruthy();
  expect(screenView).not.toHaveBeenCalled();

  await scrollToPage(2);
  expect(screen.getByTestId('current-slide-2')).toBeTruthy();
  // One view comes from the swipe handler, the other from the delayed focus hook; both fall within
  // the 200 ms wait.
  expect(screenView.mock.calls.map(([name]) => name)).toEqual(['JubrelMarketing', 'JubrelMarketing']);

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(await trackedEvents('ModalCancel')).toMatchObject([{ Screen: 'JubrelMarketing' }]);
  expect(dismissals()).toHaveLength(1);
  expect(hostPaths()).toEqual([]);
});

// The first window hits the upper limits: 0.95 × 32 rounds to 30, and 0.48 × 844 to 405. In the
// second, width decides the fonts, as 32 × 280 / 320 = 28 exceeds 32 × 0.8, about 26; the image
// gets 0.4 × 500 = 200.
it.each([
  [{ width: 390, height: 844, scale: 3, fontScale: 1.3 }, 30, 14, 405],
  [{ width: 280, height: 500, scale: 1, fontScale: 0.8 }, 28, 13, 200],
])('sizes a slide for %j', (window, title, subtitle, image) => {
  expect([scaleFont(32, window), scaleFont(15, window), getImageHeight(window)]).toEqual([
    title,
    subtitle,
    image,
  ]);
});
