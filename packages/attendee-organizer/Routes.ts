/** The routes of this root's stack. */
export const ROUTES = {
  organizerProfile: 'organizerProfile',
  completedEvents: 'organizerCompletedEvents',
  organizerProfileError: 'organizerProfileError',
  collectionDetails: 'organizerCollectionDetails',
} as const;

/** First segments of paths that the host opens. */
export const EXTERNAL_ROUTES = {
  signin: 'signin',
  listings: 'event',
  contactOrganizer: 'contact_organizer',
} as const;

export type OrganizerProfileRoutes = {
  organizerProfile: { disableAnimation?: boolean } | undefined;
  organizerCompletedEvents: undefined;
  /** Names what to load again: the state of the navigation can't hold functions. */
  organizerProfileError: { onRetry?: 'reloadOrganizer' | 'reloadCollections' } | undefined;
  organizerCollectionDetails: { collectionId?: string } | undefined;
};
