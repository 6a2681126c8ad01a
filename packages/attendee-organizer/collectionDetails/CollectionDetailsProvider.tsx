/*
 * Holds one collection, its organizer and two event lists for the screens below. The upcoming and
 * the past events come from separate calls of one hook, each with its own loading and error state,
 * so one list can fail while the other is shown. Screens read their part through the exported
 * hooks, which throw outside the provider.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { useFetchCollectionEvents } from '../data/collectionEvents/useFetchCollectionEvents';
import type { CollectionInfo } from '../data/collections/CollectionInfo';
import type { OrganizerInfo } from '../organizer/OrganizerInfo';

type CollectionOrganizer = Pick<OrganizerInfo, 'id' | 'name' | 'imageUrl' | 'isVerified'>;
type EventList = ReturnType<typeof useFetchCollectionEvents>;

interface CollectionDetailsContextValue {
  collectionDetailsContext: { details: CollectionInfo; organizer: CollectionOrganizer };
  futureEventsContext: EventList;
  pastEventsContext: EventList;
}

interface Props {
  collection: CollectionInfo;
  organizer: CollectionOrganizer;
  children: ReactNode;
}

/**
 * The undefined default lets useDetailsContext tell a missing provider from a real value.
 */
const CollectionDetailsContext = createContext<CollectionDetailsContextValue | undefined>(undefined);

/** Loads a collection's events for the screens below, once each time the collection is opened. */
export function CollectionDetailsProvider({ collection, organizer, children }: Props) {
  const collectionId = collection.id;
  const futureEventsContext = useFetchCollectionEvents({ collectionId, timeFilter: 'current_future' });
  const pastEventsContext = useFetchCollectionEvents({ collectionId, timeFilter: 'past' });
  // The value is a new object at each render, so a change in either list renders the readers of
  // the other one too.
  return (
    <CollectionDetailsContext
      value={{
        collectionDetailsContext: { details: collection, organizer },
        futureEventsContext,
        pastEventsContext,
      }}
    >
      {children}
    </CollectionDetailsContext>
  );
}

export const useCollection = () => useDetailsContext('useCollection').collectionDetailsContext;

export const useFutureEvents = () => useDetailsContext('useFutureEvents').futureEventsContext;

export const usePastEvents = () => useDetailsContext('usePastEvents').pastEventsContext;

/**
 * Takes the name of the calling hook, so that the error names what the screen used.
 */
function useDetailsContext(accessor: string): CollectionDetailsContextValue {
  const context = useContext(CollectionDetailsContext);
  if (!context) throw new Error(`${accessor} must be used within a CollectionDetailsProvider`);
  return context;
}
