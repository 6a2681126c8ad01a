export { useAuth as useIsUserLoggedIn } from 'attendee-common';
