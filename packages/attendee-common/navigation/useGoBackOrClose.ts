import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import { FirstScreenBackContext } from '../components/topNavBar/useStack';
import { useCloseScreen } from './useCloseScreen';

/**
 * Goes back one screen. When a link has opened the stack right at this one, it goes where `FirstScreenBackContext` leads,
 * or else closes the native container.
 */
export function useGoBackOrClose() {
  const navigation = useNavigation();
  const closeScreen = useCloseScreen();
  const leaveFirstScreen = useContext(FirstScreenBackContext) ?? closeScreen;
  return () => {
    // A second press, while the screen slides out, would take the next one along.
    if (!navigation.isFocused()) return;
    if (navigation.canGoBack()) navigation.goBack();
    else leaveFirstScreen();
  };
}
