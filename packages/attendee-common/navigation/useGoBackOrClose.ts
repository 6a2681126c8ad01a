import { useNavigation } from '@react-navigation/native';
import { useCloseScreen } from './useCloseScreen';

/** Goes back one screen, or closes the native container when a link has opened it right at this one. */
export function useGoBackOrClose() {
  const navigation = useNavigation();
  const closeScreen = useCloseScreen();
  return () => {
    // A second press, while the screen slides out, would take the next one along.
    if (!navigation.isFocused()) return;
    if (navigation.canGoBack()) navigation.goBack();
    else closeScreen();
  };
}
