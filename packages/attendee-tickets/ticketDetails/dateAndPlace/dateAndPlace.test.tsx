/*
 * Checks the times, the calendar record and the rendered card against one simulated order. The
 * order passes through the real mapping first, and each case then overrides just the event fields
 * it is about.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { t } from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import { host } from 'simulator/host';
import { buildOrder } from 'simulator/services';
import type { ClientEvent } from '../../data/orders/ClientOrder';
import { mapOrderResponseToClientData } from '../../data/orders/mapOrderResponseToClientData';
import { calendarEventRecord } from './Calendar';
import { getEventTimesForDisplay } from './getEventTimesForDisplay';
import { TicketCardSections } from './TicketCardSections';

/**
 * Berlin is two hours ahead of UTC on this day, so a text built from the wrong field would show
 * 5:00pm in place of 7:00pm.
 */
const times = {
  start: { utc: '2025-09-14T17:00:00Z', local: '2025-09-14T19:00:00', timezone: 'Europe/Berlin' },
  end: { utc: '2025-09-14T20:30:00Z', local: '2025-09-14T22:30:00', timezone: 'Europe/Berlin' },
};
const order = mapOrderResponseToClientData(buildOrder({ event: times }));
const { event } = order;
/**
 * Door times come in UTC alone and are shown in the start's time zone: 16:30 becomes 6:30pm.
 */
const doorsAt = (doorTime: string) => ({
  musicProperties: { doorTime, ageRestriction: null, presentedBy: null, resourceUri: null },
});

it.each<[string, Partial<ClientEvent>, string[]]>([
  ['start and end', {}, ['7:00pm', '10:30pm']],
  ['the doors as well', doorsAt('2025-09-14T16:30:00Z'), ['Check-in: 6:30pm', '7:00pm', '10:30pm']],
  ['no doors that cannot be read', doorsAt('soon'), ['7:00pm', '10:30pm']],
  ['nothing that is hidden', { hideStartDate: true, hideEndDate: true }, ['', '']],
])('shows %s', (_, fields, lines) => {
  // Hidden times stay in the list as empty texts, because the card finds the end by its place. An
  // unreadable door time adds no entry at all.
  expect(getEventTimesForDisplay({ ...event, ...fields }, times.start, false, t)).toEqual(lines);
});

// The address wins over the online link, and the fixed text comes last.
it('gives the calendar a place, whatever the event has of one', () => {
  const nowhere = { ...event, localizedAddressDisplay: null };
  expect(calendarEventRecord(event).venue).toBe('Am Kai 9, Hamburg, HH');
  expect(calendarEventRecord({ ...nowhere, digitalContentUrl: 'https://a.example' }).venue).toBe(
    'https://a.example',
  );
  expect(calendarEventRecord(nowhere).venue).toBe('Not defined');
});

it('gives the calendar the start as the end of an event that has none', () => {
  const record = buildOrder({ event: times, created: '2025-08-01T10:00:00Z' });
  // The end is taken from the response before it is mapped, so the mapping is tested along with
  // the record.
  Object.assign(record.event ?? {}, { end: undefined });
  expect(calendarEventRecord(mapOrderResponseToClientData(record).event).end).toBe(times.start.utc);
  expect(calendarEventRecord(event).end).toBe(times.end.utc);
});

/**
 * Renders the card with some event fields replaced; the date prop stays the original start.
 */
const show = (fields: Partial<ClientEvent>, shouldHideInSharedImage = false) =>
  render(
    <ThemeProvider>
      <TicketCardSections
        date={event.start}
        isOnlineEvent={false}
        orderDetail={{ ...order, event: { ...event, ...fields } }}
        shouldHideInSharedImage={shouldHideInSharedImage}
      />
    </ThemeProvider>,
  );

// Each further call of show renders another card with its own fields.
it('leaves out what is hidden or leads nowhere', () => {
  show({ hideStartDate: true, hideEndDate: true });
  expect(screen.queryByText('Date and time')).toBeNull();
  expect(screen.getByText('Location')).toBeOnTheScreen();

  show({ hideStartDate: true, venueName: '' });
  expect(screen.getByText('Date and time')).toBeOnTheScreen();
  expect(screen.getByText('10:30pm')).toBeOnTheScreen();
  expect(screen.queryAllByRole('link')).toEqual([]);

  show({}, true);
  expect(screen.queryAllByRole('link')).toEqual([]);

  // An end on 1 August for a start on 14 September is not shown, so a single text holds the year.
  show({ end: { utc: '2025-08-01T10:00:00Z', local: '2025-08-01T10:00:00Z', timezone: 'UTC' } });
  expect(screen.getAllByText(/2025/)).toHaveLength(1);
});

it('asks for the calendar once for a double press, and stays as it is when the host has none', async () => {
  host.override('CalendarBridge', 'schedule', () => Promise.reject(new Error('No calendar')));
  jest.spyOn(console, 'log').mockImplementation();
  show({});
  fireEvent.press(screen.getByText('Add to calendar'));
  fireEvent.press(screen.getByText('Add to calendar'));
  // Gives the rejected promise time to settle before the card is looked at.
  await jest.advanceTimersByTimeAsync(10);
  expect(host.callsOf('CalendarBridge', 'schedule')).toHaveLength(1);
  expect(screen.getByText('Add to calendar')).toBeOnTheScreen();
});
