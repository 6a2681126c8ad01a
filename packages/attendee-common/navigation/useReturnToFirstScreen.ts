import { NavigationContainerRefContext, StackActions } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { IdentifierContext } from './IdentifierContext';
import { NativeNavigation } from './NativeNavigation';

/**
 * A link can open a tab at a screen with none below it, and the host closes no tab. The root can't tell a tab from a
 * container that was opened for this one screen, so it asks the host to close either. If it is still there a second
 * later, and no other link has come, it shows its first screen. For the component that holds the root's stack.
 */
export function useReturnToFirstScreen(firstScreen: string) {
  const navigator = useContext(NavigationContainerRefContext);
  const identifier = useContext(IdentifierContext);

  useEffect(() => {
    if (!identifier) return;
    let waiting: ReturnType<typeof setTimeout> | undefined;
    const stay = () => clearTimeout(waiting);

    const subscriptions = [
      NativeNavigation.subscribeToClosing(identifier, () => {
        stay();
        waiting = setTimeout(() => navigator?.dispatch(StackActions.popTo(firstScreen)), 1000);
      }),
      navigator?.addListener('state', stay),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe?.();
      stay();
    };
  }, [navigator, identifier, firstScreen]);
}
