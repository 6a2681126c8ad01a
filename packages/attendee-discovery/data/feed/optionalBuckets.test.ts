/*
 * Checks the fetchers of three optional feed sections against the simulated services: friends'
 * events, people you may know and vibe lists. The first group holds all three to one contract,
 * which is a filled list on success, an empty list on failure, and one trace and one log entry
 * either way. The later groups cover what is particular to each fetcher. Each test starts signed
 * in with the friends flag on, then changes the shared host state, the storage or the next
 * response before it fetches.
 */
import { storage } from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, homeCity, members, organizers, people } from 'simulator/services';
import { OrganizerProfileDTO } from '../../feed/model/profiles';
import { fetchFriendsRecommendations } from './fetchFriendsRecommendations';
import { fetchPeopleYouMayKnow, fetchPeopleYouMayKnowBucket } from './fetchPeopleYouMayKnow';
import { fetchVibesLists } from './fetchVibesLists';
import { silenceConsole, tracked } from './testing';

/**
 * The test writes under this key what the fetcher reads back, so the two spellings have to agree
 * exactly.
 */
const DISMISSED = 'PEOPLE_YOU_MAY_KNOWN_DISMISSED_IDS';

/**
 * Binds the coordinates so that the fetcher fits the table of functions without arguments. Called
 * bare, it would return an empty list without a request.
 */
const fetchVibes = () => fetchVibesLists(homeCity.latitude, homeCity.longitude);
/**
 * Replaces the next response only; later requests reach the simulated backend again.
 */
const respond = (response: Response) => jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(response);
/**
 * What `toCardImage` makes of the bare URL 'a.png'. Friends' cards and vibe events both go through
 * that shape.
 */
const cardImage = { url: 'a.png', original: { url: 'a.png', width: 460, height: 230 } };

beforeEach(async () => {
  silenceConsole();
  await signIn(people.maya);
  // With the flag off, the people you may know are not requested at all, so the shared tests below
  // need it on.
  host.state.featureFlags.social_graph_friends_carousel = true;
});

// Each name is also the stem of the labels: 'vibes_lists' is traced as 'react_vibes_lists' and
// logged as 'vibes_lists_io_success' or 'vibes_lists_io_error'.
describe.each([
  ['friends_recommendations', fetchFriendsRecommendations],
  ['people_you_may_know', fetchPeopleYouMayKnow],
  ['vibes_lists', fetchVibes],
])('%s', (name, fetchList) => {
  it('logs a success', async () => {
    expect((await fetchList()).length).toBeGreaterThan(0);
    expect(tracked('stopTrace', `react_${name}`)).toHaveLength(1);
    expect(tracked('logAction', `${name}_io_success`)).toHaveLength(1);
  });

  // A JSON error body still counts as an answer, so its trace is stopped and its status logged. A
  // body that isn't JSON, or an environment without a known host, abandons the trace instead. The
  // failures are functions because they must take effect inside the test, after the sign-in of
  // `beforeEach`.
  it.each([
    [
      'an error status',
      () => respond(Response.json({ message: 'Busy' }, { status: 503 })),
      'stopTrace',
      { status: 503, message: 'Busy' },
    ],
    [
      'an error page',
      () => respond(new Response('<html>', { status: 502 })),
      'abandonTrace',
      { message: 'The service answered 502' },
    ],
    [
      'staging',
      () => Object.assign(host.state, { environmentName: 'stag' }),
      'abandonTrace',
      { message: 'Unknown environment: stag' },
    ],
  ] as const)('is empty after %s', async (_, fail, end, attributes) => {
    fail();
    // The failure must not reach the caller as a rejection.
    expect(await fetchList()).toEqual([]);
    expect(tracked(end, `react_${name}`)).toHaveLength(1);
    // Matching against an array of one also proves that the error was logged just once.
    expect(tracked('logAction', `${name}_io_error`)).toMatchObject([{ attributes }]);
  });
});

describe("friends' events", () => {
  it('maps the cards that are on sale', async () => {
    const card = {
      id: '1',
      name: 'Jazz',
      url: 'https://e.example/1',
      startDate: '2030-01-02',
      startTime: '20:00',
      timezone: 'UTC',
      venue: { name: 'Hall' },
      imageUrl: 'a.png',
      organizerName: 'Ada',
      organizerFollowerCount: 12,
      isOnlineEvent: false,
      isFree: false,
      minPrice: { currency: 'USD', minPriceValue: 500 },
      maxPrice: { currency: 'USD', maxPriceValue: 900 },
      eventSalesStatus: { salesStatus: 'on_sale', messageCode: null },
    };
    // Of these four entries only the last survives: the first is null, the second has no sales
    // status and the third is sold out.
    respond(
      Response.json({
        eventCards: [null, { id: '2' }, { id: '3', eventSalesStatus: { salesStatus: 'sold_out' } }, card],
      }),
    );

    // `toEqual` ignores keys that are undefined but not those that are null, so the card's null
    // `messageCode` must not be passed on as null. The prices keep their numbers, 500 and 900.
    expect(await fetchFriendsRecommendations()).toEqual([
      {
        eid: '1',
        name: 'Jazz',
        url: 'https://e.example/1',
        start_date: '2030-01-02',
        start_time: '20:00',
        timezone: 'UTC',
        primary_venue: { name: 'Hall' },
        image_large: cardImage,
        primary_organizer: { name: 'Ada', num_followers: 12 },
        is_online_event: false,
        ticket_availability: {
          is_free: false,
          minimum_ticket_price: { currency: 'USD', value: 500 },
          maximum_ticket_price: { currency: 'USD', value: 900 },
        },
        tickets_by: '',
        tickets_url: '',
        event_sales_status: { sales_status: 'on_sale' },
      },
    ]);
  });

  // An empty list could also come from a failed request, hence the second check that none was
  // sent.
  it('are not requested for a guest', async () => {
    await signOut();
    expect(await fetchFriendsRecommendations()).toEqual([]);
    expect(backend.requestsTo('GET /socialgraph')).toEqual([]);
  });
});

