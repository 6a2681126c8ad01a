import { StackActions } from '@react-navigation/native';
import { type RefObject, useEffect } from 'react';
import { NativeNavigation } from './NativeNavigation';
import type { Navigator } from './NavigatorContainer';

interface Tab {
  navigator: RefObject<Navigator | null>;
  identifier: string | undefined;
  firstScreen: string | undefined;
}

/**
 * A link can open a tab at a screen with none below it, and the host closes no tab. The root can't tell a tab from a
 * container that was opened for this one screen, so it asks the host to close either. If it is still there a second
 * later, and no other link has come, it shows its first screen.
 */
export function useReturnToFirstScreen({ navigator, identifier, firstScreen }: Tab) {
  useEffect(() => {
    if (!identifier || !firstScreen) return;
    let waiting: ReturnType<typeof setTimeout> | undefined;
    const stay = () => clearTimeout(waiting);

    const subscriptions = [
      NativeNavigation.subscribeToClosing(identifier, () => {
        stay();
        waiting = setTimeout(() => navigator.current?.dispatch(StackActions.popTo(firstScreen)), 1000);
      }),
      navigator.current?.addListener('state', stay),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe?.();
      stay();
    };
  }, [navigator, identifier, firstScreen]);
}
