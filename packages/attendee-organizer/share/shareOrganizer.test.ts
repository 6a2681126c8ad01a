/*
 * Runs `shareOrganizer` on iOS and Android and checks what is opened and what is tracked. The
 * share sheet is a spy that reports the link as shared, as dismissed or as failed, while the
 * simulated host records the call on Android. Tests that do not call `poseAs` run as iOS.
 */
import { shareSheet } from 'attendee-common';
import { poseAs } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { shareOrganizer } from './shareOrganizer';

const sheet = jest.spyOn(shareSheet, 'open');
/**
 * The slash shows where the id is encoded: the link contains "4%2F7", while the host gets "4/7" as
 * the id.
 */
const organizer = { organizerId: '4/7', organizerName: 'Harbour' };

/**
 * Moves the fake clock on by a minute before it reads, so that events sent with a delay have
 * arrived.
 */
async function tracked() {
  await jest.advanceTimersByTimeAsync(60_000);
  return backend.analytics.events.map(({ event }) => event);
}

/**
 * Both are tracked before the sheet opens, so they come first whatever the outcome.
 */
const started = ['ShareOrganizerAttempt', 'ShareOrganizerButtonClick'];

it.each([
  [true, ['ShareOrganizer', 'ShareOrganizerMethodButtonClick']],
  [false, ['ShareOrganizerDismissed']],
])(
  'shares the link through the sheet of iOS, and reports the outcome (shared: %s)',
  async (shared, outcome) => {
    sheet.mockResolvedValueOnce({ shared });
    await shareOrganizer(organizer);
    expect(sheet).toHaveBeenLastCalledWith({ url: 'https://www.quorvia.example/o/4%2F7?aff=qvdsshios' });
    expect(await tracked()).toEqual([...started, ...outcome]);
  },
);

it('passes on that the sheet has failed, and shares nothing without an id', async () => {
  sheet.mockRejectedValueOnce(new Error('No sheet'));
  await expect(shareOrganizer(organizer)).rejects.toThrow('No sheet');
  await expect(shareOrganizer({ ...organizer, organizerId: '' })).rejects.toThrow('organizerId is required');
  // Two calls, but one set of events: the call without an id throws before anything is tracked.
  expect(await tracked()).toEqual([...started, 'ShareOrganizerFailure']);
});

it('leaves sharing on Android to the host', async () => {
  poseAs('android');
  await shareOrganizer(organizer);
  expect(host.callsOf('OrganizerShareBridge', 'shareOrganizer')).toEqual([
    [
      {
        id: '4/7',
        title: 'Harbour',
        url: 'https://www.quorvia.example/o/4%2F7?aff=qvdsshandroid',
        shareSource: 'org-profile',
        affiliateCode: 'qvdsshandroid',
      },
    ],
  ]);
  // The way through the host is not given `track`, so this package sends no events for it.
  expect(await tracked()).toEqual([]);
});
