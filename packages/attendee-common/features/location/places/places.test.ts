/*
 * Checks the place lookups from end to end against the simulated host and services: the place
 * around a point, the location behind a suggestion, and the search for suggestions. Answers are
 * changed in three ways: by overriding the host's HTTP bridge, by setting a fault for a route of
 * the backend, or by replacing `fetch`. The search tests also look at the request that went out,
 * since its language and encoding can't be seen in the result.
 */
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { locales } from '../../../device/locales';
import { settings } from '../../../settings';
import { translationClient } from '../../../translations/TranslationClient';
import { fetchPlaceFromGeoHierarchyByCoordinates } from './geoHierarchy';
import { getAutocompletedLocations } from './getAutocompletedLocations';
import { locationFromPrediction } from './locationFromPrediction';

const SEARCH = 'GET /maps/api/place/autocomplete/json';

// The failures provoked here are logged as errors, which would otherwise fill the test output.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

// The locality wins wherever it stands in the list; without one the last place is taken, and an
// empty list gives no place.
it.each([
  [['region', 'locality', 'county'], 'locality'],
  [['county', 'region'], 'region'],
  [[], undefined],
])('of the places %j around a point takes the %s', async (types, expected) => {
  // Each place carries its type as its name, so the name in the result tells which one was chosen.
  const places = types.map(place_type => ({
    id: '1',
    name: place_type,
    latitude: 1,
    longitude: 2,
    place_type,
  }));
  host.override('HTTPClientBridge', 'get', async () => ({ places }));
  expect((await fetchPlaceFromGeoHierarchyByCoordinates('1', '2'))?.name).toBe(expected);
});

it.each(['network', { statusCode: 500 }] as const)('finds no place while %j', async fault => {
  backend.faults.set('GET /geo/hierarchy_from_coordinates', fault);
  const onFailure = jest.fn();
  // Null and not undefined: undefined is the result when the platform answered but named no place.
  expect(await fetchPlaceFromGeoHierarchyByCoordinates('1', '2', { onFailure })).toBeNull();
  expect(onFailure).toHaveBeenCalledWith({
    error: expect.any(Error),
    url: '/geo/hierarchy_from_coordinates/',
    params: { locale: 'en-US', latitude: '1', longitude: '2' },
  });
});

describe('the location behind a suggestion', () => {
  // The simulated platform's Chicago as a `QVLocation`; the tests below reach it by different
  // ways.
  const chicago = {
    place_id: '85940195',
    name: 'Chicago',
    location_slug: 'il--chicago',
    coordinates: { latitude: 41.881832, longitude: -87.623177 },
    location_type: 'google_place_selection',
  };

  it("is the platform's place", async () => {
    expect(await locationFromPrediction('search-il--chicago')).toEqual(chicago);
  });

  it('is the place at its coordinates where the platform has none for it', async () => {
    // Only the lookup by the search's id is answered here, with coordinates alone. The lookup by
    // coordinates that follows still goes to the simulated platform.
    host.override('HTTPClientBridge', 'get', async (path: string, params: Record<string, string>) =>
      path.includes('google')
        ? { latitude: 41.9, longitude: -87.6 }
        : backend.platform('GET', path, params, null),
    );
    // The type is still 'google_place_selection', although the place was found by its coordinates:
    // the user picked it, the device didn't measure it.
    expect(await locationFromPrediction('anything')).toEqual(chicago);
  });

  // `fields` overwrites parts of a good place. Ids and coordinates are accepted as text or as
  // numbers, and one missing coordinate drops the pair but not the place.
  it.each([
    ['an id of digits', { id: 85940195 }, chicago],
    ['coordinates as text', { latitude: '41.881832', longitude: '-87.623177' }, chicago],
    ['no coordinates', { latitude: null }, { ...chicago, coordinates: undefined }],
  ])('is read from a place with %s', async (_, fields, expected) => {
    const place = { id: '85940195', name: 'Chicago', ...chicago.coordinates, location_slug: 'il--chicago' };
    host.override('HTTPClientBridge', 'get', async () => ({ place: { ...place, ...fields } }));
    expect(await locationFromPrediction('anything')).toEqual(expected);
  });

  // None of these can be read as a place, and the answer has no coordinates beside it, so there is
  // nothing left to look up and the call fails.
  it.each([null, 'Chicago', { id: '1', name: null }])('is unknown with the place %j alone', async place => {
    host.override('HTTPClientBridge', 'get', async () => ({ place }));
    await expect(locationFromPrediction('anything')).rejects.toThrow('No place or coordinates available');
  });

  // Zero counts as a missing coordinate here, so no place is looked up at 0, 0.
  it('is unknown without either', async () => {
    host.override('HTTPClientBridge', 'get', async () => ({ latitude: 0, longitude: 0 }));
    await expect(locationFromPrediction('anything')).rejects.toThrow('No place or coordinates available');
  });
});

