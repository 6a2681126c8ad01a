/*
 * Shows the collection's past events on the shared past events screen. Spreading usePastEvents()
 * hands over the provider's list with its loading state, so this has to be rendered below that
 * provider. The other props choose the card and the names used for telemetry.
 */
import { CollectionEvent } from '../eventCards/CollectionEvent';
import { PastEventsScreen } from '../pastEvents/PastEventsScreen';
import { COLLECTION_CATEGORY } from '../telemetry/analytics';
import { HEAP_SCREENS } from '../telemetry/heapEvents';
import { PAST_EVENTS_TTI, PAST_EVENTS_VIEW } from '../telemetry/traces';
import { usePastEvents } from './CollectionDetailsProvider';

export function PastEventsView() {
  return (
    <PastEventsScreen
      {...usePastEvents()}
      Card={CollectionEvent}
      surface="collection_page"
      screen={HEAP_SCREENS.COLLECTION_DETAILS_PAST_EVENTS_PAGE}
      category={COLLECTION_CATEGORY}
      ttiTraceInfo={PAST_EVENTS_TTI}
      viewInfo={PAST_EVENTS_VIEW}
    />
  );
}
