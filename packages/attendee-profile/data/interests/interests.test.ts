/*
 * Covers the catalogue and the user's own tags, from request to the form the screens use. Most
 * tests run against the simulated backend, whose faults and page size they set; where a test needs
 * an exact response, it replaces `fetch` or `platformApi.get` instead. Each test starts with maya
 * signed in, and the mocks are restored after it.
 */
import { platformApi } from 'attendee-common';
import { pass } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import { fetchLocalizedInterests, transformInterests } from './interestCatalogue';
import { fetchUserInterests, toUserInterests, updateUserInterestsApi } from './userInterests';

let log: jest.SpyInstance;
beforeEach(() => {
  // Keeps the expected error logs out of the output, and lets the last test check what was logged.
  log = jest.spyOn(console, 'log').mockImplementation();
  host.signIn(people.maya);
});
afterEach(() => jest.restoreAllMocks());

it('groups the catalogue by category, in its own order', () => {
  const subcategory = (id: string, parent: string, name = parent) => ({
    id,
    name_localized: id,
    parent_category: { id: parent, name_localized: name },
  });
  // The third entry names category 103 differently. The later name wins, while the category keeps
  // its first place.
  const subcategories = [subcategory('a', '103'), subcategory('b', '110'), subcategory('c', '103', 'Musik')];
  expect(transformInterests({ subcategories })).toEqual([
    { id: '103', name: 'Musik', subcategories: ['a', 'c'].map(id => ({ id, name: id })) },
    { id: '110', name: '110', subcategories: [{ id: 'b', name: 'b' }] },
  ]);
});

it('reports why the catalogue cannot be read', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('', { status: 503, statusText: 'Busy' }));
  await expect(fetchLocalizedInterests()).rejects.toThrow('Failed to fetch data: Busy');
});

it('takes a catalogue that comes after 20 seconds', async () => {
  backend.faults.set('GET /api/v3/subcategories', 'hang');
  // Not awaited yet, because the request has to be under way while the 20 seconds pass and until
  // the fault is cleared.
  const catalogue = fetchLocalizedInterests();
  await pass(20_000);
  backend.faults.clear();
  expect((await catalogue).subcategories).not.toEqual([]);
});

it('leaves out a subcategory that cannot be read', async () => {
  const music = { id: 103, name_localized: 'Music' };
  const subcategories = [
    { id: 3007, name_localized: 'Folk', parent_category: music },
    { id: 3008, name_localized: null, parent_category: music },
    { id: 3009, name_localized: 'Indie', parent_category: null },
  ];
  // A plain object is enough here: `fetchCatalogue` reads only `ok` and `json` from a successful
  // response.
  const respondWith = (body: unknown) =>
    jest.spyOn(globalThis, 'fetch').mockResolvedValue({ ok: true, json: async () => body } as Response);
  respondWith({ subcategories });
  expect(transformInterests(await fetchLocalizedInterests())).toEqual([
    { id: '103', name: 'Music', subcategories: [{ id: '3007', name: 'Folk' }] },
  ]);
  // Without the first entry no readable one is left. That must fail, since an empty catalogue
  // would look like a valid answer.
  respondWith({ subcategories: subcategories.slice(1) });
  await expect(fetchLocalizedInterests()).rejects.toThrow('None of the subcategories can be read');
});

it("reads all pages of the user's tags, also those that the onboarding has saved", async () => {
  // The saved tag comes third, so with two tags to a page it is found only by following the
  // continuation.
  await updateUserInterestsApi({ action: 'save', tags: ['103'] });
  backend.interests.maxPageSize = 2;
  expect(toUserInterests(await fetchUserInterests())).toEqual([
    { id: '3002', name: 'Blues & Jazz' },
    { id: '10003', name: 'Food' },
    { id: '103', name: 'Music' },
  ]);
  // The app still asks for 100 tags a page. The second request must carry the continuation from
  // the first response.
  expect(backend.requestsTo('GET /destination/users/me/tags').map(({ data }) => data)).toEqual([
    { page_size: '100' },
    { page_size: '100', continuation: 'from-2' },
  ]);
});

it('leaves out a tag that cannot be read, also when it stands alone on the last page', async () => {
  jest
    .spyOn(platformApi, 'get')
    .mockResolvedValueOnce({
      tags: [{ tag: 'a/1', display_name: 'Folk' }],
      pagination: { continuation: '2' },
    })
    .mockResolvedValueOnce({ tags: [{ tag: null }], pagination: {} });
  // The id is what follows the last slash of the tag, so 'a/1' becomes '1'.
  expect(toUserInterests(await fetchUserInterests())).toEqual([{ id: '1', name: 'Folk' }]);
});

it('fails when the platform refuses', async () => {
  backend.faults.set('GET /destination/users/me/tags', { statusCode: 403 });
  await expect(fetchUserInterests()).rejects.toMatchObject({ status: 403 });
  expect(log).toHaveBeenCalledWith('Error fetching interests: ', [expect.anything()]);
});
