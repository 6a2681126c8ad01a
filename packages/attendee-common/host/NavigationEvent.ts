export const SET_ROUTE_EVENT_TYPE = 'setRoute';
export const FOCUS_EVENT_TYPE = 'focus';
export const EXTRA_TAB_TAP_EVENT_TYPE = 'extraTabTap';

/** Sent to every subscriber for every container; a subscriber picks its own by `identifier`. */
export type NavigationEvent =
  | { type: typeof SET_ROUTE_EVENT_TYPE; identifier: string; route: string }
  | { type: typeof FOCUS_EVENT_TYPE; identifier: string; hasFocus?: boolean }
  | { type: typeof EXTRA_TAB_TAP_EVENT_TYPE; identifier: string; tabIndex: number };
