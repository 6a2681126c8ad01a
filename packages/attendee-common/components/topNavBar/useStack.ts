import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { createContext, useContext, useMemo } from 'react';

/** Where the back arrow leads on the first screen of a stack. Without it, that screen's `TopNavBar` has no arrow. */
export const FirstScreenBackContext = createContext<(() => void) | undefined>(undefined);

/** The stack of the screen, and whether a screen lay below this one when it opened: a bar keeps its layout after that. */
export function useStack() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const goBackFromFirstScreen = useContext(FirstScreenBackContext);
  const canGoBack = useMemo(() => navigation.canGoBack(), [navigation]);
  return { canGoBack, goBack: canGoBack ? navigation.goBack : goBackFromFirstScreen };
}
