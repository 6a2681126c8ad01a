export { useGoBackOrClose as useOnNavigateBackFromProfile } from 'attendee-common';
