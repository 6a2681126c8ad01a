import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

/** The stack of the screen, and whether a screen lay below this one when it opened: a bar keeps its layout after that. */
export function useStack() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const canGoBack = useMemo(() => navigation.canGoBack(), [navigation]);
  return { canGoBack, goBack: navigation.goBack };
}
