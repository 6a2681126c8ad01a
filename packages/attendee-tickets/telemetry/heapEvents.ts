/**
 * Holds the names under which analytics events, screens and categories are sent, and derives types
 * from them. `as const` keeps the values literal, so the union types follow the tables: a new
 * entry is allowed at once, and a misspelt name doesn't fit the type. `MY_TICKETS_CATEGORY` is the
 * default that `telemetry` is created with; an event can name another category itself.
 */
export const MY_TICKETS_CATEGORY = 'mytickets';
export const TICKET_DETAILS_CATEGORY = 'ticket-details';

/**
 * A screen's name goes out as the `screen` property of a `ScreenView` event, so `RequestRefund`
 * here doesn't clash with the event of that name below.
 */
export const HEAP_SCREENS = {
  MY_TICKETS: 'MyTickets',
  TICKET_DETAILS: 'TicketDetails',
  REQUEST_REFUND: 'RequestRefund',
  PAST_TICKETS: 'PastTickets',
} as const;

export type HeapScreen = (typeof HEAP_SCREENS)[keyof typeof HEAP_SCREENS];

/**
 * The values are what is sent, and some differ from their keys: `REPORT_EVENT` sends
 * `ReportEventAttempt`. Renaming a key touches only code, while a changed value splits an event's
 * figures between two names.
 */
export const HEAP_EVENTS = {
  ADD_TO_CALENDAR_ATTEMPT: 'AddToCalendarAttempt',
  ADD_TO_WALLET_ATTEMPT: 'AddToWalletAttempt',
  CANCEL_EVENT_ATTEMPT: 'CancelEventAttempt',
  CANCEL_EVENT_SUCCESS: 'CancelEventSuccess',
  CLAIM_TICKET: 'ClaimTicket',
  CONTACT_ORGANIZER_ATTEMPT: 'ContactOrganizerAttempt',
  FOLLOW_ORGANIZER_CLICK: 'FollowOrganizerClick',
  FOLLOW_ORGANIZER_FAILURE: 'FollowOrganizerFailure',
  FOLLOW_ORGANIZER_SUCCESSFUL: 'FollowOrganizerSuccessful',
  MY_TICKET_CLICKED: 'MyTicketClicked',
  OPEN_ORDER_CHANGES: 'OpenOrderChanges',
  REPORT_EVENT: 'ReportEventAttempt',
  REQUEST_REFUND: 'RequestRefund',
  REQUEST_REFUND_SUBMIT: 'RequestRefundSubmit',
  SEE_EVENT_DETAILS: 'SeeEventDetails',
  SEE_IF_FRIENDS_ARE_GOING_SHOWN: 'SeeIfFriendsAreGoingShown',
  SHARE_TICKETS: 'ShareTickets',
  UNFOLLOW_ORGANIZER_CLICK: 'UnfollowOrganizerClick',
  UNFOLLOW_ORGANIZER_SUCCESSFUL: 'UnfollowOrganizerSuccessful',
  VIEW_MAP: 'ViewMap',
  VIEW_ONLINE_EVENT_LINK: 'ViewLinksOnlineEventClick',
  TICKET_REPOSITORY_ORDERS_CACHE_HIT: 'OfflineTicketsOrdersCacheHit',
  TICKET_REPOSITORY_ORDERS_CACHE_MISS: 'OfflineTicketsOrdersCacheMiss',
  TICKET_REPOSITORY_ORDERS_REFRESH_STARTED: 'OfflineTicketsOrdersRefreshStarted',
  TICKET_REPOSITORY_ORDERS_REFRESH_SUCCESS: 'OfflineTicketsOrdersRefreshSuccess',
  TICKET_REPOSITORY_ORDERS_REFRESH_FAILURE: 'OfflineTicketsOrdersRefreshFailure',
  TICKET_REPOSITORY_ORDER_DETAIL_CACHE_HIT: 'OfflineTicketsOrderDetailCacheHit',
  TICKET_REPOSITORY_ORDER_DETAIL_CACHE_MISS: 'OfflineTicketsOrderDetailCacheMiss',
  TICKET_REPOSITORY_ORDER_DETAIL_NETWORK_REQUEST_STARTED: 'OfflineTicketsOrderDetailNetworkRequestStarted',
  TICKET_REPOSITORY_ORDER_DETAIL_NETWORK_REQUEST_SUCCESS: 'OfflineTicketsOrderDetailNetworkRequestSuccess',
  TICKET_REPOSITORY_ORDER_DETAIL_REFRESH_STARTED: 'OfflineTicketsOrderDetailRefreshStarted',
  TICKET_REPOSITORY_ORDER_DETAIL_REFRESH_SUCCESS: 'OfflineTicketsOrderDetailRefreshSuccess',
  TICKET_REPOSITORY_ORDER_DETAIL_REFRESH_FAILURE: 'OfflineTicketsOrderDetailRefreshFailure',
  LOTA_WEBVIEW_ERROR: 'LotaWebViewError',
  LOTA_WEBVIEW_MESSAGE: 'LotaWebViewMessage',
  LOTA_WEBVIEW_LOADED: 'LotaWebViewLoaded',
  LOTA_WEBVIEW_LOAD_ERROR: 'LotaWebViewLoadError',
  LOTA_WEBVIEW_SIGNIN_REDIRECT: 'LotaWebViewSigninRedirect',
} as const;

/**
 * The union of the values, not of the keys: 'ViewMap' fits, 'VIEW_MAP' doesn't.
 */
export type HeapEvent = (typeof HEAP_EVENTS)[keyof typeof HEAP_EVENTS];
