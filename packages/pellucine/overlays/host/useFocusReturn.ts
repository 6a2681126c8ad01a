import { useEffect, useEffectEvent } from 'react';
import type { HostInstance } from 'react-native';
import { usePresence } from '../Presence';
import { useIsScreenInFront } from '../useIsScreenInFront';
import type { LayerProps } from './LayerProps';

/**
 * For each layer on the screen, later ones above, the controls that led to it: first the one that opened it, then
 * those of the layer below, which may be gone when this one closes.
 */
const openers: HostInstance[][] = [];

/**
 * Gives the focus back to what opened a layer: to the given element, or else to the control that was pressed. It waits
 * until the layer has moved out, because VoiceOver stays inside for as long as it is there. Where another screen has come
 * to the front, that one has the focus.
 */
export function useFocusReturn(
  { opener, returnFocusTo }: Pick<LayerProps, 'opener' | 'returnFocusTo'>,
  focus: (element: HostInstance) => void,
) {
  const { isThere } = usePresence();
  const isScreenInFront = useIsScreenInFront();

  const giveBack = useEffectEvent((controls: HostInstance[]) => {
    if (!isScreenInFront) return;
    const element = returnFocusTo?.current ?? controls.find(({ isConnected }) => isConnected);
    if (element) focus(element);
  });

  useEffect(() => {
    if (!isThere) return;
    const controls = opener?.current ? [opener.current, ...(openers.at(-1) ?? [])] : [];
    openers.push(controls);
    return () => {
      const isOnTop = openers.at(-1) === controls;
      openers.splice(openers.indexOf(controls), 1);
      if (isOnTop) giveBack(controls);
    };
  }, [isThere, opener]);
}
