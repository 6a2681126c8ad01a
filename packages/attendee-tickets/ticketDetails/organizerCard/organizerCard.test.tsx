/*
 * Draws the organizer card inside its real navigation and follow providers, against a simulated
 * host and backend, and checks what appears, what the host is asked and what is tracked. The later
 * tables call the formatting functions directly, without drawing. Tests set faults and overrides
 * before the step that should meet them, since a request or bridge call meets whatever is in place
 * when it is made.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FollowOrganizersProvider, MixedNavigationContainer, t } from 'attendee-common';
import { pass } from 'attendee-common/testing';
import { ThemeProvider } from 'pellucine';
import { host } from 'simulator/host';
import { backend, organizers, people } from 'simulator/services';
import { formatFollowers, formatHostingTime, formatOrganizerData } from './formatOrganizerData';
import { OrganizerProfileCard } from './OrganizerProfileCard';

const Stack = createNativeStackNavigator();
const { harbour, openStudio } = organizers;

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  host.signIn(people.maya);
});

/**
 * The event id holds an ampersand on purpose, to show that it is escaped in the path to the
 * message. The closing pass lets the first requests settle before a test looks at the card.
 */
async function open(organizerId?: string) {
  render(
    <ThemeProvider>
      <MixedNavigationContainer identifier="tickets">
        <FollowOrganizersProvider identifier="tickets">
          <Stack.Navigator>
            <Stack.Screen name="TicketDetails">
              {() => <OrganizerProfileCard organizerId={organizerId} eventId="5&6" />}
            </Stack.Screen>
          </Stack.Navigator>
        </FollowOrganizersProvider>
      </MixedNavigationContainer>
    </ThemeProvider>,
  );
  await pass();
}

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass();
}

/**
 * Moves the fake clock on by a minute before reading, so that events sent with a delay are in the
 * list. It needs fake timers.
 */
async function trackedEvents() {
  await jest.advanceTimersByTimeAsync(60_000);
  return backend.analytics.events.map(({ event }) => event);
}

/**
 * Failed requests show on the card only as gaps, so the tests read their labels from the log.
 * Labels without the Error ending are dropped.
 */
const failures = () =>
  host
    .callsOf('DevTrackerBridge', 'logAction')
    .map(([action]) => (action as { label: string }).label)
    .filter(label => label.endsWith('Error'));

it('introduces the organizer, and leads to the profile and to a message', async () => {
  await open(harbour.id);
  for (const text of [harbour.name, '12.5k', '148', '6 years']) screen.getByText(text);
  expect(failures()).toEqual([]);

  await press('Organizer');
  await press('Contact');
  // An ampersand left as it is would end the eventId parameter after the 5, hence 5%266.
  expect(host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path)).toEqual([
    `/organizer?id=${harbour.id}`,
    `/contact_organizer?id=${harbour.id}&eventId=5%266`,
  ]);
  // Both buttons were pressed, but only the one for the message leaves an event.
  expect(await trackedEvents()).toEqual(['ContactOrganizerAttempt']);
});

it('does without a badge, and without figures', async () => {
  // The quality service knows organizers by an internal id, which here is the public one divided
  // by 1007.
  backend.faults.set(`GET /api/v3/creator-quality-signal/organizer/${Number(openStudio.id) / 1007}`, {
    status: 500,
  });
  await open(openStudio.id);
  for (const text of [openStudio.name, '1.2k']) screen.getByText(text);
  // The two dashes are the number of events and the hosting time, both read from the signals. Name
  // and followers come from the profile, which still loads.
  expect(screen.getAllByText('-')).toHaveLength(2);
  // The requests run side by side, so the labels are sorted to make their order irrelevant.
  expect(failures().sort()).toEqual(['fetchQualitySignalsError', 'fetchVerificationBadgeError']);
});

it('follows the organizer, and is back where it was when the host refuses', async () => {
  await open(harbour.id);
  await press('Follow');
  expect(host.state.followedOrganizers).toEqual([harbour.id]);
  expect(host.callsOf('FollowOrganizersBridge', 'addFollowedOrganizer')).toEqual([
    [harbour.id, 'ticket-details', 'tickets'],
  ]);

  // Set only after the follow has gone through, so that the refusal meets the unfollow alone.
  host.override('FollowOrganizersBridge', 'removeFollowedOrganizer', () => Promise.reject(new Error('no')));
  await press('Following');
  screen.getByRole('button', { name: 'Following', disabled: false });
  expect(await trackedEvents()).toEqual([
    'FollowOrganizerClick',
    'FollowOrganizerSuccessful',
    'UnfollowOrganizerClick',
    'FollowOrganizerFailure',
  ]);
});

it('takes no second press while the first is under way', async () => {
  // A promise that never settles keeps the first press under way. The button already reads
  // Following by then, and pressing it must not send a removal.
  host.override('FollowOrganizersBridge', 'addFollowedOrganizer', () => new Promise(() => {}));
  await open(harbour.id);
  await press('Follow');
  await press('Following');
  expect(host.callsOf('FollowOrganizersBridge', 'removeFollowedOrganizer')).toEqual([]);
});

it('lets the user follow an organizer whose profile takes long to load', async () => {
  // The button starts out disabled while the profile hangs, and has to be usable once 15 seconds
  // have passed, still without a profile.
  backend.faults.set('GET /organizers', 'hang');
  await open(organizers.longTable.id);
  screen.getByRole('button', { name: 'Follow', disabled: true });
  await pass(15_000);
  await press('Follow');
  expect(host.state.followedOrganizers).toEqual([organizers.longTable.id]);
});

// With no id the query is not enabled, so not even a failed request may appear in the list.
it('asks for nobody without an organizer', async () => {
  await open(undefined);
  await press('Follow');
  expect(backend.requests).toEqual([]);
  expect(host.callsOf('FollowOrganizersBridge', 'addFollowedOrganizer')).toEqual([]);
});

// The edges matter here: 999 stays a number, 1000 is the first to be shortened, and millions are
// still written in thousands.
it.each([
  [undefined, '-'],
  [0, '-'],
  [999, 999],
  [1000, '1.0k'],
  [1250, '1.3k'],
  [2_500_000, '2500.0k'],
])('writes %s followers as %s', (count, text) => {
  expect(formatFollowers(count)).toBe(text);
});

// Years are rounded up: 12 months make one year, while 13 already count as two.
it.each([
  [undefined, '-'],
  [1, '1 month'],
  [11, '11 months'],
  [12, '1 year'],
  [13, '2 years'],
  [24, '2 years'],
])('writes %s months on the platform as %s', (months, text) => {
  expect(formatHostingTime(t, months)).toBe(text);
});

// The rows cover the text null in place of a name, values of the wrong type, and real nulls. Badge
// and signals are null as well, as they are after failed requests.
it.each([
  { name: 'null' },
  { name: { text: 'Studio' }, logo: { url: {} }, follow_status: { num_followers: 'many' } },
  { name: null, logo: null, follow_status: null },
])('shows nothing of what it cannot read in %j', organizer => {
  expect(formatOrganizerData(organizer, null, null, t)).toMatchObject({
    name: '',
    logoUrl: undefined,
    numberOfFollowers: '-',
  });
});

it('names every button while the organizer cannot be loaded', async () => {
  backend.online = false;
  await open('404');
  // A button whose name holds no letter or digit is missing from the first count but not from the
  // second, so the two differ.
  expect(screen.getAllByRole('button', { name: /\w/ }).length).toBe(screen.getAllByRole('button').length);
});
