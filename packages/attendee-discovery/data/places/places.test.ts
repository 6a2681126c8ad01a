/*
 * Tests the path from typed text or a bare position to a named location: autocomplete, the choice
 * of a prediction, and the repeated lookups that name a position. Faults set on the simulated
 * backend, or spies on single functions, make a request fail. `pass` lets time and pending work go
 * by, which the tests need because several steps are started without being awaited.
 */
import { getApiKey, UserLocation } from 'attendee-common';
import { leaveApp, pass, returnToApp } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { getLocationQueriesFromStorage } from '../recents/recentLocations';
import { getCoordsAndLocationName } from './getCoordsAndLocationName';
import { googlePlaceAutocomplete } from './googlePlaceAutocomplete';
import { resolvedLocationFromAutocompleteGooglePlace } from './resolvedLocationFromAutocompleteGooglePlace';

const HIERARCHY = 'GET /geo/hierarchy_from_coordinates';
const AUTOCOMPLETE = 'GET /maps/api/place/autocomplete/json';
const inChicago = { latitude: 41.9, longitude: -87.6 };
/**
 * All logged actions as one text, so that a test can look for a label, or for the key, at any
 * depth.
 */
const logActions = () => JSON.stringify(host.calls.filter(({ method }) => method === 'logAction'));

beforeEach(() => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
});
// Some tests replace `fetch` or the backend's `platform`; without this the replacement would leak
// into the next test.
afterEach(() => jest.restoreAllMocks());

describe('autocomplete', () => {
  it("asks in the device's locale", async () => {
    expect(await googlePlaceAutocomplete('chic')).toEqual({
      predictions: [{ place_id: 'search-il--chicago', description: 'Chicago, IL, USA' }],
    });
    expect(backend.requestsTo(AUTOCOMPLETE)[0]?.data).toMatchObject({ language: 'en-US', radius: '50000' });
  });

  // The error has a JSON body, so it resolves to no predictions instead of rejecting as the
  // network fault below does.
  it('takes a JSON error as a response without predictions', async () => {
    backend.faults.set(AUTOCOMPLETE, { status: 500 });
    expect(await googlePlaceAutocomplete('chic')).toEqual({ predictions: [] });
  });

  it('reports a failed request without the key', async () => {
    backend.faults.set(AUTOCOMPLETE, 'network');
    await expect(googlePlaceAutocomplete('chic')).rejects.toThrow();
    // The report of a failed lookup isn't awaited by the code, so it needs a moment to arrive.
    await pass();
    expect(logActions()).toContain('google_place_autocomplete Error');
    expect(logActions()).not.toContain(getApiKey());
  });

  // Both errors quote the requested URL in their text, and the key is part of that URL.
  it.each<[string, (url: string) => Promise<Response>]>([
    ['a network error', url => Promise.reject(new TypeError(`Could not reach ${url}`))],
    ['an error page', async url => new Response(`Blocked: ${url}`, { status: 403 })],
  ])('keeps the key out of the logs when %s quotes the URL', async (_, respond) => {
    jest.spyOn(globalThis, 'fetch').mockImplementation(url => respond(String(url)));
    await expect(googlePlaceAutocomplete('chic')).rejects.toThrow();
    await pass();
    const error = jest.mocked(console.error).mock.calls[0]?.[1];
    // Message and stack are listed separately because `JSON.stringify` leaves them out of an
    // ordinary error.
    const logged = [error.message, error.stack, JSON.stringify(error), logActions()].join();
    // Proves that the URL really was logged; otherwise the missing key would mean nothing.
    expect(logged).toContain('input=chic');
    expect(logged).not.toContain(getApiKey());
  });
});

