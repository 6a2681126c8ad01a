/*
 * Checks the pure functions behind ticket sharing: the picture's file name, its format and address
 * for the share sheet, and the text invitation. The invitation is tested on one event that has
 * passed through the real order mapping, with single fields changed for each case.
 */
import { locales, t } from 'attendee-common';
import { buildOrder } from 'simulator/services';
import { mapOrderResponseToClientData } from '../../data/orders/mapOrderResponseToClientData';
import { buildTicketShareFilename } from './buildTicketShareFilename';
import { buildTicketImageShareOptions, getTicketShareCaptureResultType } from './ticketPicture';
import { ticketShareText } from './ticketShareText';

// `sanitized` compares with the trimmed title, so outer spaces alone do not count as a change.
// `...` loses all its dots and falls back to the plain name, and a `.PNG` already in the title is
// cut before the extension is added.
it.each([
  [undefined, 'Quorvia-ticket.png', false],
  ['...', 'Quorvia-ticket.png', true],
  ['Late Jazz', 'Quorvia-ticket-Late Jazz.png', false],
  ['  Who: me?  ', 'Quorvia-ticket-Who- me-.png', true],
  ['a/../b\\c\n"d" <e>|f%*', 'Quorvia-ticket-a-..-b-c -d- -e--f--.png', true],
  ['Poster.PNG', 'Quorvia-ticket-Poster.png', true],
])('names the picture of %j safely', (title, filename, sanitized) => {
  expect(buildTicketShareFilename(title)).toEqual({ filename, sanitized });
});

it('keeps the name of the picture short', () => {
  // 80 characters less 4 for `.png` leave 76; the prefix takes 15 of them, so 61 remain for the
  // title.
  expect(buildTicketShareFilename('x'.repeat(200)).filename).toMatch(/^Quorvia-ticket-x{61}\.png$/);
});

// Versions come as numbers or as texts. `unknown` parses to NaN, which is not 16, and Android 16
// must not be taken for iOS 16.
it.each([
  ['ios', 16, 'tmpfile'],
  ['ios', '16.7.2', 'tmpfile'],
  ['ios', '17.1', 'base64'],
  ['ios', 'unknown', 'base64'],
  ['android', 16, 'base64'],
])('captures on %s %s as %s', (platform, version, kind) => {
  expect(getTicketShareCaptureResultType(platform, version)).toBe(kind);
});

it.each([
  ['tmpfile', '/tmp/a.png', 'file:///tmp/a.png'],
  ['tmpfile', 'file:///tmp/a.png', 'file:///tmp/a.png'],
  ['base64', 'iVBO', 'data:image/png;base64,iVBO'],
] as const)('hands a %s to the share sheet (%s)', (kind, picture, url) => {
  expect(buildTicketImageShareOptions(picture, kind, 'Jazz')).toMatchObject({ title: 'Share via', url });
});

const times = {
  start: { utc: '2025-09-14T17:00:00Z', local: '2025-09-14T19:00:00', timezone: 'Europe/Berlin' },
  end: { utc: '2025-09-14T20:30:00Z', local: '2025-09-14T22:30:00', timezone: 'Europe/Berlin' },
};
const { event } = mapOrderResponseToClientData(
  buildOrder({ event: { ...times, url: 'https://q.example/e' } }),
);

it('invites to a place, and to an event without one', () => {
  expect(ticketShareText(event, t)).toEqual({
    title: 'Harbour Lights Festival @ Pier Nine',
    message:
      'Join me for an amazing event at Pier Nine \n\nHarbour Lights Festival \nSeptember 14, 2025 - From 7pm to 10:30pm \nAm Kai 9, Hamburg, HH \n\nhttps://q.example/e',
  });
  // `venueName` is still set here; the missing address alone removes it from title and message.
  expect(ticketShareText({ ...event, localizedAddressDisplay: null }, t)).toEqual({
    title: 'Harbour Lights Festival',
    message:
      'Join me for an amazing event \n\nHarbour Lights Festival \nSeptember 14, 2025 - From 7pm to 10:30pm \n\nhttps://q.example/e',
  });
});

// The event starts at 17:00 UTC, which is 1pm in New York and 10:30pm in Kolkata. With no zone
// from the phone, the event's own counts: 7pm in Berlin.
it.each([
  ['America/New_York', 'From 1pm to 4:30pm (GMT-4)'],
  ['Asia/Kolkata', 'From 10:30pm to 2am (GMT+5:30)'],
  ['UTC', 'From 5pm to 8:30pm (GMT+0)'],
  ['', 'From 7pm to 10:30pm (GMT+2)'],
])('says by which clock an online event starts, on a phone in "%s"', (zone, hours) => {
  const phone = jest.spyOn(locales, 'timeZone').mockReturnValue(zone);
  const { message } = ticketShareText({ ...event, isOnlineEvent: true }, t);
  expect(message).toContain(`September 14, 2025 - ${hours} \n`);
  phone.mockRestore();
});

it('tells no date that the organizer hides', () => {
  const withoutStart = ticketShareText({ ...event, hideStartDate: true }, t).message;
  // The hours share a line with the date and go with it, so the address follows the title
  // directly.
  expect(withoutStart).toContain('\n\nHarbour Lights Festival \nAm Kai 9');
});

it.each([
  ['is hidden', { hideEndDate: true }],
  // The order's date stands in for it.
  ['does not exist', { end: { utc: '2025-08-01T10:00:00Z', local: '', timezone: 'UTC' } }],
])('names no end where it %s', (_, fields) => {
  // An end on 1 August lies before the start on 14 September and must not appear as a `to` after
  // `From 7pm`.
  const { message } = ticketShareText({ ...event, ...fields }, t);
  expect(message).toContain('\nSeptember 14, 2025 - From 7pm \nAm Kai 9');
});
