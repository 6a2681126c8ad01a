import { use, useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, Platform } from 'react-native';
import { SafeAreaFrameContext, useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * How much of the nearest safe area's foot the keyboard covers. Where the system makes room by itself, nothing.
 */
export function useKeyboardOverlap() {
  const frame = use(SafeAreaFrameContext);
  const [keyboardTop, setKeyboardTop] = useState(() => topOf(Keyboard.metrics()));

  useEffect(() => {
    const follow = (event: KeyboardEvent) => {
      Keyboard.scheduleLayoutAnimation(event);
      setKeyboardTop(topOf(event.endCoordinates));
    };
    const forget = (event: KeyboardEvent) => {
      Keyboard.scheduleLayoutAnimation(event);
      setKeyboardTop(nowhere);
    };
    // Only iOS tells of the keyboard before it moves.
    const when = Platform.OS === 'ios' ? 'Will' : 'Did';
    const subscriptions = [
      Keyboard.addListener(`keyboard${when}Show`, follow),
      Keyboard.addListener(`keyboard${when}Hide`, forget),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return frame ? Math.max(0, frame.y + frame.height - keyboardTop) : 0;
}

/** The room that a page has to leave for the keyboard, besides the bottom inset. */
export function useKeyboardPadding() {
  const { bottom } = useSafeAreaInsets();
  return Math.max(0, useKeyboardOverlap() - bottom);
}

const nowhere = Number.POSITIVE_INFINITY;

/** With "Prefer Cross-Fade Transitions" iOS reports a keyboard at the very top. */
const topOf = (keyboard: ReturnType<typeof Keyboard.metrics>) => keyboard?.screenY || nowhere;
