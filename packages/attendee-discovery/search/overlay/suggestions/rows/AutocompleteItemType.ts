/**
 * Names the kinds of suggestion rows, as constants and as the union type of their values.
 */
export const AutocompleteItemType = {
  EVENT: 'event',
  CATEGORY: 'category',
  ORGANIZER: 'organizer',
  VENUE: 'venue',
  ARTIST: 'artist',
} as const;

export type AutocompleteItemType = (typeof AutocompleteItemType)[keyof typeof AutocompleteItemType];
