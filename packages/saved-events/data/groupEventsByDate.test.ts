/*
 * Checks how events are put into days and how days disappear once their bookmarks are gone. The
 * bare import of pipe has to stay, since groupEventsByDate calls that method on its list.
 */
import '../pipe';
import type { DestinationEvent } from './DestinationEvent';
import { type DayGroups, groupEventsByDate, removeRecentlyRemoved } from './groupEventsByDate';

/**
 * Splits a start such as 2024-05-03T20:00 into the date 2024-05-03 and the time 20:00.
 */
const event = (
  quorvia_event_id: string,
  start: string,
  timezone = 'America/Los_Angeles',
): DestinationEvent => ({
  quorvia_event_id,
  start_date: start.slice(0, 10),
  start_time: start.slice(11),
  timezone,
});

const idsByDay = (groups: DayGroups) =>
  Object.entries(groups).map(([day, events]) => `${day}: ${events.map(({ id }) => id.organicId).join(' ')}`);

it('puts the soonest event first, and keeps the events of a day together', () => {
  const groups = groupEventsByDate([
    event('later', '2024-05-04T20:00'),
    event('next year', '2025-05-03T09:00'),
    // Also a Friday.
    event('in six years', '2030-05-03T09:00'),
    event('New York', '2024-05-03T20:00', 'America/New_York'),
    // Earlier than New York as an instant, although a day later on its own clock.
    event('Tokyo', '2024-05-04T01:00', 'Asia/Tokyo'),
    { name: 'no id', start_date: '2024-05-03', start_time: '10:00', timezone: 'UTC' },
    { quorvia_event_id: 'undated' },
    event('unreadable', '2024-13-40Tnoon'),
  ]);
  // Tokyo's start is 16:00 UTC on May 3 and New York's is midnight UTC after it, so Saturday's
  // group opens before Friday's. The first label is matched by its end alone, as the day of
  // instant 0 depends on the device's zone.
  expect(idsByDay(groups)).toEqual([
    expect.stringMatching(/: undated unreadable$/),
    'Saturday, May 4: Tokyo later',
    'Friday, May 3: New York',
    'Saturday, May 3: next year',
    'Friday, May 3, 2030: in six years',
  ]);
  expect(idsByDay(removeRecentlyRemoved(['later', 'next year'], groups))).toEqual([
    'Saturday, May 4: later',
    'Saturday, May 3: next year',
  ]);
});
