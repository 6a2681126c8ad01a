/*
 * Checks the three readers of platform data against damaged, repeated and incomplete answers. One
 * catalogue test runs against the simulated backend to see the real requests, while the others
 * replace fetch or the client's methods with fixed answers. The spies are removed after each test,
 * so no fixed answer reaches the next one.
 */
import { HTTPClient } from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { signIn } from 'attendee-common/testing';
import { backend, people } from 'simulator/services';
import { fetchAllInterests } from './fetchAllInterests';
import { fetchSuggestedOrganizers } from './fetchSuggestedOrganizers';
import { getLocationFromIP } from './getLocationFromIP';

beforeEach(() => {
  // The readers log what they leave out and what fails, which these tests bring about on purpose.
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

describe('the catalogue', () => {
  // Each call of fetch gets the same Response object, whose body can be read only once. It
  // therefore serves a single request, and a second page needs an answer of its own.
  const answerWith = (body: unknown) =>
    jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json(body) as never);

  it('is read page by page, with the token', async () => {
    await signIn(people.noor);
    const interests = await fetchAllInterests();
    const requests = backend.requestsTo('GET /api/v3/categories');
    expect(requests.length).toBeGreaterThan(1);
    expect(requests[0]).toMatchObject({
      host: settings.webHosts.prod,
      headers: { authorization: `Bearer ${people.noor.token}` },
      data: { page_size: '50' },
    });
    // The ids run from 101 to 120, followed by 199, so the order of the catalogue is checked too.
    expect(interests.map(({ id }) => id)).toEqual([
      ...Array.from({ length: 20 }, (_, index) => String(101 + index)),
      '199',
    ]);
  });

  it('leaves a damaged and a repeated category out', async () => {
    const music = { id: '103', name: 'Music', name_localized: 'Musik' };
    // The first entry lacks a name, the second isn't a record, and the last repeats the third,
    // which leaves one.
    answerWith({ categories: [{ id: '101' }, null, music, music], pagination: {} });
    expect(await fetchAllInterests()).toEqual([music]);
  });

  it('leaves a damaged category out that stands alone on the last page', async () => {
    const music = { id: '103', name: 'Music', name_localized: 'Musik' };
    // The answer given once is used first, so the page with the continuation comes before the one
    // with the damaged category.
    answerWith({ categories: [{ id: '199' }], pagination: {} }).mockResolvedValueOnce(
      Response.json({ categories: [music], pagination: { continuation: '2' } }) as never,
    );
    expect(await fetchAllInterests()).toEqual([music]);
  });

  it.each([[{ categories: [] }], [{ pagination: {} }], [{ error: 'NOT_AUTHORIZED' }]])(
    'is not read from %j',
    async body => {
      answerWith(body);
      await expect(fetchAllInterests()).rejects.toThrow();
    },
  );
});

it('lists each organizer once, where it first occurs', async () => {
  const organizer = (id: number | string) => ({ organizer: { id, name: `Organizer ${id}` } });
  jest
    .spyOn(HTTPClient.prototype, 'post')
    .mockResolvedValueOnce({ a: [organizer(1), organizer('2'), { organizer: null }], b: [organizer('1')] })
    .mockResolvedValueOnce({ c: [organizer('3')], a: [organizer('4')], d: null });
  // Six interests make two requests, one with five tags and one with a single tag, which matches
  // the two answers above. The number 1 and the text '1' count as the same organizer, so b ends up
  // empty. Tag a occurs in both answers and keeps its first position while it gains organizer 4.
  const interests = Array.from({ length: 6 }, (_, index) => ({
    id: String(index),
    name: '',
    name_localized: '',
  }));
  const suggestions = await fetchSuggestedOrganizers({ placeId: '7', selectedInterests: interests });
  expect([...suggestions].map(([tag, list]) => [tag, list.map(entry => entry.organizer.id)])).toEqual([
    ['a', ['1', '2', '4']],
    ['b', []],
    ['c', ['3']],
    ['d', []],
  ]);
});

it.each([
  [
    { latitude: 41.9, longitude: -87.6 },
    { latitude: 41.9, longitude: -87.6 },
  ],
  [
    { latitude: '41.9', longitude: '-87.6' },
    { latitude: 41.9, longitude: -87.6 },
  ],
  [{ latitude: 0, longitude: -87.6 }, undefined],
  [{ latitude: 41.9 }, undefined],
])('takes the place of the request with the position %j', async (position, coordinates) => {
  const place = { place_id: '7', current_place: 'Chicago', slug: 'il--chicago', ...position };
  jest.spyOn(HTTPClient.prototype, 'get').mockResolvedValue({ place });
  expect(await getLocationFromIP()).toEqual({
    place_id: '7',
    name: 'Chicago',
    location_slug: 'il--chicago',
    location_type: 'ip',
    coordinates,
  });
});
