import { locales } from 'attendee-common';
import { estimatedRefundDate } from './estimatedRefundDate';
import { formatEventDateTime } from './eventDates';

it('keeps the day at the venue, and shows other days by the zone to which the phone has travelled', () => {
  jest.spyOn(locales, 'timeZone').mockReturnValue('America/Los_Angeles');
  expect(formatEventDateTime({ local: '2025-03-04T19:30' })).toBe('Tue, Mar 4, 2025 · 7:30 PM');
  expect(estimatedRefundDate('2025-03-04T05:00:00Z')).toBe('Thu, Mar 13, 2025');
});
