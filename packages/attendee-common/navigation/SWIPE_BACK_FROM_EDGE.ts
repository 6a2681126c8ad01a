/**
 * Screen options. Since iOS 26 a swipe that starts anywhere goes back. Screens that are themselves swiped sideways, that
 * hold what the user has filled in, or whose header has no way back, keep the swipe from the screen's edge alone.
 */
export const SWIPE_BACK_FROM_EDGE = { fullScreenGestureEnabled: false } as const;
