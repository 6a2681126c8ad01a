/*
 * Checks what sharing a collection hands to the share sheet or the host, and which analytics
 * actions it sends. Both the sheet and the sending are spied on, and each iOS case sets the
 * sheet's outcome itself. Android is chosen by posing as it, and the last cases use addresses that
 * must be refused.
 */
import { AnalyticsClient, shareSheet } from 'attendee-common';
import { poseAs } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { shareCollection } from './shareCollection';

const sheet = jest.spyOn(shareSheet, 'open');
const sent = jest.spyOn(AnalyticsClient.prototype, 'sendEvent').mockImplementation();
const collection = {
  collectionId: '7',
  collectionName: 'Last Season',
  collectionAbsoluteUrl: 'https://quorvia.example/cc/7?aff=other&lang=en',
};

beforeEach(() => {
  // The reset also drops the outcome that the last case set. The analytics spy is merely cleared,
  // as it has to keep its empty implementation.
  sheet.mockReset();
  sent.mockClear();
});

it.each([
  ['shared', { shared: true }, ['ShareCollection', 'ShareCollectionMethodButtonClick']],
  ['dismissed', { shared: false }, ['ShareCollectionDismissed']],
  ['failed', undefined, ['ShareCollectionFailure']],
])('credits the link on iOS, and reports when it was %s', async (_outcome, result, reported) => {
  if (result) sheet.mockResolvedValue(result);
  else sheet.mockRejectedValue(new Error('No sheet'));
  // Not awaited yet, so that the failing case can expect the rejection: a failure is reported and
  // still reaches the caller.
  const sharing = shareCollection(collection);
  if (result) await sharing;
  else await expect(sharing).rejects.toThrow('No sheet');

  // The code replaces the value 'other' that the address came with, and the lang parameter stays.
  expect(sheet).toHaveBeenCalledWith({ url: 'https://quorvia.example/cc/7?aff=qvdsshios&lang=en' });
  expect(sent.mock.calls.map(([{ action }]) => action)).toEqual([
    'ShareCollectionAttempt',
    'ShareCollectionButtonClick',
    ...reported,
  ]);
});

it('leaves the link to the host on Android', async () => {
  poseAs('android');
  await shareCollection(collection);
  // The address goes out unchanged, still with 'aff=other', and the code travels beside it.
  expect(host.callsOf('CollectionShareBridge', 'shareCollection')).toEqual([
    [
      expect.objectContaining({
        id: '7',
        title: 'Last Season',
        url: collection.collectionAbsoluteUrl,
        affiliateCode: 'qvdsshandroid',
      }),
    ],
  ]);
  expect(sent).not.toHaveBeenCalled();
});

// A path alone has no host and can't be parsed without a base. The refusal comes before the sheet
// opens or an attempt is reported.
it.each([undefined, '', '/cc/7', 'not a link'])('shares nothing for the address %j', async url => {
  await expect(shareCollection({ ...collection, collectionAbsoluteUrl: url })).rejects.toThrow(
    'Invalid data provided to share collection',
  );
  expect(sheet).not.toHaveBeenCalled();
  expect(sent).not.toHaveBeenCalled();
});
