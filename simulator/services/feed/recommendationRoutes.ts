/*
 * Serves a user's event recommendations, in buckets or, for the followed organizers, also as a
 * plain list. Each request starts from picksFor, which finds the events of the place and ranks
 * them for the user. The type in the path then decides which part of that ranking is kept, and
 * records turns the kept events into the records that are sent.
 */
import { type Routes, type ServiceRequest, signedIn } from '../backend/routes';
import { ServiceError } from '../backend/ServiceError';
import { destinationEvent } from '../events/destinationEvent';
import type { ListedEvent } from '../events/listedEvents';
import { members } from '../people/members';
import { feedEvents, ofKinds, type Point, rank, whereabouts } from './feedEvents';

const PATH = '/destination/users/me/recommendations';
const FROM_ORGANIZERS = 'my_realtime_organizersfollowed_events_recommendation';

const HOLISTIC_PICKS = 3;
const TOP_PICKS = 18;
const ORGANIZER_PICKS = 8;

/** The kinds of event of each tab, under the name that stands between "use_case_" and "_recommendation". */
const USE_CASES: Record<string, string> = {
  social_v2: 'house salsa reggae jazz indie comedy games beats soul language beer folk',
  party: 'house salsa reggae beats',
  halloween: 'history stars shorts house',
  music: 'jazz strings house indie salsa folk beats soul reggae',
  live_show: 'comedy theatre indie strings jazz',
  dating: 'salsa wine games language',
  skill_career: 'painting robots yoga breath pitch design stars gallery',
  arts_diy: 'painting robots gallery vintage',
  wellness_v2: 'yoga breath run bikes',
  career: 'pitch design language',
  talk: 'stars design shorts books',
  food_drink: 'wine dumplings supper beer',
  tasting: 'wine beer',
  food_drink_dining: 'supper dumplings',
  food_classes: 'dumplings wine',
  community: 'history language trees run vintage soul gallery books games',
  family_v2: 'robots bikes games trees',
  festival: 'soul beer vintage reggae',
  culture_faith: 'history language gallery strings',
  culture_local_civic: 'trees run history',
};

export const recommendationRoutes: Routes = {
  [`POST ${PATH}/${FROM_ORGANIZERS}`]: request => ({
    [FROM_ORGANIZERS]: records(request, fromFollowedOrganizers(request)),
  }),
  [`GET ${PATH}/:type`]: request => ({ buckets: recommend(request) }),
  [`POST ${PATH}/:type`]: request => ({ buckets: recommend(request) }),
};

function recommend(request: ServiceRequest) {
  const { type = '' } = request.params;
  const picks = picksFor(request);
  // Returns a list of one bucket or of none, so a bucket without events is left out of the
  // response.
  const bucket = (key: string, name: string, events: ListedEvent[], display_style = 'large_card_list') =>
    events.length > 0
      ? [
          {
            key,
            name,
            type: 'event',
            display_style,
            bucket_source: 'recommendations',
            events: records(request, events),
          },
        ]
      : [];
  const topPicks = (events: ListedEvent[]) => bucket('all_top_recs', 'Recommended For You', events);

  switch (type) {
    case 'two_towers':
      return bucket('holistic_inperson_events', 'Top Picks For You', picks.slice(0, HOLISTIC_PICKS + 2));
    case 'organizers_you_follow':
      return bucket(
        'user_organizers_following_inperson_events',
        'From organizers you follow',
        fromFollowedOrganizers(request).slice(0, ORGANIZER_PICKS),
        'small_card_list',
      );
    case 'mega_bucket':
    // With the present numbers this takes the fourth to the twenty-first pick and puts the first
    // pick at the end, 19 events at most. With three picks or fewer only the first one remains.
    case 'my_feed_recommendations_all':
      // The two models overlap in one event.
      return topPicks([...picks.slice(HOLISTIC_PICKS, HOLISTIC_PICKS + TOP_PICKS), ...picks.slice(0, 1)]);
    default: {
      // For "use_case_party_recommendation" the pattern yields "party" and so its four kinds. A
      // type of another form, or a name without an entry, ends in the 404.
      const kinds = USE_CASES[/^use_case_(\w+)_recommendation$/.exec(type)?.[1] ?? ''];
      if (!kinds) throw new ServiceError(404, `There are no recommendations of the type ${type}`);
      // Ranks afresh with the type as the seed, so each tab has its own order, in which interests
      // and searches play no part.
      return topPicks(rank(ofKinds(picks, kinds), type).slice(0, TOP_PICKS));
    }
  }
}

/** The place's events, with the user's interests and recent searches nearer the top. */
function picksFor({ user, data }: ServiceRequest) {
  const { id } = signedIn(user);
  const interests = Object.values(members).find(member => member.id === id)?.interests ?? [];
  // Empty terms must go, because every title includes the empty text and all events would then be
  // favoured. "Jazz,,Wine" leaves "jazz" and "wine".
  const terms = String(data.user_recent_searches ?? '')
    .toLowerCase()
    .split(',')
    .filter(Boolean);
  const isOnline = data.rec_options === 'online_only';
  // An online request ignores any place or point that came with it. Otherwise a point wins over a
  // place id.
  const where = isOnline
    ? whereabouts(undefined)
    : whereabouts(data.place_id, data.point_radius as Point | undefined);
  // The user's id as the seed keeps the order the same between requests. The types that cut this
  // ranking at different positions depend on that.
  return rank(
    feedEvents(where),
    id,
    ({ categoryId, title }) =>
      interests.includes(categoryId) || terms.some(term => title.toLowerCase().includes(term)),
  );
}

/**
 * Keeps the order of the picks, and is limited to the same place as they are.
 */
const fromFollowedOrganizers = (request: ServiceRequest) =>
  picksFor(request).filter(({ organizer }) => request.account.followedOrganizers.includes(organizer.id));

const records = ({ data }: ServiceRequest, events: ListedEvent[]) =>
  events.map(event => destinationEvent(event, data['expand.destination_event'] ?? []));
