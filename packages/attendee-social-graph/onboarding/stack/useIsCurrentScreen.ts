import { useNavigation } from '@react-navigation/native';
import { useStableCallback } from 'attendee-common';
import { useEffect, useRef } from 'react';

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
