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

type Poppable = Pick<Navigator, 'goBack'>;

/** Finds the innermost visible navigator or screen that can go back. */
type FindPoppable = () => Poppable | undefined;

/** Embedded containers, and screens that handle the back button, register here with the enclosing container. */
export const EmbeddedStacksContext = createContext<Set<FindPoppable> | undefined>(undefined);

interface Container {
  navigator: RefObject<Navigator | null>;
  identifier: string | undefined;
  hasRoutesBelow: boolean;
}

/**
 * Android's back button: pops the innermost visible stack, and passes the press to the host when there is
 * nothing left to pop. An embedded container leaves both to the enclosing one.
 */
export function useBackButton({ navigator, identifier, hasRoutesBelow }: Container) {
  const [embeddedStacks] = useState(() => new Set<FindPoppable>());
  const enclosingStacks = useContext(EmbeddedStacksContext);
  const enclosingScreen = useContext(NavigationContext);

  // Undefined until the first focus event. A press can arrive before the next render, so the handlers read the ref.
  const nativeFocus = useRef<boolean>(undefined);
  const [renderedFocus, setRenderedFocus] = useState<boolean>();

  function setNativeFocus(hasFocus: boolean) {
    if (hasFocus === nativeFocus.current) return;
    nativeFocus.current = hasFocus;
    setRenderedFocus(hasFocus);
  }

  const findPoppable = useEffectEvent((): Poppable | undefined => {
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: registered again after each of these changes, so that it runs before the handlers that screens have added since
  useEffect(() => {
    if (enclosingStacks || !identifier) return undefined;
    const subscription = BackHandler.addEventListener(
      'hardwareBackPress',
      () =>
        nativeFocus.current === true && findPoppable() === undefined && NativeNavigation.onBack(identifier),
    );
    return () => subscription.remove();
  }, [enclosingStacks, hasRoutesBelow, renderedFocus, identifier]);

  return { embeddedStacks, hasFocus: renderedFocus, setNativeFocus };
}
