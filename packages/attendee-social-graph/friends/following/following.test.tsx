/*
 * Tests the following tab through the rendered screen against the simulated backend: its rows and
 * confirmation sheet, the enlarged picture, the loading of the list and the notice about contacts.
 * Hanging requests expose what the app shows on its own, before or without an answer. The
 * platform, the font scale and the permission are faked per test, since the layout and the notice
 * depend on them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { permissions } from 'attendee-common';
import { pass, poseAs, recordAnalytics, tap } from 'attendee-common/testing';
import { Image } from 'react-native';
import { backend, members, people } from 'simulator/services';
import { setContactsPermission } from '../../onboarding/testing';
import { API, isListed, mountFriends, openFriends, press, returnToForeground, rowOf } from '../../testing';

const { hana, kenji, ines, priya, oskar } = members;

let analytics: ReturnType<typeof recordAnalytics>;
beforeEach(() => {
  analytics = recordAnalytics();
});
// A mocked permission or `Image.prefetch` would otherwise carry over into the next test.
afterEach(() => jest.restoreAllMocks());

describe('the rows', () => {
  it('show a request at once, and the suggestion again when it fails', async () => {
    await openFriends();
    // The request gets no answer, so "Request sent" below can only come from the app's own early
    // update.
    backend.faults.set(`PUT ${API}/relationships`, 'hang');
    await press(`Follow, ${hana.name}`);
    expect(rowOf(hana).getByText('Request sent')).toBeVisible();
    expect(screen.getByText('Request sent.')).toBeOnTheScreen();

    // The backend goes offline before the fault is cleared; in the other order the held request
    // would succeed once released.
    backend.online = false;
    backend.faults.clear();
    await pass(500);
    expect(rowOf(hana).getByText('Follow')).toBeVisible();
    expect(screen.getByText('Failed to follow user. Please try again.')).toBeOnTheScreen();
    expect(analytics.names).toContain('FollowFriendFailed');
  });

  it.each([
    [`Follow, ${hana.name}`, 'PUT', 'FollowFriendClick'],
    ['Unfollow', 'DELETE', 'UnfollowFollowingSuccess'],
  ])('send one request for two presses on "%s" in the same frame', async (name, method, event) => {
    await openFriends();
    // "Unfollow" is in the sheet, which has to be open before the button can be found.
    if (name === 'Unfollow') await press(`Following, ${kenji.name}`);
    const button = screen.getByRole('button', { name });
    // No render happens between the two presses, so `isDisabled` can't stop the second. The
    // handler itself has to refuse it.
    act(() => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    await pass(500);
    expect(backend.requestsTo(`${method} ${API}/relationships`)).toHaveLength(1);
    expect(analytics.names.filter(tracked => tracked === event)).toHaveLength(1);
  });

  it("don't open the sheet that withdraws a request with the double tap that sends it", async () => {
    await openFriends();
    tap(screen.getByRole('button', { name: `Follow, ${hana.name}` }));
    // The first try comes 350 ms after the follow and is ignored. The second, 450 ms later and so
    // 800 ms after it, opens the sheet.
    for (const [interval, isOpen] of [
      [350, false],
      [450, true],
    ] as const) {
      await pass(interval);
      // The button has its new name already, so it is the shield and not a missing button that
      // stops the early tap.
      tap(screen.getByRole('button', { name: `Request sent, ${hana.name}` }));
      expect(screen.queryByRole('button', { name: 'Cancel request' }) !== null).toBe(isOpen);
    }
  });

  it('unfollow only after the confirmation', async () => {
    await openFriends();
    await press(`Following, ${kenji.name}`);
    // Dismisses the sheet without its "Cancel" button; the list of events below shows that this is
    // tracked as a cancellation too.
    await press('Close');
    expect(backend.requestsTo(`DELETE ${API}`)).toEqual([]);

    await press(`Following, ${kenji.name}`);
    await press('Unfollow');
    expect(screen.getByText('No longer following Kenji Watanabe.')).toBeOnTheScreen();
    expect(screen.getByRole('tab', { name: 'Following (4)' })).toBeVisible();
    expect(backend.relationships.find(people.maya.id, kenji.id)).toBeUndefined();
    // The order matters: opened, cancelled, opened, confirmed. No cancellation follows the
    // confirmation, although that closes the sheet as well.
    expect(analytics.names.filter(name => name.includes('Unfollow'))).toEqual([
      'RequestUnfollowFollowing',
      'UnfollowFollowingCancel',
      'RequestUnfollowFollowing',
      'UnfollowFollowingSuccess',
    ]);
  });

  it('keep a request whose withdrawal failed', async () => {
    await openFriends();
    // With loading stuck, the row can only come back through the app's own rollback.
    backend.faults.set(`GET ${API}`, 'hang');
    backend.faults.set(`DELETE ${API}`, { status: 400 });
    await press(`Request sent, ${ines.name}`);
    await press('Cancel request');
    expect(screen.getByText('Failed to unfollow user. Please try again.')).toBeOnTheScreen();
    expect(rowOf(ines).getByText('Request sent')).toBeVisible();
  });

  it.each([
    ['ios', true],
    ['android', false],
  ] as const)('at font scale 1.25 on %s have labels: %s', async (platform, hasLabel) => {
    poseAs(platform);
    await openFriends({ fontScale: 1.25 });
    // `queryByText` finds visible text only, whereas the press below goes by the accessible name,
    // which the icon on Android has too.
    expect(rowOf(ines).queryByText('Request sent') !== null).toBe(hasLabel);
    await press(`Request sent, ${ines.name}`);
    expect(screen.getByRole('button', { name: 'Cancel request' })).toBeOnTheScreen();
  });
});

describe('the enlarged picture', () => {
  it('has a spinner until it has loaded, and needs a picture', async () => {
    jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
    await openFriends();
    // Priya has no picture, so there is nothing to enlarge and no button for it.
    expect(rowOf(priya).queryByRole('button', { name: /picture/ })).toBeNull();
    await press(/picture/, rowOf(hana));
    expect(screen.getByTestId('enlarged-picture-spinner')).toBeOnTheScreen();
    // No image really loads in a test, so the event that ends the spinner is fired by hand.
    fireEvent(screen.getByTestId('enlarged-picture'), 'load');
    expect(screen.queryByTestId('enlarged-picture-spinner')).toBeNull();

    fireEvent.press(screen.getByLabelText('Expanded Profile picture'));
    await pass(500);
    expect(screen.queryByLabelText('Expanded Profile picture')).toBeNull();
  });

  it('has no spinner after a failed prefetch', async () => {
    jest.spyOn(Image, 'prefetch').mockRejectedValue(new Error('gone'));
    await openFriends();
    await press(/picture/, rowOf(hana));
    // The picture still opens after the failure; only the spinner is left out, as it might
    // otherwise never end.
    expect(screen.getByLabelText('Expanded Profile picture')).toBeOnTheScreen();
    expect(screen.queryByTestId('enlarged-picture-spinner')).toBeNull();
  });
});

it('offers all suggestions from the fifth on', async () => {
  await openFriends();
  expect(screen.queryByText(/See all/)).toBeNull();
  screen.unmount();

  // Four suggestions fit in the list and need no link. Oskar's number among Maya's contacts makes
  // him the fifth, which the next opening of the screen loads.
  backend.socialGraph.state.contacts[people.maya.id]?.push(oskar.phoneNumber);
  await openFriends();
  await press('See all (5)');
  expect(screen.getByText('We found 5 of your friends')).toBeOnTheScreen();
});

it('keeps the list when a refresh fails', async () => {
  await openFriends();
  backend.faults.set(`GET ${API}`, { status: 500 });
  // There is no pull gesture in a test, so the callback of the refresh control is called directly.
  screen.getByTestId('following-list').props.refreshControl.props.onRefresh();
  await pass(10_000);
  // The first load and the refresh make two, so a third request shows that the failed refresh was
  // tried again before the app gave up.
  expect(backend.requestsTo(`GET ${API}/relationships/follow/out`).length).toBeGreaterThan(2);
  expect(isListed(hana)).toBe(true);
  expect(screen.queryByRole('button', { name: 'Try Again' })).toBeNull();
});

it.each([
  ['at once', 0],
  ['after five seconds', 5000],
])('shows a list that comes %s once it knows what stands above it, or two seconds later', async (_, wait) => {
  const list = `GET ${API}/relationships/follow/out`;
  // Without an answer about the phone number it stays unknown whether the contacts notice belongs
  // above the list.
  backend.faults.set(`GET ${API}/phonenumber`, 'hang');
  backend.faults.set(list, 'hang');
  await openFriends();
  await pass(wait);
  backend.faults.clear(list);
  await pass(10);
  expect(screen.getByRole('progressbar', { name: 'Loading' })).toBeOnTheScreen();
  expect(isListed(hana)).toBe(false);
  // The two seconds count from the arrival of the list, not from the opening of the screen: a list
  // that comes after 5000 ms is still hidden 10 ms later and shows by 7010 ms.
  await pass(2000);
  expect(isListed(hana)).toBe(true);
});

it("shows the loaded list at once on the next visit, also when the service doesn't respond", async () => {
  jest.spyOn(permissions, 'check').mockResolvedValue('denied');
  await openFriends();
  screen.unmount();
  // This holds up the phone number as well as the lists, so both the rows and the notice must come
  // from what the first visit learned.
  backend.faults.set(`GET ${API}`, 'hang');
  await mountFriends();
  expect(isListed(hana)).toBe(true);
  expect(screen.getByText("We can't access your contacts")).toBeVisible();
});

describe('without access to the contacts', () => {
  const notice = () => screen.queryByText("We can't access your contacts");

  it('asks once per mount on Android, and follows the settings', async () => {
    poseAs('android');
    const check = jest.spyOn(permissions, 'check').mockResolvedValue('denied');
    const request = jest.spyOn(permissions, 'request').mockResolvedValue('denied');
    await openFriends();
    await returnToForeground();
    // Asking takes the app out of the foreground and back, so a request on each return would never
    // come to an end.
    expect(request).toHaveBeenCalledTimes(1);
    expect(notice()).toBeVisible();

    // Stands for a change made in the settings, which the app finds when it checks again on its
    // return.
    check.mockResolvedValue('granted');
    await returnToForeground();
    expect(notice()).toBeNull();
  });

  it('says so no longer once the user has granted it in the onboarding', async () => {
    setContactsPermission('denied');
    await openFriends();
    expect(notice()).toBeVisible();
    // The app doesn't come back from the background here, so the notice has to learn of the
    // permission from the onboarding.
    setContactsPermission('granted');
    await press('Find friends');
    await press('Find friends');
    await pass(10_000);
    await press('Close');
    expect(notice()).toBeNull();
  });

  it.each([
    ['ios', 'denied', 'request'],
    ['ios', 'blocked', 'openSettings'],
    ['android', 'denied', 'openSettings'],
  ] as const)('on %s with "%s" the button leads to %s', async (platform, status, expected) => {
    poseAs(platform);
    jest.spyOn(permissions, 'check').mockResolvedValue(status);
    const calls: string[] = [];
    jest.spyOn(permissions, 'request').mockImplementation(async () => {
      calls.push('request');
      return status;
    });
    jest.spyOn(permissions, 'openSettings').mockImplementation(async () => void calls.push('openSettings'));
    await openFriends();
    // On Android the automatic request is in `calls` already. With one call before the press,
    // `slice(1)` leaves just "openSettings".
    const before = calls.length;
    await press('Change permissions');
    expect(calls.slice(before)).toEqual([expected]);
  });

  it('says and asks nothing until the phone number is verified', async () => {
    poseAs('android');
    const request = jest.spyOn(permissions, 'request');
    // Nobody has a verified number now. The spy on `request` only watches and replaces nothing
    // with a result.
    backend.socialGraph.state.phones = {};
    await openFriends();
    expect(notice()).toBeNull();
    expect(request).not.toHaveBeenCalled();
  });
});
