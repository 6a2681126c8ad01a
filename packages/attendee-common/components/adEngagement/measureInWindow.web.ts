import type { ViewInstance } from 'react-native';
import type { Rect } from './measureInWindow';

/** At once: react-native-web starts a timer for each measurement, and a list measures all its cards. */
export function measureInWindow(view: ViewInstance, onMeasured: (rect: Rect) => void) {
  onMeasured(view.getBoundingClientRect());
}
