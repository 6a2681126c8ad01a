/**
 * Names the actions that are logged, and derives the labels for their outcomes. The values follow
 * no single pattern ('city-browse', 'promoted/events', 'search_autocomplete'), so one can't be
 * worked out from its key. Some already carry their outcome, as in 'vibes_lists_io_error'.
 */
export const LogActions = {
  TWO_TOWERS: 'two_towers',
  MEGA_BUCKET: 'mega_bucket',
  MY_FEED_RECOMMENDATIONS_ALL: 'my_feed_recommendations_all',
  ORGANIZERS_YOU_FOLLOW: 'organizers_you_follow',
  FRIENDS_RECOMMENDATIONS_IO_ERROR: 'friends_recommendations_io_error',
  FRIENDS_RECOMMENDATIONS_IO_SUCCESS: 'friends_recommendations_io_success',
  PEOPLE_YOU_MAY_KNOW_IO_ERROR: 'people_you_may_know_io_error',
  PEOPLE_YOU_MAY_KNOW_IO_SUCCESS: 'people_you_may_know_io_success',
  ORGANIZER_CANDIDATES_IO_ERROR: 'organizer_candidates_io_error',
  ORGANIZER_CANDIDATES_IO_SUCCESS: 'organizer_candidates_io_success',
  VIBES_LISTS_IO_ERROR: 'vibes_lists_io_error',
  VIBES_LISTS_IO_SUCCESS: 'vibes_lists_io_success',
  CITY_BROWSE: 'city-browse',
  PROMOTED_EVENTS: 'promoted/events',
  SEARCH: 'search',
  SEARCH_AUTO_COMPLETE: 'search_autocomplete',
  TRENDING: 'trending',
  FETCH_FEED_DATA: 'fetch_feed_data',
  GEO_HIERARCHY_FROM_COORDINATES: 'geo_hierarchy_from_coordinates',
  GEO_PLACE_FROM_REQUEST: 'geo_place_from_request',
  GEO_PLACE_FROM_GOOGLE_PLACE_ID: 'geo_place_from_google_place_id',
  GEO_PLACE_FROM_LOCATION_SLUG: 'geo_place_from_location_slug',
  GOOGLE_AUTO_COMPLETE: 'google_place_autocomplete',
  USERS_ME_PLACES_SAVE: 'users_me_places_save',
} as const;

/**
 * The suffix is joined with a space and a capital: 'search' becomes 'search Success'. An outcome
 * already in the label is not noticed, so it would be named twice.
 */
export const getSuccessLogAction = (label: string) => `${label} Success`;
export const getErrorLogAction = (label: string) => `${label} Error`;
