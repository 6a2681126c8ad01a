/*
 * Covers the way from a location to sorted lists: the area that the request asks for, the order of
 * the counted buckets, and what callers get when the reply is empty or fails. The area is read
 * from the request that the backend recorded. The order is tested on plain data without a request,
 * and the fallbacks with a replaced or failing post.
 */
import type { QVLocation } from 'attendee-common';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { fallbackCategories, fallbackSubcategories } from '../categories/catalogueItems';
import { extractSortedNeighborhoods } from './extractSortedNeighborhoods';
import { fetchDynamicCategoriesData } from './fetchDynamicCategoriesData';
import { fetchNeighborhoodsData } from './fetchNeighborhoodsData';

const coordinates = { latitude: 40.7, longitude: -73.9 };
const place = { place_id: '7', name: 'Here', coordinates };
/**
 * The key serves as display name too, since a neighbourhood without either is dropped. Without a
 * count, doc_count is undefined.
 */
const bucket = (key: string, doc_count?: number) => ({ key, display_name: key, doc_count });

// The place has coordinates and an id in the first three rows that have a location, so there the
// location type alone decides which of them is sent.
it.each<[QVLocation | undefined, object]>([
  [undefined, {}],
  [{ ...place, location_type: 'gps' }, { point_radius: { ...coordinates, radius: '80km' } }],
  [{ ...place, location_type: 'ip' }, { point_radius: { ...coordinates, radius: '80km' } }],
  [{ ...place, location_type: 'deep_link' }, { places: ['7'] }],
  [{ ...place, place_id: undefined, location_type: 'unknown' }, {}],
])('counts the events around %j', async (location, area) => {
  await fetchNeighborhoodsData(location);
  const { places, point_radius } = (backend.requests[0]?.data.event_search ?? {}) as Record<string, unknown>;
  // toEqual treats an undefined property as absent, so {} stands for a request with neither
  // filter.
  expect({ places, point_radius }).toEqual(area);
});

it('orders by count, neighbourhoods before boroughs', () => {
  const sorted = extractSortedNeighborhoods({
    places_borough: { buckets: [bucket('borough', 5), null] },
    places_neighborhood: { buckets: [bucket('uncounted'), bucket('small', 2), bucket('large', 5)] },
  });
  // 'large' and 'borough' both count 5. The sort is stable and neighbourhoods are read first, so
  // 'large' stays ahead. 'uncounted' ranks as 0, and the null bucket is skipped.
  expect(sorted.map(({ key }) => key)).toEqual(['large', 'borough', 'small', 'uncounted']);
});

it('replaces only an empty list by its fallback', async () => {
  // Both keys are subcategories, so the list of categories comes out empty and only that one is
  // replaced. The counts 1 and 4 arrive in ascending order, which shows that the result is sorted.
  const buckets = [bucket('QuorviaSubCategory/3004', 1), bucket('QuorviaSubCategory/3027', 4)];
  host.override('HTTPClientBridge', 'post', async () => ({
    events: { aggs: { qv_category_tags: { buckets } } },
  }));
  const { categories, subcategories } = await fetchDynamicCategoriesData();
  // toBe expects the fallback array itself, not a copy.
  expect(categories).toBe(fallbackCategories);
  expect(subcategories.map(({ tag }) => tag)).toEqual(['QuorviaSubCategory/3027', 'QuorviaSubCategory/3004']);
});

it('logs a failure and falls back', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(console, 'error').mockImplementation(() => {});
  backend.faults.set('POST /destination/search', { statusCode: 500 });
  // Neighbourhoods have no fallback list, so a failure leaves them empty.
  expect(await fetchNeighborhoodsData()).toEqual([]);
  expect(await fetchDynamicCategoriesData()).toEqual({
    categories: fallbackCategories,
    subcategories: fallbackSubcategories,
  });
  // One action for each of the two failed fetches.
  expect(host.callsOf('DevTrackerBridge', 'logAction')).toHaveLength(2);
});
