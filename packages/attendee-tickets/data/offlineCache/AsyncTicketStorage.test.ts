/*
 * Checks the saved orders against the phone's storage as the simulator provides it. Entries are
 * written either through `cache` or as raw text under their literal key, so a change of key or
 * stored form shows up here even if reading and writing still agree with each other. The tests
 * cover which entries count as absent, how far one user's keys reach, and what a failed write logs
 * and throws.
 */
import { storage } from 'attendee-common';
import { host } from 'simulator/host';
import { buildOrder } from 'simulator/services';
import { mapOrderResponseToClientData } from '../orders/mapOrderResponseToClientData';
import { AsyncTicketStorage } from './AsyncTicketStorage';

const cache = new AsyncTicketStorage();
const order = (id: string) => mapOrderResponseToClientData(buildOrder({ id }));
/**
 * Builds the stored text by hand, so that a test can choose a schema version or payload that
 * `saveOrder` would not write.
 */
const entry = (schemaVersion: number, payload: unknown = order('1')) =>
  JSON.stringify({ metadata: { schemaVersion, createdAt: 1, lastValidatedAt: 1 }, payload });

const log = jest.spyOn(console, 'log');
const refusal = new Error('disk full');

beforeEach(() => {
  // The clock stands at 5000 when an order is saved, which gives the timestamps and ages below
  // their exact values.
  jest.setSystemTime(5000);
  log.mockReset();
});

/**
 * The attributes are not the first argument alone but part of it, so the tests match on a subset
 * of this object.
 */
const lastReport = () => host.callsOf('DevTrackerBridge', 'logAction').at(-1)?.[0];

it('keeps an order in the form that earlier and later versions read', async () => {
  const kept = order('71');
  await cache.saveOrder('12', kept);
  expect(await storage.get('offlineTickets:v1:12:71')).toBe(
    JSON.stringify({
      metadata: { schemaVersion: 1, createdAt: 5000, lastValidatedAt: 5000 },
      payload: kept,
    }),
  );
  // Read two seconds after saving: 7000 - 5000 gives the `cacheAgeMs` of 2000.
  jest.setSystemTime(7000);
  expect(await cache.getOrder('12', '71')).toEqual(kept);
  expect(lastReport()).toMatchObject({
    attributes: {
      OFFLINE_STORAGE_PREFIX: 'offlineTickets',
      cacheHit: true,
      createdAt: 5000,
      cacheAgeMs: 2000,
    },
  });
});

it("lists a user's orders, and nothing of another whose id begins alike", async () => {
  await cache.saveOrders('12', [order('71'), order('72')]);
  await cache.saveOrders('123', [order('73')]);
  await cache.saveOrdersPagination('12', 'past', { has_more_items: true, continuation: 'next' });
  const ids = (await cache.getAllOrders('12')).map(({ id }) => id);
  expect(ids.sort()).toEqual(['71', '72']);
  // User 1 has saved nothing, though the ids 12 and 123 both begin with 1; the colon after the id
  // in the key keeps them apart.
  expect(await cache.getAllOrders('1')).toEqual([]);
  expect(await cache.getOrdersPagination('12', 'past')).toEqual({
    has_more_items: true,
    continuation: 'next',
  });
  expect(await cache.getOrdersPagination('12', 'upcoming')).toBeNull();
});

it.each([
  ['of another schema version', entry(2)],
  ['without its order', entry(1, null)],
  ['without its event', entry(1, { ...order('1'), event: undefined })],
  ['whose attendees are no list', entry(1, { ...order('1'), attendees: 7 })],
  ['without its metadata', '{"payload":{}}'],
  ['that is damaged', '{"metadata":'],
])('finds nothing in an entry %s, and leaves it', async (_case, text) => {
  await storage.multiSet([['offlineTickets:v1:12:1', text]]);
  // A good order beside the bad entry shows that `getAllOrders` skips the one and still returns
  // the other.
  await cache.saveOrder('12', order('71'));
  expect(await cache.getOrder('12', '1')).toBeNull();
  expect(lastReport()).toMatchObject({ attributes: { cacheHit: false } });
  expect((await cache.getAllOrders('12')).map(({ id }) => id)).toEqual(['71']);
  // Reading must not delete what it can't use: the text stays as it was.
  expect(await storage.get('offlineTickets:v1:12:1')).toBe(text);
});

it('keeps the ticket of an entry with a displayed field of the wrong type', async () => {
  const saved = order('1');
  await storage.set('offlineTickets:v1:12:1', entry(1, { ...saved, event: { ...saved.event, title: {} } }));
  // Only the title is lost and becomes empty; the rest of the order comes back as saved.
  expect(await cache.getOrder('12', '1')).toEqual({ ...saved, event: { ...saved.event, title: '' } });
});

describe('an entry with a damaged ticket', () => {
  const [good, other] = mapOrderResponseToClientData(buildOrder({ id: '1', attendees: [{}, {}] })).attendees;
  // The barcode is a number instead of a text, which spoils this attendee and not the order around
  // it.
  const damaged = { ...other, barcodes: [{ barcode: 7 }] };
  const read = async (...attendees: unknown[]) => {
    await storage.set('offlineTickets:v1:12:1', entry(1, { ...order('1'), attendees }));
    return (await cache.getOrder('12', '1'))?.attendees;
  };

  it('still opens with the others', async () => expect(await read(damaged, good, null)).toEqual([good]));

  it('counts as absent when no other gets anybody in', async () => {
    // Undefined means that `getOrder` gave null for the whole order. A cancelled ticket doesn't
    // save it either, as the next case shows.
    expect(await read(damaged)).toBeUndefined();
    expect(await read(damaged, { ...good, cancelled: true })).toBeUndefined();
  });
});

it('removes single orders, and at the end everything of one user in every version', async () => {
  await cache.saveOrders('a.b', [order('71'), order('72')]);
  await cache.saveOrdersPagination('a.b', 'upcoming', { has_more_items: false });
  // The first key must go although its version is 3. The other two must stay: 'axb' would match if
  // the dot in 'a.b' were taken as a wildcard, 'a.bc' if the id were not closed by its colon.
  await storage.multiSet([
    ['offlineTickets:v3:a.b:71', 'newer'],
    ['offlineTickets:v1:axb:71', 'of another'],
    ['offlineTickets:v1:a.bc:71', 'of another'],
  ]);
  await cache.removeOrders('a.b', ['71']);
  expect((await cache.getAllOrders('a.b')).map(({ id }) => id)).toEqual(['72']);
  await cache.clearUserCache('a.b');
  expect((await storage.getAllKeys()).sort()).toEqual([
    'offlineTickets:v1:a.bc:71',
    'offlineTickets:v1:axb:71',
  ]);
});

it('tries a failed write once more', async () => {
  // Only the first write fails; the second goes through to the real storage.
  const write = jest.spyOn(storage, 'multiSet').mockRejectedValueOnce(refusal);
  await cache.saveOrders('12', [order('71')]);
  expect(await cache.getOrder('12', '71')).not.toBeNull();
  expect(log.mock.calls).toEqual([
    ['Logger', ['Retrying for userId 12, orders: 1, attempts left: 1', refusal]],
  ]);

  // Now both attempts fail, so the caller gets the storage's own error and the last log line names
  // the key.
  write.mockRejectedValue(refusal);
  await expect(cache.saveOrder('12', order('72'))).rejects.toBe(refusal);
  expect(log).toHaveBeenLastCalledWith('Logger', [
    'Failed to set for offlineTickets:v1:12:72, error: Error: disk full',
  ]);
  write.mockRestore();
});
