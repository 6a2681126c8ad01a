/** How events of the experiment service are named: a category, an area, an action and an object. */

export const AnalyticsScreen = {
  AUTOCOMPLETE: 'Autocomplete',
  FEED: 'Feed',
  SEARCH: 'Search',
  SEARCH_RESULTS: 'SearchResults',
  DETAIL: 'Detail',
  SAVED_EVENTS: 'SavedEvents',
  VIEW_ALL_DETAIL: 'ViewAllDetail',
  MY_TICKETS: 'MyTickets',
  TICKET_DETAILS: 'TicketDetails',
  ORGANIZER_PROFILE: 'OrganizerProfile',
  ORGANIZERS_YOU_FOLLOW: 'OrganizersYouFollow',
  CHAT_MODAL: 'ChatModal',
  COLLECTION_DETAILS: 'CollectionPage',
} as const;

/**
 * logEvent passes these values on as they are written, so their spelling matters: 'Social Graph'
 * has a space, 'SearchResults' has none. A key may differ from its value, as COLLECTION_DETAILS
 * does from 'CollectionPage'.
 */
export const AnalyticsCategory = {
  HOMEPAGE: 'Homepage',
  ALL: 'All',
  SEARCH: 'Search',
  SEARCH_RESULTS: 'SearchResults',
  SAVED_EVENTS: 'SavedEvents',
  SOCIAL_GRAPH: 'Social Graph',
  PROFILE: 'Profile',
  ORGANIZER_PROFILE: 'OrganizerProfile',
  COLLECTION_DETAILS: 'CollectionPage',
} as const;

/**
 * 'All' is also a category; the other areas are not, so a category and an area given in the wrong
 * order don't compile.
 */
export const AnalyticsArea = {
  ALL: 'All',
  CHAT_ENTRY: 'Chat Entry',
  CHAT_MODAL: 'Chat Modal',
  ONBOARDING: 'Onboarding',
} as const;

/**
 * logEvent accepts only these, while logActionEvent takes any string and isn't checked against
 * them.
 */
export const AnalyticsAction = {
  CLICK: 'Click',
  VIEW: 'View',
  SAVE: 'Save',
  SUCCESS: 'Success',
  SUBMIT: 'Submit',
  EVENT_CARD_CLICK: 'EventCardClick',
  FILTERS_ICON_TAP: 'FiltersIconTap',
  FILTERS_ITEM_TAP: 'FiltersItemTap',
  LIKE_EVENT: 'LikeEvent',
  LOCATION_ADJUSTMENT: 'LocationAdjustment',
  LOCATION_CLICK: 'LocationClick',
  SEARCHBAR_TAP: 'SearchbarTap',
  SEARCH_SUBMIT: 'SearchSubmit',
  VIEW_MORE: 'ViewMore',
} as const;

/**
 * LIKE_EVENT and VIEW_MORE are keys of the actions too, but the values differ by a space:
 * 'LikeEvent' is the action, 'Like Event' the object.
 */
export const AnalyticsObject = {
  AUTOCOMPLETE_RESULTS: 'Autocomplete Results',
  CHAT_PROMPT: 'Chat Prompt',
  VIEW_MORE: 'View More',
  REFINE_OPTION: 'Refine Option',
  SEND_QUERY: 'Send Query',
  SEARCH_RESULTS: 'Search Results',
  EVENT_CARD: 'Event Card',
  EVENT_LIST_CARD: 'Event List Card',
  EVENT_LIST: 'Event List',
  FILTERS_APPLIED: 'Filters Applied',
  FILTER_PILL: 'Filter Pill',
  FILTERS_TAB: 'Filters Tab',
  LIKE_EVENT: 'Like Event',
  UNLIKE_EVENT: 'Unlike Event',
  SHARE_EVENT: 'Share Event',
  FOLLOW_FRIEND: 'Follow Friend',
  FOLLOW_ORGANIZER: 'Follow Organizer',
  MAP_LOCATION: 'Map Location',
  BUCKET: 'Bucket',
  PERSONALIZED_BUCKET: 'Personalized Bucket',
  UNFOLLOW_ORGANIZER: 'Unfollow Organizer',
} as const;

/**
 * The union of a table's values. It is a union of literals only because the tables are `as const`;
 * otherwise it would be string.
 */
type ValueOf<Table> = Table[keyof Table];
/**
 * A type may share its constant's name, so one import brings both.
 */
export type AnalyticsScreen = ValueOf<typeof AnalyticsScreen>;
export type AnalyticsCategory = ValueOf<typeof AnalyticsCategory>;
export type AnalyticsArea = ValueOf<typeof AnalyticsArea>;
export type AnalyticsAction = ValueOf<typeof AnalyticsAction>;
export type AnalyticsObject = ValueOf<typeof AnalyticsObject>;
