/** The category of events that name none. */
export const CATEGORY = 'Native App';

/** The events of the widgets that every feature shares. */
export const HEAP_EVENTS = {
  EVENT_CARD_CLICK: 'EventCardClick',
  EVENT_CARD_IMPRESSION: 'EventCardImpression',
  LIKE_EVENT_ATTEMPT: 'LikeEventAttempt',
  LIKE_EVENT: 'LikeEvent',
  UNLIKE_EVENT: 'UnlikeEvent',
  SHARE: 'Share',
  MUTE_EVENT_CARD: 'MuteEventCard',
  UNMUTE_EVENT_CARD: 'UnmuteEventCard',
  PLAY_EVENT_CARD: 'PlayEventCard',
  PAUSE_EVENT_CARD: 'PauseEventCard',
  SEE_IF_FRIENDS_ARE_GOING_CLICKED: 'SeeIfFriendsAreGoingClicked',
  FIND_FRIENDS_CLICKED: 'FindFriendsClicked',
  HOW_IT_WORKS_CLICKED: 'HowItWorksClicked',
} as const;
