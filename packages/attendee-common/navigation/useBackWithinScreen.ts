import { useNavigation } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { EmbeddedStacksContext } from './useBackButton';

/**
 * Gives Android's back button to the focused screen, ahead of its stack and the host, while `goBack` is set.
 * A plain `BackHandler` listener would depend on registration order and also fire in a hidden tab.
 */
export function useBackWithinScreen(goBack: (() => void) | undefined) {
  const navigation = useNavigation();
  const embeddedStacks = useContext(EmbeddedStacksContext);
  const findPoppable = useEffectEvent(() => (goBack && navigation.isFocused() ? { goBack } : undefined));

  useEffect(() => {
    const find = () => findPoppable();
    embeddedStacks?.add(find);
    return () => void embeddedStacks?.delete(find);
  }, [embeddedStacks]);
}
