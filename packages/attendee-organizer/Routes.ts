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

/** What the error screen loads again. A name, as the state of the navigation can't hold functions. */
export type ReloadAction = 'reloadOrganizer' | 'reloadCollections';

export type OrganizerProfileRoutes = {
  organizerProfile: { disableAnimation?: boolean } | undefined;
  organizerCompletedEvents: undefined;
  organizerProfileError: { onRetry?: ReloadAction } | undefined;
  organizerCollectionDetails: { collectionId?: string } | undefined;
};
