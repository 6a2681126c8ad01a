/**
 * Collects the names under which user actions, screens, categories and buckets are reported.
 * `trackEvent` falls back to this category when the caller gives none, while the home screen picks
 * one from `HEAP_CATEGORIES` according to whether a search is active. The values are what gets
 * sent, so editing one renames it in the reports, whereas renaming a key affects the code alone.
 */
export const CATEGORY = 'Native App';

/** The source of a follow that starts on an organizer card in the feed. */
export const HOME_FEED_CATEGORY = 'home-feed';

/**
 * A value can't be derived from its key: FOLLOW_ORGANIZER_SUCCESS ends in 'Successful', and
 * LOGIN_POPUP is written 'LoginPopUp' where CLOSE_LOGIN_POPUP is 'CloseLogInPopUp'. Keep such
 * spellings as they are, or the same action would be counted under two names.
 */
export const HEAP_EVENTS = {
  CHAT_PROMPT_CLICK: 'ChatPromptClick',
  CHAT_RESULTS_VIEWED: 'ChatResultsViewed',
  CHAT_VIEW_ALL: 'ChatViewAll',
  CHAT_SEND_QUERY: 'ChatSendQuery',
  EVENT_CARD_CLICK: 'EventCardClick',
  FILTERS_ICON_TAP: 'FiltersIconTap',
  FILTERS_ITEM_TAP: 'FiltersItemTap',
  SEARCHBAR_TAP: 'SearchbarTap',
  LOCATION_CLICK: 'LocationClick',
  FEED_LOADED: 'FeedLoaded',
  PERSONALIZED_BUCKET_SHOWN: 'PersonalizedBucketShown',
  BUCKET_SHOWN: 'BucketShown',
  BUCKET_LATERAL_SCROLL: 'BucketLateralScroll',
  SEARCH_SUBMIT: 'SearchSubmit',
  HOME_AMOUNT_SEEN: 'HomeAmountSeen',
  HOME_SHOW_EVENTS: 'HomeShowEvents',
  LOCATION_ADJUSTMENT: 'LocationAdjustment',
  LIKE_EVENT_ATTEMPT: 'LikeEventAttempt',
  LIKE_EVENT: 'LikeEvent',
  UNLIKE_EVENT: 'UnlikeEvent',
  LOCATION_ON_LOAD: 'LocationOnLoad',
  LOGIN_POPUP: 'LoginPopUp',
  CLOSE_LOGIN_POPUP: 'CloseLogInPopUp',
  CLICK_LOGIN_POPUP: 'ClickLogInPopUp',
  SHARE: 'Share',
  HOME_SEE_ALL: 'HomeSeeAll',
  SEARCH_AMOUNT_SEEN: 'SearchAmountSeen',
  SEARCH_SHOW_EVENTS: 'SearchShowEvents',
  CHOOSE_DATE: 'ChooseDate',
  RESET_ALL_FILTERS: 'ResetAllFilters',
  RESET_CATEGORY_FILTERS: 'ResetCategoryFilters',
  CUSTOM_BACK_TO_FILTERS: 'CustomBackToFilters',
  CUSTOM_SAVE_DATE: 'CustomSaveDate',
  CUSTOM_DATE_RESET: 'CustomDateReset',
  SHOW_ALL_CATEGORY_FILTERS: 'ShowAllCategoryFilters',
  SHOW_LESS_CATEGORY_FILTERS: 'ShowLessCategoryFilters',
  CLOSE_FILTERS: 'CloseFilters',
  MUTE_HOME: 'MuteHome',
  UNMUTE_HOME: 'UnmuteHome',
  PLAY_HOME: 'PlayHome',
  PAUSE_HOME: 'PauseHome',
  DEEP_LINK: 'DeepLink',
  PULL_TO_REFRESH: 'PullToRefresh',
  SCREEN_VIEW_EVENT_SECTION: 'ScreenViewEventSection',
  USE_CASE_SCROLL: 'UseCaseScroll',
  USE_CASE_TAB_CLICK: 'UseCaseTabClick',
  PEOPLE_YOU_MAY_KNOW_DISMISS: 'PeopleYouMayKnowDismiss',
  PEOPLE_YOU_MAY_KNOW_VIEW_ALL: 'PeopleYouMayKnowViewAll',
  MOBILE_SCROLL_DEPTH: 'MobileScrollDepth',
  SEARCH_STABLE_ID_NOT_SET: 'SearchStableIdNotSet',
  ORGANIZER_RECOMMENDATION_SHOWN: 'OrganizerRecommendationShown',
  ORGANIZER_RECOMMENDATION_DISMISSED: 'OrganizerRecommendationDismissed',
  FOLLOW_ORGANIZER_CLICK: 'FollowOrganizerClick',
  UNFOLLOW_ORGANIZER_CLICK: 'UnfollowOrganizerClick',
  FOLLOW_ORGANIZER_SUCCESS: 'FollowOrganizerSuccessful',
} as const;

/**
 * Screens are capitalised and categories are not: SEARCH is 'Search' here and 'search' below, so
 * the two maps can't stand in for each other.
 */
export const HEAP_SCREENS = {
  FEED: 'Feed',
  SEARCH_RESULTS: 'SearchResults',
  SEARCH: 'Search',
  SEARCH_AUTOCOMPLETE: 'SearchAutocomplete',
  CHAT_MODAL: 'ChatModal',
} as const;

/**
 * 'home-feed' is also the value of `HOME_FEED_CATEGORY`; the two have to change together to remain
 * one category.
 */
export const HEAP_CATEGORIES = {
  HOME_FEED: 'home-feed',
  SEARCH: 'search',
  SEARCH_AUTOCOMPLETE: 'search-autocomplete',
  FOLLOW_REMINDER: 'follow-reminder',
} as const;

export const HEAP_BUCKETS = {
  RECOMMENDATIONS: 'recommendations',
} as const;
