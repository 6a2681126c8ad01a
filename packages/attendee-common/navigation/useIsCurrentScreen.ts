import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useStableCallback } from './useStableCallback';

/** For responses that may arrive after the user has left: an unmounted stack still reports its last focus. */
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
