import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type GestureResponderEvent,
  type LayoutChangeEvent,
  PanResponder,
  type PanResponderGestureState,
  type PanResponderInstance,
  type ViewInstance,
} from 'react-native';
import { useOverlay } from '../Overlay';
import { usePresence } from '../Presence';
import { keepsDrag, type ReadOnlyElement } from './keepsDrag';
import { nearestSnapPoint } from './nearestSnapPoint';

/** Animates a sheet in and out, and lets the user drag it. It opens at its first snap point. */
export function useSheetMotion(snapPoints: readonly number[]) {
  const { isShown, move } = usePresence();
  const { requestClose } = useOverlay();
  const [offset] = useState(() => new Animated.Value(OFF_SCREEN));
  const [height, setHeight] = useState(0);
  const isMeasured = useRef(false);
  const [snapPoint = 0, setSnapPoint] = useState(snapPoints[0]);
  const [isDragged, setDragged] = useState(false);
  const [responder, setResponder] = useState<PanResponderInstance>();
  const panel = useRef<ViewInstance>(null);
  const start = useEffectEvent(move);

  useEffect(() => {
    return start(
      isShown
        ? slide(offset, height ? snapPoint * height : OFF_SCREEN, 300)
        : slide(offset, height || OFF_SCREEN, 200),
    );
  }, [isShown, height, snapPoint, offset]);

  const drag = useEffectEvent((distance: number) => {
    setDragged(true);
    offset.setValue(Math.max(0, snapPoint * height + distance));
  });

  const release = useEffectEvent((distance: number, velocity: number) => {
    setDragged(false);
    const next = nearestSnapPoint(snapPoint + distance / height, velocity / height, snapPoints);
    // Whoever opened the sheet decides whether it closes; until then it springs back.
    if (next === 1) requestClose();
    else setSnapPoint(next);
    slide(offset, (next === 1 ? snapPoint : next) * height, 200).start();
  });

  useEffect(() => {
    let isFree = false;
    let movedAt = 0;
    // A finger that has come to rest before it lifts has no velocity, whatever that of its last move was.
    const onRelease = (_: unknown, { dy, vy }: PanResponderGestureState) =>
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
          isFree && Math.abs(dy) > Math.max(DRAG_THRESHOLD, Math.abs(dx)),
        onPanResponderTerminationRequest: () => false,
        onPanResponderGrant() {
          movedAt = Date.now();
        },
        onPanResponderMove(_, { dy }) {
          movedAt = Date.now();
          drag(dy);
        },
        onPanResponderRelease: onRelease,
        onPanResponderTerminate: onRelease,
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

function isFreeToDrag(touched: GestureResponderEvent['target'], panel: ReadOnlyElement | null) {
  if (typeof touched !== 'object') return false;
  for (let element: ReadOnlyElement | null = touched; element !== panel; element = element.parentElement) {
    if (!element || keepsDrag(element)) return false;
  }
  return true;
}

/** How far a finger may slip while it presses a button. */
const DRAG_THRESHOLD = 8;

/** Below any screen, until the sheet's height is known. */
const OFF_SCREEN = 4000;

const slide = (offset: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(offset, { toValue, duration, easing: Easing.out(Easing.cubic), useNativeDriver: true });
