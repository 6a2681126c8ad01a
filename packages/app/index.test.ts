import 'app';
import { AppRegistry } from 'react-native';

it('registers the ten roots in their order', () => {
  expect(AppRegistry.getAppKeys()).toEqual([
    'Tickets',
    'Discovery',
    'Profile',
    'SavedEvents',
    'Guides',
    'OnBoarding',
    'OrganizerProfile',
    'Refunds',
    'Changes',
    'SocialGraph',
  ]);
});
