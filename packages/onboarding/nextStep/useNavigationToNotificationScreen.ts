/*
 * Leads from the location step to the question about notifications on systems that ask one, and
 * straight to what follows that question on the others.
 */
import { useMixedLinkTo } from 'attendee-common';
import { Platform } from 'react-native';
import { ROUTES } from '../ROUTES';
import {
  type MoveOptions,
  useNavigationAfterNotificationScreen,
} from './useNavigationAfterNotificationScreen';

/** What follows the location. */
export function useNavigationToNotificationScreen() {
  const linkTo = useMixedLinkTo();
  const navigateAfterNotificationScreen = useNavigationAfterNotificationScreen();

  return async function navigateToNotificationScreen(options?: MoveOptions) {
    // The options matter only on the second path, where flags may have to be looked up first; the
    // link to the question is immediate.
    if (asksForNotifications()) linkTo(`/${ROUTES.notifications}`);
    else await navigateAfterNotificationScreen(options);
  };
}

/** Older versions of Android allow notifications without a question. */
const asksForNotifications = () =>
  Platform.OS === 'ios' || (Platform.OS === 'android' && Number(Platform.Version) >= 33);
