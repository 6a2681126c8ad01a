import { AppState, type GestureResponderEvent, Platform } from 'react-native';
import { now, type Touch } from './PressJudge';

/** Place and time of a touch in a root that begins at the given top. The phone tells the time on a clock of its own. */
export const touchInWindow = ({ nativeEvent }: GestureResponderEvent, topOfRoot: number): Touch => ({
  ...(Platform.OS === 'ios' ? placeOnIOS(nativeEvent) : placeOnAndroid(nativeEvent, topOfRoot)),
  time: nativeEvent.timestamp + clockDifference(nativeEvent.timestamp),
});

type NativeTouch = GestureResponderEvent['nativeEvent'];

/** Its `pageY` starts at the top of each modal screen. */
function placeOnIOS(touch: NativeTouch) {
  // React Native's types lack them.
  const { screenX, screenY } = touch as unknown as Record<'screenX' | 'screenY', number>;
  return { x: screenX, y: screenY };
}

/** Its `pageY` starts at the top of the root, or of a sheet's window. */
const placeOnAndroid = ({ pageX, pageY }: NativeTouch, topOfRoot: number) => ({
  x: pageX,
  y: pageY + (sheetWindows.size > 0 ? 0 : topOfRoot),
});

const sheetWindows = new Set<object>();

/** For Android, where a sheet has a window of its own. It covers the app's and takes all touches until it is closed. */
export function openSheetWindow() {
  const own = {};
  sheetWindows.add(own);
  return () => void sheetWindows.delete(own);
}

let difference = Number.POSITIVE_INFINITY;
// On iOS the clock of touches stands still while the phone sleeps.
AppState.addEventListener('change', () => {
  difference = Number.POSITIVE_INFINITY;
});

/** A busy phone handles touches late, but never early: the smallest difference is that of the clocks. */
function clockDifference(timestamp: number) {
  difference = Math.min(difference, now() - timestamp);
  return difference;
}
