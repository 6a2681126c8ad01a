/* Keys of the common data store. */

export const guideKey = (guideId: string) => `guide-${guideId}`;

/** True once the shared list holds the user's followed guides. */
export const FOLLOWING_GUIDES_INITIALIZED = 'following-guides-initialized';
