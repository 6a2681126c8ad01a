/*
 * Answers the requests behind an organizer's page: its head, its description, its events and its
 * collections. Routes that take an organizer's id resolve it with `findOrganizer` first, so an
 * unknown one ends in a 404 before anything is listed. Lists are put in order, cut by `takePage`
 * with the request's continuation, and only the entries of that page become records.
 */
import { settings } from 'attendee-common/settings';
import type { Routes } from '../backend/routes';
import { ServiceError } from '../backend/ServiceError';
import { takePage } from '../backend/takePage';
import { slugOf, timesOf } from '../events/eventRecord';
import { byStart, type ListedEvent } from '../events/listedEvents';
import { collectionsOf, type FakeCollection, findCollection } from './collections';
import { findOrganizer } from './findOrganizer';
import { comingEventsOf, incompleteEvents, pastEventsOf, publicEvent } from './organizerEvents';
import { pageOfOrganizer } from './organizerPages';
import { type FakeOrganizer, organizers } from './organizers';

const EVENTS_IN_PAGE = 20;
const COLLECTIONS_IN_PAGE = 5;

/** What an organizer's page and its collections show. */
export const organizerPageRoutes: Routes = {
  'GET /destination/organizers/:id': ({ params, data }) => {
    const { id, name, logo, followers } = findOrganizer(params.id);
    // Links that the organizer hasn't given become null below, since JSON would drop keys whose
    // value is undefined.
    const { twitter, facebook, website } = pageOfOrganizer(id);
    return {
      id,
      name,
      num_followers: followers,
      twitter: twitter ?? null,
      facebook: facebook ?? null,
      website_url: website ?? null,
      ...(data.expand === 'image' && { image: logo && { id: `logo-${id}`, original: { url: logo } } }),
    };
  },

  'GET /destination/organizers/:id/description': ({ params }) => ({
    html: pageOfOrganizer(findOrganizer(params.id).id).description ?? null,
  }),

  'GET /organizers/:id/events': ({ params, data }) => {
    const organizer = findOrganizer(params.id);
    const isPast = data.status === 'completed';
    const events = isPast
      ? pastEventsOf(organizer).filter(startsAfter(data['start_date.range_start']))
      : comingEventsOf(organizer);
    const { page, pagination } = takePage(events, data.continuation, EVENTS_IN_PAGE);
    // The incomplete records come on top of the first page, outside its 20 events and its
    // pagination. A continuation means a later page, which leaves them out so that they don't
    // appear twice.
    const listsIncomplete = organizer === organizers.openStudio && !isPast && !data.continuation;
    return {
      events: [
        ...page.map(event => publicEvent(event, data.expand)),
        ...(listsIncomplete ? incompleteEvents : []),
      ],
      pagination,
    };
  },

  'GET /organizers/:id/collections': ({ params, data }) => {
    const organizer = findOrganizer(params.id);
    const { page, pagination } = takePage(collectionsOf(organizer), data.continuation, COLLECTIONS_IN_PAGE);
    return { collections: page.map(collection => collectionRecord(collection, organizer)), pagination };
  },

  'GET /collections/:id/events/public': ({ params, data }) => {
    const collection = findCollection(params.id);
    if (!collection) throw new ServiceError(404, 'There is no such collection');
    const events = data.time_filter === 'past' ? collection.pastEvents : collection.comingEvents;
    // `sort` and `reverse` work in place, so the copy keeps the collection's own array in its
    // order.
    const sorted = [...events].sort(byStart);
    if (data.order_by === 'start_desc') sorted.reverse();
    const { page, pagination } = takePage(sorted, data.continuation, EVENTS_IN_PAGE);
    return { events: page.map(event => publicEvent(event, data.expand)), pagination };
  },
};

/**
 * Without a moment every event passes, and one that starts exactly then passes too. A moment that
 * can't be parsed gives NaN, for which the comparison is false, so no event is left.
 */
const startsAfter = (moment: unknown) => (event: ListedEvent) =>
  moment === undefined || Date.parse(timesOf(event).start.utc) >= Date.parse(String(moment));

/**
 * The counts cover the whole collection, whatever page of events is asked for.
 */
function collectionRecord(collection: FakeCollection, organizer: FakeOrganizer) {
  const { id, name, summary, picture, comingEvents, pastEvents } = collection;
  const slug = slugOf(name);
  const relativeUrl = `/cc/${slug}-${id}`;
  return {
    id,
    name,
    status: 'published',
    slug,
    absolute_url: `${settings.webHosts.prod}${relativeUrl}`,
    relative_url: relativeUrl,
    event_count: {
      current_future_published: comingEvents.length,
      draft: 0,
      past_published: pastEvents.length,
    },
    organization_id: organizer.id,
    organizer_id: organizer.id,
    summary,
    order_by: 'start_asc',
    image: picture && { id: `image-${id}`, url: picture },
  };
}
