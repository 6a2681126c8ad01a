import { AppState, type GestureResponderEvent, Platform, StatusBar } from 'react-native';
import { now, type Touch } from './PressJudge';

/** Place and time of a touch. The phone gives the place within the root, and the time on a clock of its own. */
export const touchInWindow = ({ nativeEvent, target }: GestureResponderEvent): Touch => ({
  x: nativeEvent.pageX,
  y: nativeEvent.pageY + topOf(target),
  time: nativeEvent.timestamp + clockDifference(nativeEvent.timestamp),
});

const sheetWindows = new Set<object>();

/** For Android, where a sheet has a window of its own. It covers the app's and takes all touches until it is closed. */
export function openSheetWindow() {
  const own = {};
  sheetWindows.add(own);
  return () => void sheetWindows.delete(own);
}

/** The offset of the root, or of the sheet's window, from the top of the app's window. */
function topOf(target: GestureResponderEvent['target']) {
  if (sheetWindows.size > 0) return 0;
  let top = 0;
  // Both call back at once. Their difference is the root's offset, also while the target is being animated.
  target.measureInWindow((_x, y) => {
    top += y;
  });
  target.measure((_x, _y, _width, _height, _pageX, pageY) => {
    top -= pageY;
  });
  // Android measures from below the status bar.
  return Platform.OS === 'android' ? top + (StatusBar.currentHeight ?? 0) : top;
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
