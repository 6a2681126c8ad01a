import type { GestureResponderEvent } from 'react-native';

/** In a browser the page hears the key that is pressed on a link, and the link is the event's target. */
export const pressedControl = ({ currentTarget, target }: GestureResponderEvent) =>
  typeof currentTarget === 'object' && 'focus' in currentTarget ? currentTarget : target;
