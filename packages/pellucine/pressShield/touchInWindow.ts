import { AppState, type GestureResponderEvent, Platform, StatusBar } from 'react-native';
import { now, type Touch } from './PressJudge';

/** Place and time of a touch. The phone tells the time on a clock of its own. */
export const touchInWindow = (event: GestureResponderEvent): Touch => ({
  ...(Platform.OS === 'ios' ? placeOnIOS(event) : placeOnAndroid(event)),
  time: event.nativeEvent.timestamp + clockDifference(event.nativeEvent.timestamp),
});

/** Its `pageY` starts at the top of each modal screen. */
function placeOnIOS({ nativeEvent }: GestureResponderEvent) {
  // React Native's types lack them.
  const { screenX, screenY } = nativeEvent as unknown as Record<'screenX' | 'screenY', number>;
  return { x: screenX, y: screenY };
}

/** Its `pageY` starts at the top of the root, or of a sheet's window. */
const placeOnAndroid = ({ nativeEvent, target }: GestureResponderEvent) => ({
  x: nativeEvent.pageX,
  y: nativeEvent.pageY + (sheetWindows.size > 0 ? 0 : topOfRoot(target)),
});

const sheetWindows = new Set<object>();

/** For Android, where a sheet has a window of its own. It covers the app's and takes all touches until it is closed. */
export function openSheetWindow() {
  const own = {};
  sheetWindows.add(own);
  return () => void sheetWindows.delete(own);
}

function topOfRoot(target: GestureResponderEvent['target']) {
  // Android measures from below the status bar.
  let top = StatusBar.currentHeight ?? 0;
  // Both call back at once. Their difference is the root's offset, also while the target is being animated.
  target.measureInWindow((_x, y) => {
    top += y;
  });
  target.measure((_x, _y, _width, _height, _pageX, pageY) => {
    top -= pageY;
  });
  return top;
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
