/*
 * Keeps whether the screen keyboard is shown in one watched value, from which the metrics and the
 * coordinates of the events are worked out. The app's dismiss call and other callers all go
 * through showKeyboard, which drops the focus, changes the value and then tells the listeners
 * registered for the matching event names.
 */
import { phonePlatform } from './phone';
import { watched } from './watched';

type KeyboardEventName = 'keyboardWillShow' | 'keyboardDidShow' | 'keyboardWillHide' | 'keyboardDidHide';
interface KeyboardEvent {
  duration: number;
  easing: 'keyboard';
  endCoordinates: { screenX: number; screenY: number; width: number; height: number };
}

export const KEYBOARD_HEIGHT = 291;
export const keyboardShown = watched(false);
const listeners = new Map<(event: KeyboardEvent) => void, KeyboardEventName>();

/** The screen keyboard, as the simulator's controls show it. */
export const Keyboard = {
  isVisible: keyboardShown.get,
  metrics: () => (keyboardShown.get() ? coordinates() : undefined),
  dismiss: () => showKeyboard(false),
  scheduleLayoutAnimation() {},
  addListener(name: KeyboardEventName, listener: (event: KeyboardEvent) => void) {
    // The wrapper gives each registration a key of its own, so a function added twice is called
    // twice and each remove ends just one of them.
    const own = (event: KeyboardEvent) => listener(event);
    listeners.set(own, name);
    return { remove: () => void listeners.delete(own) };
  },
  removeAllListeners(name: KeyboardEventName) {
    for (const [listener, of] of listeners) if (of === name) listeners.delete(listener);
  },
};

export function showKeyboard(show: boolean) {
  // This stands before the check for a change, so dismissing blurs the focused element even if the
  // keyboard is hidden already.
  if (!show && document.activeElement instanceof HTMLElement) document.activeElement.blur();
  if (show === keyboardShown.get()) return;
  // The value must change before the events go out, since their coordinates are read from it. In a
  // window 800 high, showing reports a screenY of 509 and hiding one of 800 with height 0.
  keyboardShown.set(show);
  // Android tells of the keyboard only once it has moved.
  if (phonePlatform === 'ios') tell(show ? 'keyboardWillShow' : 'keyboardWillHide');
  tell(show ? 'keyboardDidShow' : 'keyboardDidHide');
}

function tell(name: KeyboardEventName) {
  const event: KeyboardEvent = { duration: 250, easing: 'keyboard', endCoordinates: coordinates() };
  // The copy keeps the round stable when a listener adds or removes others.
  for (const [listener, of] of [...listeners]) if (of === name) listener(event);
}

function coordinates() {
  const height = keyboardShown.get() ? KEYBOARD_HEIGHT : 0;
  return { screenX: 0, screenY: window.innerHeight - height, width: window.innerWidth, height };
}
