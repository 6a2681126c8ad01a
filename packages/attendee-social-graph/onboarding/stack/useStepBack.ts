import { useNavigation } from '@react-navigation/native';
import { useCloseScreen } from 'attendee-common';
import { use } from 'react';
import { ParentNavigationContext } from './ParentNavigationContext';

/** Goes to the previous step, or out of the flow from the first one. */
export function useStepBack() {
  const navigation = useNavigation();
  const parent = use(ParentNavigationContext);
  const closeScreen = useCloseScreen();

  return () => {
    // After a first press, or with another of the root's screens on top, going back would pop the wrong screen.
    if (!navigation.isFocused() || parent?.isFocused() === false) return;
    if (navigation.canGoBack()) navigation.goBack();
    else if (parent?.canGoBack()) parent.goBack();
    else closeScreen();
  };
}