describe('people you may know', () => {
  // The bucket still exists under its default name, with no profiles, and not even a trace is
  // started.
  it('requests nobody while the flag is off', async () => {
    host.state.featureFlags.social_graph_friends_carousel = false;
    expect(await fetchPeopleYouMayKnowBucket()).toMatchObject({ name: 'People you may know', profiles: [] });
    expect(backend.requestsTo('GET /socialgraph')).toEqual([]);
    expect(tracked('startTrace', 'react_people_you_may_know')).toEqual([]);
  });

  // Hana comes without either direction and gets 'NONE' for both, while Malik's pending follow is
  // kept as it is. Readers of a relationship can thus rely on both sides.
  it('fills in the missing side of a relationship', async () => {
    const suggested = await fetchPeopleYouMayKnow();
    const relationshipWith = ({ id }: { id: string }) =>
      suggested.find(person => person.id === id)?.relationship;
    expect(relationshipWith(members.hana)).toEqual({ in: { type: 'NONE' }, out: { type: 'NONE' } });
    expect(relationshipWith(members.malik)?.in).toMatchObject({ type: 'FOLLOW', isPending: true });
  });

  describe('with organizers', () => {
    // Spells the order of the profiles as a string, 'O' for an organizer and 'p' for a person.
    const kindsOf = async () =>
      (await fetchPeopleYouMayKnowBucket()).profiles
        ?.map(profile => (profile instanceof OrganizerProfileDTO ? 'O' : 'p'))
        .join('');

    beforeEach(() => {
      host.state.experiments.organizer_recommendations = { enabled: true };
    });

    it('alternates the two, without those dismissed', async () => {
      // Seven people and four organizers: they alternate until the organizers run out, and the
      // remaining three people follow.
      expect(await kindsOf()).toBe('pOpOpOpOppp');

      const { hana, yusuf, clara, eli, malik, sofia } = members;
      // People and organizers share one list of ids. Six of the seven people and one of the four
      // organizers go, which leaves one 'p' and three 'O'.
      const dismissed = [hana, yusuf, clara, eli, malik, sofia, organizers.harbour];
      await storage.set(DISMISSED, JSON.stringify(dismissed.map(({ id }) => id)));
      expect(await kindsOf()).toBe('pOOO');
      expect((await fetchPeopleYouMayKnowBucket()).name).toBe('Suggested for you');
    });

    // '[' is not valid JSON. It counts as nothing dismissed, so the result equals the full list
    // above.
    it('shows everybody when the dismissed ids are unreadable', async () => {
      await storage.set(DISMISSED, '[');
      expect(await kindsOf()).toBe('pOpOpOpOppp');
    });
  });
});

describe('vibe lists', () => {
  it('shows ten events of a list and keeps them all; development uses the QA host', async () => {
    host.state.environmentName = 'dev';
    const [list] = await fetchVibes();

    expect(list).toMatchObject({
      key: 'vibe-date-night',
      name: 'Date night',
      type: 'event',
      bucket_source: 'vibe_list',
    });
    // The list has 14 events: `events` is cut to ten for the carousel, while `eventsFullList`
    // keeps them all.
    expect([list?.events?.length, list?.eventsFullList?.length]).toEqual([10, 14]);
    // The position travels as one JSON string, not as two parameters.
    expect(backend.requestsTo('GET /vibes-lists')).toMatchObject([
      { host: settings.webHosts.qa, data: { location: '{"latitude":40.73061,"longitude":-73.935242}' } },
    ]);
  });

  // A latitude of 0 counts as missing, even next to a longitude of 10.
  it('requests nothing without coordinates', async () => {
    expect(await fetchVibesLists(0, 10)).toEqual([]);
    expect(await fetchVibesLists()).toEqual([]);
    expect(backend.requestsTo('GET /vibes-lists')).toEqual([]);
  });

  it('keeps a list whose events lack fields', async () => {
    const event = {
      quorvia_event_id: 1,
      quorvia_event: { url: 'u' },
      image_large: { url: 'a.png' },
      primary_venue: { name: 'Hall' },
      urgency_signals: {},
    };
    // The null list and the empty event are dropped. The other event stays although it has no name
    // or dates; its numeric id 1 becomes the text '1', and the ticket fields are filled with empty
    // strings.
    respond(Response.json({ data: [null, { vibesListId: 'a', events: [{}, event] }] }));

    expect((await fetchVibes()).map(list => list.events)).toEqual([
      [
        {
          eid: '1',
          url: 'u',
          image_large: cardImage,
          primary_venue: { name: 'Hall' },
          urgency_signals: {},
          tickets_by: '',
          tickets_url: '',
        },
      ],
    ]);
  });
});
