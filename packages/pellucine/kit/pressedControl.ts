/*
 * Returns the element whose handler is running, whatever was touched inside it.
 */
import type { GestureResponderEvent } from 'react-native';

export const pressedControl = (event: GestureResponderEvent) => event.currentTarget;
