/** The analytics label of a dismissed follow-organizer sheet. */
export const FollowOrganizerCloseReason = {
  MAYBE_LATER: 'maybe_later',
  CLOSE_BUTTON: 'close_button',
} as const;

export type FollowOrganizerCloseReason =
  (typeof FollowOrganizerCloseReason)[keyof typeof FollowOrganizerCloseReason];
