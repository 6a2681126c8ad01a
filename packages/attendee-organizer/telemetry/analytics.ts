/*
 * Sends events and screen views through one shared client, under the profile's category unless the
 * caller names another. The order's affiliate code is set on that same client.
 */
import { AnalyticsClient, type AnalyticsEvent, type ScreenView } from 'attendee-common';
import { Platform } from 'react-native';

/**
 * The platform stays the same while the app runs, so the names and codes below are chosen once, on
 * import.
 */
const isIos = Platform.OS === 'ios';

/** Also the source of follows and shares. */
export const ORGANIZER_PROFILE_CATEGORY = 'org-profile';
export const COLLECTION_CATEGORY = isIos ? 'collection-page' : 'creator-collection';

export const ORGANIZER_PROFILE_AFFILIATE_CODE = isIos
  ? 'qvesesorganizerprofile'
  : 'qveseaorganizationprofile';
export const COLLECTION_AFFILIATE_CODE = isIos ? 'qvesescollectionpage' : 'qveseacollection';

export const analyticsClient = new AnalyticsClient();

export function trackEvent({ category = ORGANIZER_PROFILE_CATEGORY, ...event }: AnalyticsEvent) {
  analyticsClient.sendEvent({ ...event, category });
}

export function trackScreenView({
  screen,
  customDimensions,
  category = ORGANIZER_PROFILE_CATEGORY,
}: ScreenView & { category?: string }) {
  // The dimensions are spread last, so a `category` among them wins over the parameter.
  analyticsClient.sendScreenView(screen, { category, ...customDimensions });
}

/** Credits a purchase that follows to the screen that led to it. */
export function setOrderAffiliateCode(code = ORGANIZER_PROFILE_AFFILIATE_CODE) {
  analyticsClient.set(code);
}
