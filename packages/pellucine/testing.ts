import { act, fireEvent } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { now } from './pressShield/PressJudge';

interface TapOptions {
  x?: number;
  y?: number;
  /** What the phone does by itself before the finger is lifted, such as flipping a switch. */
  whileDown?: () => void;
  /** While a field has the focus, a scroll view takes the touch unless it leaves that to its children. */
  isTyping?: boolean;
}

/** Taps with a finger. As on a phone, whatever lies around the element can take the touch. */
export function tap(
  element: ReactTestInstance,
  { x = 200, y = 600, whileDown, isTyping = false }: TapOptions = {},
) {
  const around: ReactTestInstance['props'][] = [];
  let isTaken = false;
  for (let view: ReactTestInstance | null = element; view; view = view.parent) {
    if (typeof view.type === 'string') around.push(view.props);
    isTaken ||= isTyping && String(view.type) === 'RCTScrollView' && !view.props.keyboardShouldPersistTaps;
  }
  const place = { pageX: x, pageY: y, screenX: x, screenY: y };
  const event = {
    nativeEvent: { ...place, timestamp: now(), touches: [place] },
    touchHistory: { numberActiveTouches: 1 },
  };
  act(() => {
    isTaken ||= [...around].reverse().some(props => props.onStartShouldSetResponderCapture?.(event) === true);
    for (const props of around) props.onTouchStart?.(event);
  });
  whileDown?.();
  // What comes of the press is rendered after the whole touch.
  act(() => {
    if (!isTaken) fireEvent.press(element, event);
    for (const props of around) props.onTouchEnd?.(event);
  });
}
