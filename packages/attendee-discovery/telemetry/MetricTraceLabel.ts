/**
 * Labels the performance traces, and doubles as the list that `abandonAllTraces` walks. Each of
 * the 20 entries there gives one time-to-interact and one network trace to abandon, so a new entry
 * adds two calls and changes the total that the telemetry test expects. REACT_RECOMMENDATIONS_ALL
 * has no 'react_' prefix in its value, which is the same string as a log action's.
 */
export const MetricTraceLabel = {
  REACT_HOME_FEED: 'react_home_feed',
  REACT_HOME_FEED_AUTH_LOAD: 'react_home_feed_auth_load',
  REACT_HOME_FEED_LOGGED_IN: 'react_home_feed_logged_in',
  REACT_HOME_FEED_LOGGED_OUT: 'react_home_feed_logged_out',
  REACT_HOME_FEED_RENDERING: 'react_home_feed_rendering',
  REACT_CITY_BROWSE: 'react_city_browse',
  REACT_RECOMMENDATIONS_ALL: 'my_feed_recommendations_all',
  REACT_RECOMMENDATIONS_HOLISTIC: 'react_recommendations_two_towers',
  REACT_RECOMMENDATIONS_MEGABUCKET: 'react_recommendations_mega_bucket',
  REACT_RECOMMENDATIONS_ORGANIZERS_YOU_FOLLOW: 'react_recommendations_organizers_you_follow',
  REACT_FRIENDS_RECOMMENDATIONS: 'react_friends_recommendations',
  REACT_PEOPLE_YOU_MAY_KNOW: 'react_people_you_may_know',
  REACT_ORGANIZER_CANDIDATES: 'react_organizer_candidates',
  REACT_VIBES_LISTS: 'react_vibes_lists',
  REACT_SEARCH_AUTOCOMPLETE: 'react_search_autocomplete',
  REACT_SEARCH_AUTOCOMPLETE_NETWORK_FETCH: 'react_search_autocomplete_network_fetch',
  REACT_SEARCH_AUTOCOMPLETE_RENDERING: 'react_search_autocomplete_rendering',
  REACT_SEARCH_TOTAL_LOAD_TIME: 'react_search_total_load_time',
  REACT_SEARCH_RENDERING: 'react_search_rendering',
  REACT_SEARCH_NETWORK_CALL: 'react_search_network_call',
} as const;

/** The search results screen's own time-to-interact trace. */
export const SEARCH_FEED_TRACE_LABEL = 'react_search_feed';
