import type { GestureResponderEvent, HostInstance } from 'react-native';
import { pressedControl } from './pressedControl';

export type OnPress = (event: GestureResponderEvent) => void;

/** Some controls ask the phone something before they open a sheet. */
const RESPONSE_MS = 1000;

let latest: { control: HostInstance; time: number } | undefined;

/** Remembers the control that is pressed. What it opens gives the screen reader's focus back to it. */
export const rememberingPress =
  (onPress: OnPress): OnPress =>
  event => {
    // A component that calls another's `onPress` may have no event.
    const control = event?.currentTarget && pressedControl(event);
    if (control && typeof control !== 'number') latest = { control, time: Date.now() };
    onPress(event);
  };

/** The control whose press has led to what happens now, if one has. */
export const controlJustPressed = () =>
  latest && Date.now() - latest.time < RESPONSE_MS ? latest.control : undefined;