describe('a chosen prediction', () => {
  // Returns the locations handed to the callback, so an empty array means that nothing was
  // selected.
  async function choose(slug: string) {
    const setLocation = jest.fn();
    resolvedLocationFromAutocompleteGooglePlace(
      { google_place_id: `search-${slug}`, name: 'Typed' },
      setLocation,
    );
    await pass();
    return setLocation.mock.calls.flat();
  }

  const chicago = {
    place_id: '85940195',
    name: 'Typed',
    coordinates: { latitude: 41.881832, longitude: -87.623177 },
    location_slug: 'il--chicago',
    location_type: 'google_place_selection',
  };

  // The name stays 'Typed', as in the prediction, while the id, slug and coordinates are the
  // platform's.
  it('is selected and remembered under its own name, and stored when no location is known', async () => {
    host.state.place = null;
    expect(await choose('il--chicago')).toEqual([chicago]);
    expect(await getLocationQueriesFromStorage()).toEqual([chicago]);
    expect(await UserLocation.get()).toEqual(chicago);
  });

  it("doesn't replace the host's location", async () => {
    await choose('il--chicago');
    expect((await UserLocation.get())?.name).toBe('New York');
  });

  it('is found by its coordinates where the platform has no place for it', async () => {
    // Taken before the spy is installed, so that other requests still reach the real function and
    // not the spy itself.
    const { platform } = backend;
    jest
      .spyOn(backend, 'platform')
      .mockImplementation(async (...request) =>
        request[1].includes('google') ? inChicago : platform(...request),
      );
    // The selected coordinates are those of the place found, 41.881832, not the 41.9 used for
    // finding it.
    expect(await choose('unknown')).toEqual([chicago]);
  });

  // A name alone can't be searched for, so `ifSearchable` turns the place down.
  it('selects nothing when its place has neither an id nor coordinates', async () => {
    host.override('HTTPClientBridge', 'get', async () => ({ place: { name: 'Chicago' } }));
    expect(await choose('il--chicago')).toEqual([]);
  });

  it('selects nothing when the lookup fails', async () => {
    expect(await choose('atlantis')).toEqual([]);
    expect(logActions()).toContain('geo_place_from_google_place_id Error');
  });
});

describe('naming a position', () => {
  const lookups = () => backend.requestsTo(HIERARCHY).length;
  beforeEach(() => backend.faults.set(HIERARCHY, 'network'));

  it('gives up after three lookups, 2 and 3 seconds apart', async () => {
    const result = getCoordsAndLocationName(inChicago);
    const counts = [];
    // The lookups start at about 0, 2000 and 5000 ms. The counts are taken at 1900, 2100, 4900,
    // 5100 and 15100 ms, just before and after each start and then long after the last.
    for (const milliseconds of [1900, 200, 2800, 200, 10_000]) {
      await pass(milliseconds);
      counts.push(lookups());
    }
    expect(counts).toEqual([1, 2, 2, 3, 3]);
    expect(await result).toBeUndefined();
    expect(logActions()).toContain('geo_hierarchy_from_coordinates Error');
  });

  // The fault ends during the first wait, so the second lookup succeeds. The result has the
  // position asked for, not that of the town.
  it('keeps the given coordinates when a later lookup succeeds', async () => {
    const result = getCoordsAndLocationName(inChicago);
    await pass(1000);
    backend.faults.clear();
    await pass(1100);
    expect(await result).toMatchObject({ name: 'Chicago', coordinates: inChicago, location_type: 'gps' });
  });

  it('goes on for a user who has left the app during a wait', async () => {
    const result = getCoordsAndLocationName(inChicago);
    await pass(1000);
    leaveApp();
    backend.faults.clear();
    await returnToApp(60_000);
    await pass(1000);
    expect(await result).toMatchObject({ name: 'Chicago' });
  });

  // The abort itself ends the wait, so no more time has to pass, and no second lookup is made.
  it('ends at once when aborted during a wait', async () => {
    const controller = new AbortController();
    const result = getCoordsAndLocationName(inChicago, controller.signal);
    await pass(1000);
    controller.abort();
    expect(await result).toBeUndefined();
    expect(lookups()).toBe(1);
  });
});
