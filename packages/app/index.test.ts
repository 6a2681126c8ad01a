/*
 * Loads the app for its side effect and compares the registered root names, order included,
 * leaving out React Native's own LogBox.
 */
import 'app';
import { AppRegistry } from 'react-native';

it('registers the ten roots in their order', () => {
  const ours = AppRegistry.getAppKeys().filter(name => name !== 'LogBox');
  expect(ours).toEqual([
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
