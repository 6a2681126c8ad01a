import type { DestinationEvent } from './DestinationEvent';

/** Inserts the ads into `results` in place: at the given positions, and after those at the ones they ask for. */
export function mergeResultPromotedEvents(
  results: DestinationEvent[],
  promoted: readonly DestinationEvent[],
  positions: readonly number[],
) {
  promoted.forEach((event, index) => {
    const ad = event.promoted_listing_metadata;
    if (!ad) return;
    ad.index_in_results = positions[index] ?? ad.index_in_results ?? 0;
    results.splice(ad.index_in_results, 0, event);
  });
}
