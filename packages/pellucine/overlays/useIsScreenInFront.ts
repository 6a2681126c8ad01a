import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useSyncExternalStore } from 'react';

/** False while the host shows another container than the root's, or another screen covers an embedded stack. */
export const StackInFrontContext = createContext(true);

/** Whether the screen around the component is in front. */
export function useIsScreenInFront() {
  const isStackInFront = use(StackInFrontContext);
  // Undefined for what a root opens outside its stack.
  const screen = use(NavigationContext);

  function subscribe(onChange: () => void) {
    const subscriptions = [screen?.addListener('focus', onChange), screen?.addListener('blur', onChange)];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe?.();
    };
  }
  const isOnTop = useSyncExternalStore(subscribe, () => screen?.isFocused() ?? true);
  return isStackInFront && isOnTop;
}
