/** The stack within the collection's screen. */
export const CollectionDetailsStackRoutes = {
  CollectionDetails: 'collectionDetails',
  PastEvents: 'pastEvents',
} as const;

export type CollectionDetailsRoutes = { collectionDetails: undefined; pastEvents: undefined };
