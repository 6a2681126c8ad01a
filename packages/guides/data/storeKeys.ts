/* Keys of the common data store. */

export const guideKey = (guideId: string) => `guide-${guideId}`;

/** The lines into which the title of a guide breaks. */
export const titleLinesKey = (guideId: string) => `guide-${guideId}-title-text-lines`;

/** True once the shared list holds the user's followed guides. */
export const FOLLOWING_GUIDES_INITIALIZED = 'following-guides-initialized';

/** The user's bookmarks at the time of the prefetch. */
export const SAVED_EVENT_IDS = 'saved-event-ids';

/** The platform's record of a saved event, unchecked. */
export const savedEventKey = (eventId: string) => `saved-event-${eventId}`;
