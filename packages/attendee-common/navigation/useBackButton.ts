import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  type RefObject,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { BackHandler } from 'react-native';
import { NativeNavigation } from './NativeNavigation';
import type { Navigator } from './NavigatorContainer';

/** Finds the innermost navigator in sight that has a route to go back to. */
type FindPoppable = () => Navigator | undefined;

/** Where the containers embedded in a container's screens announce themselves. */
export const EmbeddedStacksContext = createContext<Set<FindPoppable> | undefined>(undefined);

interface Container {
  navigator: RefObject<Navigator | null>;
  identifier: string | undefined;
  hasRoutesBelow: boolean;
}

/**
 * Android's back button: pops the innermost stack in sight, and hands the press to the host when there is
 * nothing left to pop. An embedded container leaves both to the one around it.
 */
export function useBackButton({ navigator, identifier, hasRoutesBelow }: Container) {
  const [embeddedStacks] = useState(() => new Set<FindPoppable>());
  const enclosingStacks = useContext(EmbeddedStacksContext);
  const enclosingScreen = useContext(NavigationContext);

  // Absent until the host has told. A press can follow the host's word before the next drawing, so it reads the ref.
  const nativeFocus = useRef<boolean>(undefined);
  const [drawnFocus, setDrawnFocus] = useState<boolean>();

  function setNativeFocus(hasFocus: boolean) {
    nativeFocus.current = hasFocus;
    setDrawnFocus(hasFocus);
  }

  const findPoppable = useEffectEvent((): Navigator | undefined => {
    if (enclosingScreen && !enclosingScreen.isFocused()) return undefined;
    for (const findEmbedded of embeddedStacks) {
      const embedded = findEmbedded();
      if (embedded) return embedded;
    }
    return navigator.current?.canGoBack() ? navigator.current : undefined;
  });

  const pop = useEffectEvent(() => {
    // Other roots stay mounted behind the one in front and keep their own stacks.
    if (nativeFocus.current === false) return false;
    const poppable = findPoppable();
    poppable?.goBack();
    return poppable !== undefined;
  });

  useEffect(() => {
    if (enclosingStacks) {
      const find = () => findPoppable();
      enclosingStacks.add(find);
      return () => void enclosingStacks.delete(find);
    }
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => pop());
    return () => subscription.remove();
  }, [enclosingStacks]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: registered again after each of these changes, so that it is asked before what the screens have added since
  useEffect(() => {
    if (enclosingStacks || !identifier) return undefined;
    const subscription = BackHandler.addEventListener(
      'hardwareBackPress',
      () =>
        nativeFocus.current === true && findPoppable() === undefined && NativeNavigation.onBack(identifier),
    );
    return () => subscription.remove();
  }, [enclosingStacks, hasRoutesBelow, drawnFocus, identifier]);

  return { embeddedStacks, setNativeFocus };
}
