/*
 * Completes what a user types in the search field and lists trending terms. The autocomplete route
 * builds a list for each kind of completion and then returns those named in `completion_types`.
 * Only the event list depends on the place and the online filter; queries and categories come from
 * the event templates and organizers from their own table.
 */
import type { Routes } from '../backend/routes';
import { destinationEvent, lowestPrice } from '../events/destinationEvent';
import { eventTemplates } from '../events/eventTemplates';
import type { ListedEvent } from '../events/listedEvents';
import { organizers } from '../organizers/organizers';
import { cities } from '../places/cities';
import { findEvents } from './findEvents';

const MAX_COMPLETIONS = 5;

const TRENDING: Record<string, string[]> = {
  [cities.newYork.slug]: ['jazz', 'comedy', 'wine tasting', 'yoga', 'startup', 'vintage'],
  [cities.london.slug]: ['supper club', 'folk', 'short plays', 'board game', 'astronomy'],
};

export const suggestionRoutes: Routes = {
  'GET /destination/search/autocomplete': ({ data }) => {
    const typed = String(data.q ?? '').toLowerCase();
    // Query parameters arrive as text, so "true" is compared as a string; the text "false" would
    // count as true otherwise.
    const events = findEvents({
      online_events_only: data.online_events_only === 'true',
      places: data.place_id ? [String(data.place_id)] : [],
    });
    // The space put before both texts ties the match to the start of a word: "ja" finds "Late
    // Jazz" but "azz" does not. With nothing typed, the leading space matches every item and the
    // first ones are returned.
    const complete = <Item>(items: Item[], textOf: (item: Item) => string) =>
      items.filter(item => ` ${textOf(item).toLowerCase()}`.includes(` ${typed}`)).slice(0, MAX_COMPLETIONS);

    const lists = {
      query: complete(eventTemplates, ({ title }) => title).map(({ title }) => title.toLowerCase()),
      event: complete(events, ({ title }) => title).map(eventCompletion),
      category: complete(categoryCompletions(), ({ query }) => query),
      organizer: complete(Object.values(organizers), ({ name }) => name).map(({ id, name }) => ({
        organizer_id: id,
        organizer_name: name,
      })),
    };
    // A missing `completion_types` becomes the text "undefined", which names no list, so the
    // answer is an empty object.
    const types = String(data.completion_types).split(',');
    return Object.fromEntries(Object.entries(lists).filter(([type]) => types.includes(type)));
  },

  'GET /trending': ({ data }) => ({
    trending: { trending_searches: (TRENDING[String(data.location)] ?? []).map(term => ({ term })) },
  }),
};

const eventCompletion = (event: ListedEvent) => ({
  ...destinationEvent(event, ['primary_venue']),
  is_free: lowestPrice(event) === 0,
});

/**
 * Templates share categories, so the same entity turns up repeatedly. The map keeps one for each
 * id, at the position where it first appeared.
 */
function categoryCompletions() {
  const entities = eventTemplates.flatMap(({ category, subcategory }) => [
    entity('QuorviaCategory', category),
    entity('QuorviaSubCategory', subcategory, category),
  ]);
  return [...new Map(entities.map(each => [each.id, each])).values()];
}

/**
 * A top category has no parent and carries empty strings in the parent fields instead of leaving
 * them out.
 */
function entity(type: string, own: { id: string; name: string }, parent?: { id: string; name: string }) {
  return {
    id: `${type}/${own.id}`,
    query: own.name,
    qv_entity_id: `${type}/${own.id}`,
    qv_entity_type: type,
    qv_parent_entity_id: parent ? `QuorviaCategory/${parent.id}` : '',
    qv_parent_entity_name: parent?.name ?? '',
  };
}
