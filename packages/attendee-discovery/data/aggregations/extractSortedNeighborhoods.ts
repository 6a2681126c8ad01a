import { asList, asNumber, asRecord, asText } from 'attendee-common';
import { NEIGHBORHOOD_AGGREGATIONS } from '../../search/aggregations';

export interface NeighborhoodItem {
  /** The kind of place (neighbourhood or borough), a slash and the place id. */
  key: string;
  display_name: string;
  doc_count?: number;
}

/** The neighbourhoods and boroughs in a response's `aggs`, most events first. */
export function extractSortedNeighborhoods(aggs: unknown): NeighborhoodItem[] {
  return NEIGHBORHOOD_AGGREGATIONS.flatMap(
    name => asList(asRecord(asRecord(aggs)?.[name])?.buckets, readNeighborhood) ?? [],
  ).sort((a, b) => (b.doc_count ?? 0) - (a.doc_count ?? 0));
}

function readNeighborhood(value: unknown): NeighborhoodItem | undefined {
  const bucket = asRecord<NeighborhoodItem>(value);
  const key = asText(bucket?.key);
  const display_name = asText(bucket?.display_name);
  return key && display_name ? { key, display_name, doc_count: asNumber(bucket?.doc_count) } : undefined;
}
