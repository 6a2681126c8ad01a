import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useStableCallback } from './useStableCallback';

/**
 * For responses that may arrive after the user has left: an unmounted stack still reports its last focus. Behind another
 * tab a screen stays current, so that the user finds the next step when they are back.
 */
export function useIsCurrentScreen(): () => boolean {
  const navigation = useNavigation();
  const isMounted = useRef(true);

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  return useStableCallback(() => isMounted.current && navigation.isFocused());
}
