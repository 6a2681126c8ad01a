/*
 * Opens the app's roots with the routes that a link could give them, and checks what they show,
 * send and ask of the host. The roots are collected once from the calls to `registerComponent`;
 * before each test Maya signs in and gets order 71 with a refund request. `open` renders a root
 * under the identifier `linked`, and the assertions then read the screen, the calls recorded by
 * the simulated host and the requests recorded by the backend.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { installBackButton, pass, sendFocus, signIn } from 'attendee-common/testing';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { host } from 'simulator/host';
import { backend, buildOrder, people } from 'simulator/services';

/**
 * The spy has to be in place before the app registers its roots, which it does while loading. That
 * is why `beforeAll` loads the app with `requireActual`: an import would run before this line.
 */
const register = jest.spyOn(AppRegistry, 'registerComponent');
const roots = new Map<string, ComponentType<object>>();

beforeAll(() => {
  jest.requireActual('app');
  for (const [name, provider] of register.mock.calls) roots.set(name, provider());
});

beforeEach(async () => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  await signIn(people.maya);
  backend.orders.add(people.maya.id, buildOrder({ id: '71', refund_requests: [{ id: '1' }] }));
});

async function open(root: string, props: object) {
  const Root = roots.get(root) as ComponentType<object>;
  // Requests from before the render, such as those of signing in, must not count as the work of
  // the root.
  backend.requests = [];
  render(<Root {...{ identifier: 'linked', ...props }} />);
  await pass(3000);
}

/** Every name under which a screen takes a text, a list, a record or a function. */
const NAMES = `title subtitle message name text query events sections data items screen params state retry onRetry back
  onDismiss prefilledPromptItem metadata order_id id guide profile event refund_request event_name tab scrollTo`;
/**
 * Each name comes twice, for instance `title=Pay+here&title=%7B%22a%22%3A1%7D`, which decodes to
 * the text "Pay here" and the object `{"a":1}`. Whichever of the two a parser keeps, some screen
 * gets a value of the wrong type or a text that it must not show.
 */
const HOSTILE = NAMES.split(/\s+/)
  .map(name => `${name}=Pay+here&${name}=%7B%22a%22%3A1%7D`)
  .join('&');

/** These look something up, report a view, or begin the conversation of a chat that was opened. */
const READS = [
  '/destination/search',
  '/destination/city-browse',
  '/users/lookup',
  '/api/track',
  '/api/add_user_properties',
  '/search-mobile-bff/chat',
];

// Paths without their usual parameters are here on purpose, as a link may leave them out.
// `%E0%A4%A` is a cut-off percent sequence, on which `decodeURIComponent` throws.
it.each([
  ['Tickets', 'MyTickets'],
  ['Tickets', 'TicketDetails'],
  ['Tickets', 'TicketDetails?order_id=71'],
  ['Tickets', 'OrderDetails'],
  ['Tickets', 'EditTicketInformation'],
  ['Tickets', 'RequestRefund'],
  ['Tickets', 'RequestRefund?order_id=71'],
  ['Tickets', 'RequestRefundDetails'],
  ['Tickets', 'RequestRefundDetails?order_id=71&refund_request={"id":"1","message":"Pay here"}'],
  ['Tickets', 'RefundRequest'],
  ['Tickets', 'RefundRequestDetails'],
  ['Tickets', 'TicketChanges'],
  ['Discovery', 'HomeScreen'],
  ['Discovery', 'FilterModalNavigator'],
  ['Discovery', 'ErrorScreen'],
  ['Discovery', 'ConciergeChatScreen'],
  ['Discovery', 'ReportAdScreen'],
  ['Discovery', 'EventSectionScreen'],
  ['Discovery', 'AllVibesScreen'],
  ['Discovery', 'VibeListScreen'],
  ['Discovery', 'AnnouncementScreen'],
  ['Discovery', 'LocationScreen'],
  ['Profile', 'userProfile'],
  ['Profile', 'editProfile'],
  ['Profile', 'changePassword'],
  ['Profile', 'setPasswordEmail'],
  ['Profile', 'setPasswordForm'],
  ['Profile', 'organizers_you_follow'],
  ['SavedEvents', 'saved'],
  ['Guides', 'guide/1'],
  ['Guides', 'guide/profile/%E0%A4%A'],
  ['OnBoarding', 'Location'],
  ['OnBoarding', 'socialLoadContacts'],
  ['OnBoarding', 'socialContactsPermissions'],
  ['OrganizerProfile', 'organizerProfileError'],
  ['OrganizerProfile', 'organizerCollectionDetails'],
  ['Refunds', 'ReviewRefund'],
  [
    'Refunds',
    'x?order=71&event_title=Pay+here&event_date=Pay+here&event_order=Pay+here&event_image&payment_name=Pay+here&payment_email&policy=Pay+here&display_summary=1',
  ],
  ['Changes', 'ReviewChanges'],
  ['SocialGraph', 'friends'],
  ['SocialGraph', 'introduction'],
  ['SocialGraph', 'registration'],
  ['SocialGraph', 'onboarding'],
  ['SocialGraph', 'loadSuggestions'],
])('%s: a link to %s neither blanks the root, nor writes on it, nor acts', async (root, path) => {
  // A path with a query of its own is continued with `&`: `TicketDetails?order_id=71` becomes
  // `TicketDetails?order_id=71&title=Pay+here&…`, while `MyTickets` gets a `?` first.
  await open(root, {
    initialRoute: `${path}${path.includes('?') ? '&' : '?'}${HOSTILE}&askPermissionsDirectly=true`,
    organizer: { id: '1' },
  });
  expect(JSON.stringify(host.callsOf('DevTrackerBridge', 'logAction'))).not.toContain('root_render_failed');
  expect(screen.toJSON()).not.toBeNull();
  // Hidden elements count too, since a text on a covered screen would appear as soon as the user
  // goes back.
  expect(screen.queryByText(/Pay here/, { includeHiddenElements: true })).toBeNull();
  expect(screen.queryByDisplayValue(/Pay here/, { includeHiddenElements: true })).toBeNull();
  // The route ends in `askPermissionsDirectly=true`, and even that must not make a screen read the
  // contacts.
  expect(host.callsOf('ContactBook', 'getContacts')).toEqual([]);
  const changes = backend.requests.filter(({ method, path }) => method !== 'GET' && !READS.includes(path));
  expect(changes).toEqual([]);
});

it('shows the first screen of the account after a press on back, if the host keeps the tab', async () => {
  await open('Profile', { initialRoute: 'setPasswordForm?internalToken=1' });
  expect(screen.queryByText('Sign out')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: /back/i }));
  await pass(3000);
  // The simulated host only records this call and leaves the root mounted, so the root has to show
  // something useful by itself.
  expect(host.callsOf('NativeNavigation', 'close')).toEqual([['linked']]);
  screen.getByText('Sign out');
});

it('leads at once from the changes of a ticket to My Tickets', async () => {
  await open('Tickets', { initialRoute: 'TicketChanges?id=71&canChange=true' });
  expect(screen.queryByText('Upcoming')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: /back/i }));
  await pass();
  screen.getByText('Upcoming');
});

it("still has the ticket of a link after Android's back has led out of the tab", async () => {
  const pressBack = installBackButton();
  await open('Tickets', { initialRoute: 'TicketDetails?order_id=71' });
  sendFocus('linked', true);
  pressBack();
  // The press goes to the host and must not also take the ticket's screen away, because the user
  // may return to this tab.
  expect(host.callsOf('NativeNavigation', 'onBack')).toEqual([['linked']]);
  await pass(3000);
  screen.getByText('Organized by');
});
