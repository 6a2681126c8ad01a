import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useSyncExternalStore } from 'react';

/** False while the host shows another container than the root's. */
export const OverlaysAllowedContext = createContext(true);

/**
 * Whether the screen around the component is in front. Overlays lie in the phone's window, so one that stays open, or
 * opens meanwhile, would cover another screen or container. It shows once the user is back: on iOS with what they had
 * entered, on Android afresh, where a window closes only by unmounting its content.
 */
export function useOverlaysAllowed() {
  const isContainerInFront = use(OverlaysAllowedContext);
  // Undefined for what a root opens outside its stack.
  const screen = use(NavigationContext);

  function subscribe(onChange: () => void) {
    const subscriptions = [screen?.addListener('focus', onChange), screen?.addListener('blur', onChange)];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe?.();
    };
  }
  const isScreenInFront = useSyncExternalStore(subscribe, () => screen?.isFocused() ?? true);
  return isContainerInFront && isScreenInFront;
}
