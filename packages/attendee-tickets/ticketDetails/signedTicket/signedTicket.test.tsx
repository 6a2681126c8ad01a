/*
 * Renders the signed ticket page and plays the part of the web view: `goTo` asks the `mayOpen`
 * prop about an address, and the tests call `onLoad`, `onError` and `onMessage` themselves. What
 * the app does in answer is read from the mocked `navigation` and from the calls that the
 * simulated host has recorded. Mocks, host and address are set up before the page is rendered.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { WebView, type WebViewProps } from 'attendee-common';
import { pass, poseAs, signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, orderIds, people } from 'simulator/services';
import { TicketsScreen } from '../../testing';
import { LoggedOutWebViewTicket } from './LoggedOutWebViewTicket';
import { signedTicketAddress } from './signedTicketAddress';

const orderId = orderIds.threeTickets;
/**
 * The slash and the plus make the raw and the encoded signature differ (`a%2Fsecret%2Bone`), while
 * the word between them stays the same in both.
 */
const sig = 'a/secret+one';
const url = signedTicketAddress({ environment: 'qa', orderId, sig }) as string;
/**
 * `canGoBack` answers false, as for a ticket that a link has opened with no screen below it.
 */
const navigation = { popTo: jest.fn(), replaceParams: jest.fn(), canGoBack: () => false };

beforeEach(() => {
  // `navigation` is shared by the whole file, so calls from an earlier test would break the
  // `not.toHaveBeenCalled` checks.
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
});

afterEach(() => jest.restoreAllMocks());

async function openPage() {
  render(<LoggedOutWebViewTicket url={url} orderId={orderId} navigation={navigation as never} />, {
    wrapper: TicketsScreen,
  });
  await pass();
}

/**
 * Looked up anew at each call, so the handlers belong to the latest render. It throws once the
 * error screen has replaced the web view.
 */
const page = () => screen.UNSAFE_getByType(WebView).props as Required<WebViewProps>;
async function goTo(requested: string) {
  return act(async () => page().mayOpen(requested));
}
const logged = () => host.callsOf('DevTrackerBridge', 'logAction').map(([action]) => action);

it('builds the address of the page, and none for a link that has no page', () => {
  expect(url).toBe(
    `https://www.qa.quorvia.example/mytickets/${orderId}/?sig=a%2Fsecret%2Bone&platform=mobile_ios&__view=embedded`,
  );
  poseAs('android');
  expect(signedTicketAddress({ environment: 'qa', orderId, sig })).toContain('&platform=mobile_android&');
  // Both ids come with a signature, so `undefined` can only be the result of the `catch`.
  for (const id of ['', '..']) {
    expect(signedTicketAddress({ environment: 'qa', orderId: id, sig })).toBeUndefined();
  }
  expect(signedTicketAddress({ environment: 'qa', orderId, sig: undefined })).toBeUndefined();
});

// The flag's key ends in `ios`, yet it has to work on Android too, hence the run on both
// platforms.
it.each(['ios', 'android'] as const)(
  'names the %s app to the page, and the new sign-in where that is switched on',
  async platform => {
    poseAs(platform);
    host.state.featureFlags.enable_auth0_mobile_login_ios = true;
    await openPage();
    expect(page()).toMatchObject({
      url: `${url}&enable_auth0_mobile_login=true`,
      headers: {
        'X-Quorvia-App': 'attendee-app',
        'X-Quorvia-Flow': 'logged-out-ticket-access',
        'X-Quorvia-Client': platform,
      },
    });
  },
);

it('lets a signed-out user sign in to the app instead of the page, and drops the signature', async () => {
  await openPage();
  expect(await goTo('https://www.qa.quorvia.example/mytickets/help')).toBe(true);
  expect(navigation.replaceParams).not.toHaveBeenCalled();
  expect(await goTo('https://www.qa.quorvia.example/signin/?next=1')).toBe(false);
  expect(host.callsOf('NativeNavigation', 'navigateTo')).toMatchObject([['/signin']]);
  expect(navigation.replaceParams.mock.calls).toEqual([[{ order_id: orderId }]]);
});

// The pattern stops at the ampersand, so `next=1` stays out of the sentence. Without a recipient,
// `unknown` takes its place.
it.each([
  ['recipient=m%2A%2Aa@example.com&next=1', 'sign in with m%2A%2Aa@example.com to view'],
  ['next=1', 'sign in with unknown to view'],
])('tells a signed-in user whose tickets these are (%s)', async (query, told) => {
  await signIn(people.jonas);
  await openPage();
  await goTo(`https://www.qa.quorvia.example/signin/?${query}`);
  expect(screen.getByText('Your tickets are safe')).toBeOnTheScreen();
  expect(screen.getByText(new RegExp(told))).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Sign out' })).toBeOnTheScreen();
  expect(navigation.replaceParams).not.toHaveBeenCalled();
});

it('leads on from the tickets of another account, also when a link has opened them alone', async () => {
  await signIn(people.jonas);
  await openPage();
  await goTo('https://www.qa.quorvia.example/signin/');
  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  expect(navigation.popTo).toHaveBeenCalledWith('MyTickets');

  // The other account is kept in state, so the error screen outlasts the sign-out. `Try again`
  // exists from then on, because `retry` is passed to signed-out users only.
  await signOut();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await pass();
  expect(host.callsOf('NativeNavigation', 'navigateTo')).toMatchObject([['/signin']]);
});

it('keeps the signature out of logs and analytics', async () => {
  await openPage();
  page().onLoad();
  page().onError(`No answer from ${url}`);
  // One text for each form that is blanked out: as it stands in the address, encoded once more,
  // and decoded. The first contains `error` and is therefore logged as `webViewError`, the others
  // as `webViewMessage`.
  for (const text of [`error at ${url}`, `shown: ${encodeURIComponent(url)}`, `{"sig":"${sig}"}`]) {
    page().onMessage(text, url);
  }
  await goTo(
    `https://www.qa.quorvia.example/signin/?sig=${encodeURIComponent(sig)}&recipient=m***a@example.com`,
  );
  await pass(60_000);

  const pageUrl = `https://www.qa.quorvia.example/mytickets/${orderId}/`;
  expect(logged()).toMatchObject([
    { label: 'webViewLoaded', attributes: { url: pageUrl } },
    { label: 'webViewLoadError', attributes: { url: pageUrl } },
    { label: 'webViewError', attributes: { url: pageUrl } },
    { label: 'webViewMessage', attributes: { url: pageUrl } },
    { label: 'webViewMessage', attributes: { url: pageUrl } },
    { label: 'webViewSigninRedirect', attributes: { loggedIn: false, maskedEmail: 'm***a@example.com' } },
  ]);
  expect(backend.analytics.events.map(({ event }) => event)).toEqual(
    expect.arrayContaining(['LotaWebViewLoaded', 'LotaWebViewLoadError', 'LotaWebViewSigninRedirect']),
  );
  // `secret` survives every encoding unchanged, so a single search finds the signature in whatever
  // form it leaks.
  expect(JSON.stringify([logged(), backend.analytics.events])).not.toMatch(/secret/);
});
