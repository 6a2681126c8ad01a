import { SocialGraphRoutes } from 'attendee-social-graph';
import { Platform } from 'react-native';
import { ROUTES } from './ROUTES';

/** The routes on which the host hides its tab bar. On iOS it presents the whole onboarding above the bar. */
export function getFullScreenPages(): string[] {
  if (Platform.OS === 'ios') return [];
  return [
    ROUTES.location,
    ROUTES.notifications,
    ROUTES.confirmLocation,
    SocialGraphRoutes.addFriends,
    SocialGraphRoutes.addPhoneNumber,
    SocialGraphRoutes.verifyPhoneNumber,
    SocialGraphRoutes.contactsPermissions,
    SocialGraphRoutes.loadContacts,
    ROUTES.interests,
    ROUTES.suggestedOrganizers,
  ];
}
