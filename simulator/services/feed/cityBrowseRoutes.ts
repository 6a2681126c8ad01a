/*
 * Answers the city browse request with named rows of events for one place, or for online events.
 * The matching events are fetched once per criterion, then ranked, trimmed and converted row by
 * row. The rows share a set of events already on show, so the order in which they are built
 * decides which row gets an event first.
 */
import type { Routes } from '../backend/routes';
import { destinationEvent } from '../events/destinationEvent';
import type { ListedEvent } from '../events/listedEvents';
import type { Criteria } from '../search/findEvents';
import { feedEvents, ofKinds, oneOfEachKind, rank, whereabouts } from './feedEvents';

/**
 * More are sent than the app shows, and the surplus is not counted as shown.
 */
const BUCKET_SIZE = 8;
/** How many events of a bucket the app shows at most. */
const SHOWN = 5;

const LARGE = 'large_card_list';
const SMALL = 'small_card_list';

/**
 * Key, title, category id and card style. The ids must match those that open the categories of the
 * event templates, or the row comes out empty and is dropped.
 */
const CATEGORIES = [
  ['music_events', 'Music Events', '103', LARGE],
  ['food_and_drink_events', 'Food & Drink Events', '110', SMALL],
  ['performing_and_visual_arts_events', 'Performing & Visual Arts Events', '105', LARGE],
  ['health_and_wellness_events', 'Health & Wellness Events', '107', SMALL],
  ['sports_and_fitness_events', 'Sports & Fitness Events', '108', LARGE],
  ['business_and_professional_events', 'Business & Professional Events', '101', SMALL],
  ['science_and_technology_events', 'Science & Technology Events', '102', LARGE],
  ['community_and_culture_events', 'Community & Culture Events', '113', SMALL],
  ['hobbies_and_special_interest_events', 'Hobbies & Special Interest Events', '119', SMALL],
] as const;

export const cityBrowseRoutes: Routes = {
  'POST /destination/city-browse': ({ data }) => {
    // Asking for online events overrides a place sent along with it.
    const where = whereabouts(data.online_events_only ? undefined : data.place_id);
    const find = (criteria?: Criteria) => feedEvents(where, criteria);
    const all = find();
    // Read from the first event found, so it is undefined for online events and the title falls
    // back to "Popular online".
    const cityName = all[0]?.city?.name;
    // Made anew for each request, so one answer does not affect the next.
    const shown = new Set<ListedEvent>();

    // Changes `shown` as well as returning a row, so calls are not interchangeable. Repeats are
    // moved back, not removed, which lets a short row still fill up. Without an expansion list the
    // events go out bare, as the empty array keeps the default from applying.
    function bucket(
      key: string,
      name: string,
      display_style: string,
      found: ListedEvent[],
      size = BUCKET_SIZE,
    ) {
      const ranked = rank(found, key);
      // What an earlier bucket shows goes last.
      const events = oneOfEachKind([
        ...ranked.filter(event => !shown.has(event)),
        ...ranked.filter(event => shown.has(event)),
      ]);
      // Marks what the user sees: five of a row of eight, but one for the single large card.
      for (const event of events.slice(0, Math.min(size, SHOWN))) shown.add(event);
      return {
        key,
        name,
        type: 'event',
        display_style,
        bucket_source: 'search',
        events: events
          .slice(0, size)
          .map(event => destinationEvent(event, data['expand.destination_event'] ?? [])),
      };
    }

    // Built before the popular row although it is sent second, so the weekend has first pick and
    // the popular row puts those events last.
    const weekend = bucket('this_weekend', 'This Weekend', LARGE, find({ dates: 'this_weekend' }));
    const buckets = [
      bucket('popular_events', cityName ? `Popular in ${cityName}` : 'Popular online', LARGE, all),
      weekend,
      bucket(
        'trending_topic_events',
        "Editor's Pick",
        'single_large_card',
        ofKinds(all, 'supper stars shorts'),
        1,
      ),
      ...CATEGORIES.map(([key, name, id, style]) =>
        bucket(key, name, style, find({ tags: [`QuorviaCategory/${id}`] })),
      ),
      bucket('free_events', 'Free Events', SMALL, find({ price: 'free' })),
      bucket(
        'nightlife_events',
        'Nightlife Events',
        LARGE,
        all.filter(({ at }) => at >= '21:00'),
      ),
      bucket('best_of_city_events', 'Best Of The City', LARGE, all),
    ];
    // A row with nothing in it is left out, not sent empty.
    return { buckets: buckets.filter(({ events }) => events.length > 0) };
  },
};
