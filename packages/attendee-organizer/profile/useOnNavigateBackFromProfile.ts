import { useNavigation } from '@react-navigation/native';
import { useCloseScreen } from 'attendee-common';

/** Goes back one screen, or closes the native container when there is none. */
export function useOnNavigateBackFromProfile() {
  const navigation = useNavigation();
  const close = useCloseScreen();
  return () => (navigation.canGoBack() ? navigation.goBack() : close());
}
