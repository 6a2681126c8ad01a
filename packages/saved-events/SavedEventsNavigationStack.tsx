/*
 * Shows the saved events or, to a guest, the invitation to sign in. Both belong to the same route,
 * so signing in swaps the screen without navigating.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { LoadingSpinner, useAuth } from 'attendee-common';
import { Center } from 'pellucine';
import { EmptyStateGuest } from './emptyStates/EmptyStateGuest';
import { SavedEventsScreen } from './savedEventsScreen/SavedEventsScreen';

const Stack = createNativeStackNavigator<{ SavedEvents: undefined }>();

export function SavedEventsNavigationStack() {
  const { loggedIn, loading } = useAuth();
  // Waits for the answer, so that a signed-in user doesn't see the guest's screen first.
  if (loading) {
    return (
      <Center flex={1}>
        <LoadingSpinner size="large" />
      </Center>
    );
  }
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen
        name="SavedEvents"
        getComponent={() => (loggedIn ? SavedEventsScreen : EmptyStateGuest)}
      />
    </Stack.Navigator>
  );
}
