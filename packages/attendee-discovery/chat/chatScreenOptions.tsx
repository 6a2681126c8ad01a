/*
 * Sets up the chat's header and its slide from the right, with closing on the right side instead
 * of a back button.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { color, SWIPE_BACK_FROM_EDGE } from 'attendee-common';
import { NavigationCloseButton } from './NavigationCloseButton';

export const chatScreenOptions: NativeStackNavigationOptions = {
  headerShown: true,
  title: '',
  headerBackVisible: false,
  // Together with the hidden back button, this keeps the left side empty.
  headerLeft: () => null,
  headerShadowVisible: false,
  headerRight: () => <NavigationCloseButton />,
  headerTintColor: color.text.corefgBase,
  headerStyle: { backgroundColor: color.background.bgBase },
  animation: 'slide_from_right',
  gestureEnabled: true,
  ...SWIPE_BACK_FROM_EDGE,
};
