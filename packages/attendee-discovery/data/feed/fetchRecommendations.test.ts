/*
 * Checks the recommendation requests, and the buckets built on them, against a simulated host and
 * backend. Each test starts signed in, then compares the calls the host's HTTP bridge received,
 * the requests the backend saw, the telemetry tracked or the returned section. The main rules held
 * are which locations go by GET or POST, which diagnostics a type is logged under, and that
 * private fields stay out of the logs.
 */
import { phoneTimeZone, type QVLocation, storage, USER_CURRENT_LOCALE } from 'attendee-common';
import { pass, signIn } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, organizers, people } from 'simulator/services';
import { fetchCityBrowseEvents, getCityBrowseBody } from './fetchCityBrowseEvents';
import { fetchHolisticBucket } from './fetchHolisticBucket';
import { fetchOrganizersYouFollowInPersonBucket } from './fetchOrganizersYouFollowInPersonBucket';
import { fetchRecommendations } from './fetchRecommendations';
import { getRecommendationRequestOptions } from './getRecommendationRequestOptions';
import { newYork, silenceConsole, tracked } from './testing';

const EXPANSIONS = [
  'event_sales_status',
  'image_large',
  'primary_organizer',
  'primary_venue',
  'ticket_availability',
];

/**
 * The options are rebuilt on each call, so history that a test stores beforehand is part of the
 * request.
 */
const recommend = async (type: string, location = newYork) =>
  fetchRecommendations(type, await getRecommendationRequestOptions(location));

beforeEach(async () => {
  silenceConsole();
  await signIn(people.maya);
});

it('sends a place as a query of texts, and a position as a body', async () => {
  await storage.set('RECENT_SEARCH_TERMS', 'jazz,yoga');
  await recommend('use_case_for_you');
  // Only the location type differs from the call above, and that alone turns the GET into a POST.
  await recommend('use_case_for_you', { ...newYork, location_type: 'gps' });

  // Both calls ask for use_case_for_you, yet the path names mega_bucket, the type that is sent in
  // its place.
  const path = '/destination/users/me/recommendations/mega_bucket/';
  const shared = {
    locale: USER_CURRENT_LOCALE,
    rec_options: 'in_person_only',
    user_recent_searches: 'jazz,yoga',
    user_recent_views: '',
    timezone: phoneTimeZone(),
    stable_id: 'simulated-device',
  };
  expect(host.callsOf('HTTPClientBridge', 'get')).toEqual([
    [
      path,
      {
        ...shared,
        'expand.destination_event': EXPANSIONS.join(','),
        app_rebrand: 'true',
        experiments: '',
        place_id: newYork.place_id,
      },
    ],
  ]);
  // The body keeps arrays and booleans as they are, where the query has texts. It carries the
  // coordinates and no place_id.
  expect(host.callsOf('HTTPClientBridge', 'post')).toEqual([
    [
      path,
      {
        ...shared,
        'expand.destination_event': EXPANSIONS,
        app_rebrand: true,
        experiments: [],
        point_radius: newYork.coordinates,
      },
    ],
  ]);
});

// Coordinates matter for an ip location only: gps goes by POST even without them, and deep_link by
// GET even with them.
it.each<[Partial<QVLocation>, string]>([
  [{ location_type: 'gps' }, 'POST'],
  [{ location_type: 'ip', coordinates: newYork.coordinates }, 'POST'],
  [{ location_type: 'ip' }, 'GET'],
  [{ location_type: 'deep_link', coordinates: newYork.coordinates }, 'GET'],
])('requests %j by %s', async (fields, method) => {
  // None of the cases has a place_id, hence online_only throughout.
  await recommend('mega_bucket', { name: 'Somewhere', location_type: 'unknown', ...fields });
  expect(backend.requests.at(-1)).toMatchObject({ method, data: { rec_options: 'online_only' } });
});

// The party type has no diagnostics of its own and falls back to those of the mega bucket, though
// its URL keeps its own type.
it.each([
  ['two_towers', 'react_recommendations_two_towers', 'two_towers'],
  ['organizers_you_follow', 'react_recommendations_organizers_you_follow', 'organizers_you_follow'],
  ['use_case_party_recommendation', 'react_recommendations_mega_bucket', 'mega_bucket'],
])('abandons the trace of %s and logs the failure', async (type, trace, action) => {
  backend.online = false;
  await expect(recommend(type)).rejects.toThrow('Network request failed');
  await pass();

  expect(tracked('abandonTrace', trace)).toHaveLength(1);
  expect(tracked('logAction', `${action} Error`)).toMatchObject([
    { attributes: { url: `/destination/users/me/recommendations/${type}/`, place_id: newYork.place_id } },
  ]);
});

it('logs a failure without the position and the searches of the user', async () => {
  await storage.set('RECENT_SEARCH_TERMS', 'jazz,yoga');
  backend.online = false;
  await expect(recommend('mega_bucket', { ...newYork, location_type: 'gps' })).rejects.toThrow();
  await pass();

  const logged = JSON.stringify(tracked('logAction', 'mega_bucket Error'));
  // Proves that the request fields were logged at all; without it the next check would pass on an
  // empty log.
  expect(logged).toContain('in_person_only');
  expect(logged).not.toMatch(/jazz|latitude/);
});

it('makes the holistic section of the first three events of the first bucket', async () => {
  const section = await fetchHolisticBucket(newYork, true);
  expect(section).toMatchObject({ displayStyle: 'large_card_list', data: { key: 'all_top_recs_holistic' } });
  expect(section?.data.events?.map(({ distance }) => distance)).toEqual(
    Array(3).fill(expect.stringContaining('from central')),
  );

  // The first bucket is empty and the second has an event, so null shows that only the first is
  // looked at.
  host.override('HTTPClientBridge', 'get', async () => ({
    buckets: [
      { key: 'a', events: [] },
      { key: 'b', events: [{ eid: '1' }] },
    ],
  }));
  expect(await fetchHolisticBucket(newYork, false)).toBeNull();
});

it('has a bucket of followed organizers once the user follows one', async () => {
  expect(await fetchOrganizersYouFollowInPersonBucket(newYork)).toBeNull();

  host.setFollowedOrganizers([organizers.harbour.id]);
  const bucket = await fetchOrganizersYouFollowInPersonBucket(newYork);
  // Comparing sets ignores how many events there are, but fails on one from another organizer or
  // on none.
  expect(new Set(bucket?.events?.map(event => event.primary_organizer?.name))).toEqual(
    new Set([organizers.harbour.name]),
  );
});

it('browses online events where the location has no place', async () => {
  await fetchCityBrowseEvents(getCityBrowseBody({ name: 'Online', location_type: 'unknown' }, 'device'));
  // toStrictEqual, unlike toEqual, also fails on a key set to undefined, so the missing place has
  // to be left out altogether.
  expect(host.callsOf('HTTPClientBridge', 'post')).toStrictEqual([
    [
      '/destination/city-browse/?app_rebrand=true/',
      {
        client_timezone: phoneTimeZone(),
        'expand.destination_event': EXPANSIONS,
        locale: USER_CURRENT_LOCALE,
        online_events_only: true,
        show_collections_bucket: false,
        app_rebrand: true,
        omit_event_description: true,
        stable_id: 'device',
      },
    ],
  ]);
});
