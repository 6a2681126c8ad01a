import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';

/**
 * True while the filter modal slides in. It starts false because a modal shown without a transition reports nothing,
 * and an interrupted opening ends with a closing start.
 */
export function useIsModalOpening() {
  const navigation = useNavigation();
  const [isOpening, setOpening] = useState(false);

  useEffect(() => {
    const modal = navigation.getParent<NativeStackNavigationProp<ParamListBase> | undefined>();
    const removeStart = modal?.addListener('transitionStart', ({ data }) => setOpening(!data.closing));
    const removeEnd = modal?.addListener('transitionEnd', () => setOpening(false));
    return () => {
      removeStart?.();
      removeEnd?.();
    };
  }, [navigation]);

  return isOpening;
}
