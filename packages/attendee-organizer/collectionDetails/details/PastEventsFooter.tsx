/*
 * Previews a collection's past events from the list in CollectionDetailsProvider, so it has to be
 * rendered below that provider. The path to all of them comes out as '/pastEvents'.
 */
import { CollectionEvent } from '../../eventCards/CollectionEvent';
import { PastEventsPreview } from '../../eventCards/PastEventsPreview';
import { usePastEvents } from '../CollectionDetailsProvider';
import { CollectionDetailsStackRoutes } from '../CollectionDetailsStackRoutes';

export const PastEventsFooter = ({ isAuthenticated }: { isAuthenticated: boolean }) => (
  <PastEventsPreview
    {...usePastEvents()}
    isAuthenticated={isAuthenticated}
    Card={CollectionEvent}
    surface="collection_page"
    allEventsPath={`/${CollectionDetailsStackRoutes.PastEvents}`}
  />
);
