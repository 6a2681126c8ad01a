/*
 * Counts events by neighbourhood, borough or category for the filters of a search. An event can
 * yield several keys and is then counted under each, so the counts may add up to more than the
 * number of events.
 */
import type { ListedEvent } from '../events/listedEvents';
import type { Area } from '../places/cities';

type Keys = (event: ListedEvent) => { id: string; name: string }[];

const AGGREGATIONS: Record<string, Keys> = {
  places_neighborhood: ({ neighborhood }) => (neighborhood ? [keyed('neighbourhood', neighborhood)] : []),
  places_borough: ({ neighborhood }) => (neighborhood ? [keyed('borough', neighborhood.borough)] : []),
  qv_category_tags: ({ tags }) =>
    tags.filter(({ tag }) => tag.includes('Category/')).map(({ tag, name }) => ({ id: tag, name })),
};

/**
 * `findEvents` takes the part after the slash as the area's id, so the two have to agree on this
 * form.
 */
const keyed = (kind: string, { id, name }: Area) => ({ id: `${kind}/${id}`, name });

/** The `aggs` of a search response: for each requested name, the events counted by key, largest first. */
export function aggregate(events: ListedEvent[], names: string[] = []) {
  return Object.fromEntries(names.map(name => [name, { buckets: buckets(events, AGGREGATIONS[name]) }]));
}

/**
 * An unknown name has no key function and falls back to an empty bucket list. Equal counts stay in
 * order of first appearance.
 */
function buckets(events: ListedEvent[], keysOf: Keys = () => []) {
  const byKey = new Map<string, { key: string; display_name: string; doc_count: number }>();
  for (const { id, name } of events.flatMap(keysOf))
    byKey.set(id, { key: id, display_name: name, doc_count: (byKey.get(id)?.doc_count ?? 0) + 1 });
  return [...byKey.values()].sort((a, b) => b.doc_count - a.doc_count);
}
