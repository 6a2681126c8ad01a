import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type LayoutChangeEvent,
  PanResponder,
  type PanResponderGestureState,
  type PanResponderInstance,
  type ReadOnlyElement,
  type View,
} from 'react-native';
import { useOverlay } from '../Overlay';
import { usePresence } from '../Presence';
import { keepsDrag } from './keepsDrag';
import { restAfter } from './restAfter';

/** Moves a sheet in, out, and with the finger that drags it. It opens at the first of its rests. */
export function useSheetMotion(rests: readonly number[]) {
  const { isShown, move } = usePresence();
  const { requestClose } = useOverlay();
  const [offset] = useState(() => new Animated.Value(outOfSight));
  const [height, setHeight] = useState(0);
  const isMeasured = useRef(false);
  const [rest = 0, setRest] = useState(rests[0]);
  const [isDragged, setDragged] = useState(false);
  const [responder, setResponder] = useState<PanResponderInstance>();
  const panel = useRef<View>(null);
  const start = useEffectEvent(move);

  useEffect(() => {
    return start(
      isShown
        ? slide(offset, height ? rest * height : outOfSight, 300)
        : slide(offset, height || outOfSight, 200),
    );
  }, [isShown, height, rest, offset]);

  const drag = useEffectEvent((distance: number) => {
    setDragged(true);
    offset.setValue(Math.max(0, rest * height + distance));
  });

  const release = useEffectEvent((distance: number, velocity: number) => {
    setDragged(false);
    const next = restAfter(rest + distance / height, velocity / height, rests);
    // Whoever opened the sheet decides whether it closes; until then it goes back to its place.
    if (next === 1) requestClose();
    else setRest(next);
    slide(offset, (next === 1 ? rest : next) * height, 200).start();
  });

  useEffect(() => {
    let isFree = false;
    let movedAt = 0;
    // A finger that has come to rest before it lifts has no velocity, whatever that of its last move was.
    const letGo = (_: unknown, { dy, vy }: PanResponderGestureState) =>
      release(dy, Date.now() - movedAt < 100 ? vy : 0);
    setResponder(
      PanResponder.create({
        onStartShouldSetPanResponderCapture({ target }) {
          isFree = isFreeToDrag(target, panel.current);
          return false;
        },
        // Nor may anyone behind the sheet take the touch: iOS stops the scroll views inside of whoever has it.
        onStartShouldSetPanResponder(event) {
          event.stopPropagation();
          return false;
        },
        onMoveShouldSetPanResponder: (_, { dx, dy }) =>
          isFree && Math.abs(dy) > Math.max(reachOfPress, Math.abs(dx)),
        onPanResponderTerminationRequest: () => false,
        onPanResponderGrant() {
          movedAt = Date.now();
        },
        onPanResponderMove(_, { dy }) {
          movedAt = Date.now();
          drag(dy);
        },
        onPanResponderRelease: letGo,
        onPanResponderTerminate: letGo,
      }),
    );
  }, []);

  return {
    panel,
    offset,
    isDragged,
    handlers: responder?.panHandlers,
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      // A browser can report the first layout once more, when the sheet is on its way up already.
      if (!isMeasured.current) offset.setValue(nativeEvent.layout.height);
      isMeasured.current = true;
      setHeight(nativeEvent.layout.height);
    },
  };
}

function isFreeToDrag(touched: ReadOnlyElement, panel: ReadOnlyElement | null) {
  for (let element: ReadOnlyElement | null = touched; element !== panel; element = element.parentElement) {
    if (!element || keepsDrag(element)) return false;
  }
  return true;
}

/** How far a finger may slip while it presses a button. */
const reachOfPress = 8;

/** Below any screen, until the sheet's height is known. */
const outOfSight = 4000;

const slide = (offset: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(offset, { toValue, duration, easing: Easing.out(Easing.cubic), useNativeDriver: true });
