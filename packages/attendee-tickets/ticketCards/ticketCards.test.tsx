/*
 * Renders the large card inside its touchable and checks what a screen reader is told and what a
 * press sets off. `showCard` signs a person in, sends a built order through the real mapping and
 * returns the button that it finds by its label. The person decides how the label ends: nothing is
 * added for noor, the friends for maya, the invitation for jonas.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { EventFriendsProvider, FriendsGoingProvider } from 'attendee-common';
import { pass, signIn } from 'attendee-common/testing';
import { ThemeProvider } from 'pellucine';
import { host } from 'simulator/host';
import { backend, buildOrder, type Person, people } from 'simulator/services';
import { mapOrderResponseToClientData } from '../data/orders/mapOrderResponseToClientData';
import { TicketsScreen } from '../testing';
import { MainTicketCard } from './MainTicketCard';
import { TicketCardAction } from './TicketCardAction';

jest.spyOn(console, 'log').mockImplementation();

/**
 * 17:30 in UTC is 19:30 in Berlin, which the label gives as 7:30pm.
 */
const start = { utc: '2025-09-14T17:30:00Z', local: '2025-09-14T19:30:00', timezone: 'Europe/Berlin' };

type OrderFields = NonNullable<Parameters<typeof buildOrder>[0]>;

async function showCard(fields: OrderFields, person: Person) {
  await signIn(person);
  const order = mapOrderResponseToClientData(buildOrder(fields));
  render(
    <ThemeProvider>
      <FriendsGoingProvider>
        <EventFriendsProvider eventId={order.event.id} surface="tickets">
          <TicketCardAction order={order} includeSocialGraphIntroA11yLabel>
            <MainTicketCard order={order} orderType="upcoming" />
          </TicketCardAction>
        </EventFriendsProvider>
      </FriendsGoingProvider>
    </ThemeProvider>,
    { wrapper: TicketsScreen },
  );
  // Gives what loads after mounting time to arrive, since the friends are part of the label.
  await pass();
  return screen.getByRole('button', { name: /Festival/ });
}

const { noor, maya, jonas } = people;
const nowhere = { utc: '', local: '', timezone: '' };

// The first pattern is anchored at both ends and fixes the whole label; the others check only
// their own piece. `/7:30pm, Harbour/` proves that no count stands between time and title.
it.each<[string, Person, OrderFields, RegExp]>([
  [
    'the event',
    noor,
    {},
    /^September 14, 2025, 7:30pm, 1 ticket, Harbour Lights Festival, Pier Nine · Hamburg$/,
  ],
  ['open questions', noor, { is_pending_order_form: true }, /Hamburg, Info needed$/],
  ['the friends who go', maya, {}, /Hamburg, 5 friends going$/],
  ['the way to find friends', jonas, {}, /Hamburg, See if friends are going$/],
  ['no count without a code to scan', noor, { attendees: [{ barcodes: [] }] }, /7:30pm, Harbour/],
  ['that a date is missing', noor, { event: { start: nowhere } }, /^Date unavailable, Time unavailable, 1/],
])('names %s in its label', async (_what, person, fields, label) => {
  // The case's own event fields are spread last, so a case can replace the usual start.
  const card = await showCard({ ...fields, event: { start, ...fields.event } }, person);
  expect(card).toHaveProp('accessibilityLabel', expect.stringMatching(label));
});

it('leads to the ticket, and reports the press', async () => {
  // The slashes and dots in the id show that it is encoded before it enters the path.
  fireEvent.press(await showCard({ id: '7/../8', is_pending_order_form: true }, maya));
  // Gives delayed reports time to arrive before they are read below.
  await pass(11_000);
  expect(host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path)).toEqual([
    '/TicketDetails?order_id=7%2F..%2F8&needsAdditionalInfo=true',
  ]);
  expect(host.callsOf('StatsigClientBridge', 'logEvent')).toEqual([
    [
      'All',
      'All',
      'Click',
      'Event Card',
      expect.objectContaining({ numberOfFriends: '5', Screen: 'MyTickets' }),
    ],
  ]);
  expect(backend.analytics.named('MyTicketClicked')).toEqual([
    expect.objectContaining({ numberOfFriends: '5', 'Logged In': 'true' }),
  ]);
});
