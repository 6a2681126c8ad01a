/*
 * Runs the share button's handler against a simulated host and checks what reaches the share
 * sheet, the analytics and the experiment service. The share sheet is a spy whose answer each iOS
 * test chooses, while Android goes through the host's own bridge. Every scenario records the
 * press; only a completed share on iOS adds a second record.
 */
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { type ShareResult, shareSheet } from '../../device/shareSheet';
import { poseAs } from '../../testing';
import { onShareHandler } from './onShareHandler';

const sheet = jest.spyOn(shareSheet, 'open');
const consoleError = jest.spyOn(console, 'error');
const event = {
  id: '12',
  title: 'Late Jazz',
  eventUrl: 'https://quorvia.test/e/12',
  trackingCategory: 'home-feed',
  venue: 'Boiler House',
  dateTime: 'Fri, 10:30 PM',
  trackEventBaseVars: { customMetadata: { eventPosition: '3' }, eventMetadata: { id: '12' } },
};
/**
 * The analytics record of the press alone. It carries eventPosition, which the record of a
 * completed share lacks, because that one replaces the custom metadata.
 */
const pressed = { category: 'Native App', event_id: '12', eventPosition: '3' };

/** Answers what was told to the analytics and to the experiment service. */
async function share(changes: object = {}) {
  // The handler returns no promise to wait for, so the fake clock is moved on until the sharing
  // and its reports have run.
  onShareHandler({ ...event, ...changes });
  await jest.advanceTimersByTimeAsync(10_000);
  return {
    analytics: backend.analytics.named('Share'),
    experiments: host
      .callsOf('StatsigClientBridge', 'logEvent')
      .map(([category, area, action, object]) => [category, area, action, object].join()),
  };
}

// Both spies are shared by all tests, so calls and answers of one test must not leak into the
// next.
beforeEach(() => {
  sheet.mockReset();
  consoleError.mockReset();
});

it.each([
  ['com.apple.UIKit.activity.SendEmail', 'Email'],
  ['com.example.notes', 'Other'],
  [undefined, 'Other'],
])('counts a share on iOS with %s as %s', async (activityType, ShareMethod) => {
  host.signIn({ id: '7', name: 'Maya', token: 'token' });
  sheet.mockResolvedValue({ shared: true, activityType });
  expect(await share()).toEqual({
    analytics: [pressed, { category: 'Native App', event_id: '12', ShareMethod }],
    experiments: ['All,All,Click,Share Event', 'All,All,Success,Share Event'],
  });
  // A signed-in user adds "sg" to the link, ahead of "aff".
  expect(sheet).toHaveBeenCalledWith({ url: 'https://quorvia.test/e/12?sg=encrypted-7&aff=nbkcyaoxc' });
});

// Nobody is signed in here, so the link carries "aff" alone. Dismissal is a normal answer and logs
// nothing, while a rejected sheet is logged once.
it.each<[string, () => Promise<ShareResult>, string[]]>([
  ['dismissed', async () => ({ shared: false }), []],
  ['failed', () => Promise.reject(new Error('No such app')), ['Share failed with error:']],
])('reports only the press of a share that was %s', async (_how, answer, errors) => {
  sheet.mockImplementation(answer);
  expect(await share()).toEqual({ analytics: [pressed], experiments: ['All,All,Click,Share Event'] });
  expect(sheet).toHaveBeenCalledWith({ url: 'https://quorvia.test/e/12?aff=nbkcyaoxc' });
  expect(consoleError.mock.calls.map(([text]) => text)).toEqual(errors);
});

// The user's name is fetched before the sheet opens, so its failure ends the share. The second
// share stops even earlier, at the missing link. Both presses still count, hence two records.
it('opens no sheet when the host fails to name the user, and none without a link', async () => {
  host.override('UserProfileBridge', 'getUserEncryptedId', () => Promise.reject(new Error('No profile')));
  await share();
  expect(consoleError).toHaveBeenCalledWith('Error sharing:', expect.any(Error));
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  expect((await share({ eventUrl: undefined })).analytics).toEqual([pressed, pressed]);
  expect(sheet).not.toHaveBeenCalled();
});

// The host gets the plain link, without "sg" or "aff", and no success is recorded, since its
// answer isn't used.
it('leaves sharing on Android to the host', async () => {
  poseAs('android');
  expect((await share()).analytics).toEqual([pressed]);
  expect(host.callsOf('EventShareBridge', 'shareEvent')).toEqual([
    [
      {
        id: '12',
        title: 'Late Jazz',
        shareSource: 'home-feed',
        url: 'https://quorvia.test/e/12',
        venue: 'Boiler House',
        displayDateTime: 'Fri, 10:30 PM',
        isSuggested: false,
      },
    ],
  ]);
});
