import type { DiscoveryEvent } from '../../../events/model/DiscoveryEvent';
import type { SearchResultsState } from './SearchResultsState';

/** Removes the ads that the user hid. An organic result of the same event stays. */
export function filterHiddenEvents(
  hiddenIds: readonly string[],
  state: SearchResultsState,
): SearchResultsState {
  if (hiddenIds.length === 0) return state;
  const isHidden = (event: DiscoveryEvent) => hiddenIds.includes(event.id.organicId);
  return {
    ...state,
    currentEvents: state.currentEvents.filter(
      event => !(event.promotedListingMetadata?.is_promoted_event && isHidden(event)),
    ),
    promotedBucket: state.promotedBucket.filter(event => !isHidden(event)),
  };
}