describe('the place search', () => {
  // Portuguese keeps its country, Spanish and French come down to the bare language, and Finnish,
  // which the search's table of codes lacks, ends as English.
  it.each([
    ['pt-BR', 'pt-BR'],
    ['es-MX', 'es'],
    ['fr-CA', 'fr'],
    ['fi-FI', 'en'],
  ])('answers a phone in %s in the language %s', async (languageTag, language) => {
    const [languageCode = ''] = languageTag.split('-');
    jest.spyOn(locales, 'preferred').mockReturnValue([{ languageTag, languageCode }]);
    // The languages have to be loaded first: until then the phone's locale isn't consulted and the
    // search uses the locale already shown.
    await translationClient.getLanguages();
    // The accent, the ampersand and the quotes must come through the encoding of the query
    // unchanged.
    await getAutocompletedLocations('são & "paulo"');
    const [request] = backend.requestsTo(SEARCH);
    // Comparing the entries as a list also fixes the order of the parameters.
    expect(Object.entries(request?.data ?? {})).toEqual([
      ['input', 'são & "paulo"'],
      ['key', settings.places.key],
      ['types', 'neighborhood|locality|sublocality|country|administrative_area_level_1'],
      ['language', language],
      ['radius', '50000'],
    ]);
  });

  // A status of 500 is no failure if the body holds suggestions; the null among them is dropped.
  // An answer without a list of suggestions counts as an empty one.
  it.each([
    [
      'suggestions under the status of an error',
      500,
      { predictions: [{ place_id: '1', description: 'Oslo' }, null] },
      [{ place_id: '1', description: 'Oslo' }],
    ],
    ['an answer without suggestions', 200, { status: 'REQUEST_DENIED' }, []],
  ])('takes %s', async (_, status, body, expected) => {
    jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(body, { status }));
    expect(await getAutocompletedLocations('oslo', { language: 'en' })).toEqual(expected);
  });

  it('does not wait for a translation service that hangs', async () => {
    translationClient.languages = undefined;
    backend.faults.set('GET /languages', 'hang');
    // Not awaited: the request must have gone out within the 10 ms by which the timers are moved,
    // although the list of languages never arrives.
    getAutocompletedLocations('oslo');
    await jest.advanceTimersByTimeAsync(10);
    expect(backend.requestsTo(SEARCH)).toMatchObject([{ data: { language: 'en' } }]);
  });

  it('fails with the service, and reports it without the key', async () => {
    backend.faults.set(SEARCH, { status: 503 });
    const onFailure = jest.fn();
    await expect(getAutocompletedLocations('oslo', { onFailure })).rejects.toThrow('503');
    // The whole report is searched, the error included. The key is added only to the address that
    // is requested, not to the `url` and `params` that are reported.
    const reported = JSON.stringify(onFailure.mock.calls);
    expect(reported).toContain('"input":"oslo"');
    expect(reported).not.toContain(settings.places.key);
  });
});
