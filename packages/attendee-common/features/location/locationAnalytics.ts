/*
 * Sends the analytics events of the location reminder, all under one category. `trackLocationPick`
 * goes through `trackReminderEvent` and adds by which way the city was picked.
 */
import { trackEvent } from '../../analytics/trackEvent';

const CATEGORY = 'profile';

export const HEAP_EVENTS = {
  MODAL_CANCEL: 'ModalCancel',
  SELECT_CITY: 'SelectCity',
  CHOOSE_LOCATION: 'ChooseLocation',
  MAYBE_LATER: 'MaybeLater',
} as const;

export const HEAP_SCREENS = { LOCATION_REMINDER: 'LocationReminder' } as const;

export const LOCATION_PICK_METHOD_PARAMS = {
  NEARBY: 'Nearby',
  FOUND: 'Found Locations',
  POPULAR: 'Popular Locations',
} as const;

export type LocationPickMethod =
  (typeof LOCATION_PICK_METHOD_PARAMS)[keyof typeof LOCATION_PICK_METHOD_PARAMS];

/**
 * `params` replaces the default and isn't merged with it, so a caller with its own parameters has
 * to name the screen again, as `trackLocationPick` does.
 */
export function trackReminderEvent(
  action: (typeof HEAP_EVENTS)[keyof typeof HEAP_EVENTS],
  params: Record<string, string> = { Screen: HEAP_SCREENS.LOCATION_REMINDER },
) {
  trackEvent({ action, category: CATEGORY, params });
}

export function trackLocationPick(locationPickMethod: LocationPickMethod) {
  trackReminderEvent(HEAP_EVENTS.SELECT_CITY, {
    Screen: HEAP_SCREENS.LOCATION_REMINDER,
    locationPickMethod,
  });
}
