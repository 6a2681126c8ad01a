/*
 * Opens whole organizer profiles against a simulated backend and host, and checks the events tab
 * by the cards on the screen and the requests that were sent. Upcoming and past events come from
 * the same endpoint, so the helpers tell them apart by status. Scroll position and window size are
 * set by hand, because they decide how many cards get rendered.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AnalyticsClient } from 'attendee-common';
import { METRICS, pass } from 'attendee-common/testing';
import { Dimensions } from 'react-native';
import { host } from 'simulator/host';
import { backend, listedEvents, organizers } from 'simulator/services';
import { openOrganizer } from '../testing';

const EVENTS = 'GET /organizers/:id/events';
const { harbour, openStudio, newcomer } = organizers;
/**
 * The status is "live" for upcoming and "completed" for past events.
 */
const requests = (status: string) => backend.requestsTo(EVENTS).filter(({ data }) => data.status === status);
const cards = () => screen.queryAllByRole('imagebutton');
const comingEventsOf = ({ id }: { id: string }) => listedEvents.filter(event => event.organizer.id === id);

const open = ({ id }: { id: string }) => openOrganizer({ organizer: { id } });

const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('organizer-profile'), {
    nativeEvent: { contentOffset: { y }, layoutMeasurement: { height: 800 } },
  });

const usualWindow = Dimensions.get('window');
const setWindow = (size: { width: number; height: number }) =>
  act(() => Dimensions.set({ window: { ...usualWindow, ...size } }));

// The window's size is global to the tests, so a changed one would alter how many cards the next
// test renders.
afterEach(() => setWindow(usualWindow));

it('reads two pages of upcoming events, and of past events since a month ago', async () => {
  // The past events are asked for from one month before now, so the clock has to stand still:
  // December 26 gives November 26 at the same hour.
  jest.setSystemTime(new Date('2026-12-26T12:00:00Z'));
  await open(harbour);
  const read = (status: string) =>
    requests(status).map(({ data }) => [data.continuation, data['start_date.range_start']]);
  expect(read('live')).toEqual([
    [undefined, undefined],
    ['from-20', undefined],
  ]);
  expect(read('completed')).toEqual([
    [undefined, '2026-11-26T12:00:00Z'],
    ['from-20', '2026-11-26T12:00:00Z'],
  ]);
  // Forty rows of at least 104 take 4160 or more, so the list must be scrolled far down before all
  // are rendered. The other two cards are the preview of past events.
  scrollTo(4000);
  expect(cards()).toHaveLength(40 + 2);
  expect(screen.getByRole('button', { name: 'View all' })).toBeTruthy();
});

it('renders the events that are far down when the user comes near, and keeps them then', async () => {
  const { width, height } = METRICS.frame;
  setWindow({ width, height });
  await open(harbour);
  const atFirst = cards().length;
  expect(atFirst).toBeLessThan(20);
  scrollTo(1000);
  const further = cards().length;
  expect(further).toBeGreaterThan(atFirst);
  // The number of cards may grow but not shrink, neither on the way back to the top nor when width
  // and height change places.
  scrollTo(0);
  expect(cards()).toHaveLength(further);
  setWindow({ width: height, height: width });
  expect(cards()).toHaveLength(further);
});

it('leaves out a record that cannot be read, and lists one without details', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  await open(openStudio);
  scrollTo(4000);
  expect(screen.getByText('To Be Announced')).toBeTruthy();
  // One more for "To Be Announced", and two past events.
  expect(cards()).toHaveLength(comingEventsOf(openStudio).length + 1 + 2);
  expect(JSON.stringify(log.mock.calls)).toContain('Left out of events');
});

it.each([
  ['Open Air', 'Follow Open Air to get notified when they have upcoming events'],
  ['', 'Follow this organizer to get notified when they have upcoming events'],
])('invites to follow "%s" without upcoming events, and keeps the past ones', async (name, invitation) => {
  const pastEvents = [{ id: '1', name: { text: 'Late Jazz' } }];
  // This one answer serves any path: it has the organizer's id and name as well as the events, and
  // only the status decides whether there are any.
  host.override('HTTPClientBridge', 'get', async (_path: string, { status }: { status?: string }) => ({
    id: harbour.id,
    name,
    events: status === 'completed' ? pastEvents : [],
  }));
  await open(harbour);
  expect(screen.getByText('No upcoming events')).toBeTruthy();
  expect(screen.getByText(invitation)).toBeTruthy();
  expect(screen.getByText('Explore past events')).toBeTruthy();
  expect(cards()).toHaveLength(1);
});

it('has no past events without any', async () => {
  await open(newcomer);
  expect(cards()).toHaveLength(comingEventsOf(newcomer).length);
  expect(screen.queryByText('Explore past events')).toBeNull();
});

it('loads the upcoming and the past events again after a failure', async () => {
  // The fault hits both lists, as they share the endpoint. A single press on "Try Again" has to
  // bring both back.
  backend.faults.set(EVENTS, { statusCode: 500 });
  await open(harbour);
  expect(cards()).toHaveLength(0);

  backend.faults.clear();
  fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
  await pass();
  expect(screen.getByText('Upcoming events')).toBeTruthy();
  expect(screen.getByText('Explore past events')).toBeTruthy();
});

it('credits the profile with what is bought after a press on a card', async () => {
  const steps: unknown[] = [];
  jest.spyOn(AnalyticsClient.prototype, 'set').mockImplementation(code => void steps.push(code));
  await open(harbour);
  fireEvent.press(cards()[0] as never);
  steps.push(...host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path));
  // Exactly one code and one navigation are expected, and the path must carry the same code in
  // "aff".
  expect(steps).toEqual([
    'qvesesorganizerprofile',
    expect.stringMatching(/^\/event\?id=\d+&aff=qvesesorganizerprofile$/),
  ]);
});
