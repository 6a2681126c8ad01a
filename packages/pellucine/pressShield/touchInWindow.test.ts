/*
 * Checks the place and the time that `touchInWindow` works out from a native event, on iOS, on
 * Android and after a pause in the background.
 */
import { DeviceEventEmitter, Platform } from 'react-native';
import { now } from './PressJudge';
import { openSheetWindow, touchInWindow } from './touchInWindow';

/** A touch 305 points below the top of the root, or of a sheet's window on Android. */
const touch = (topOfRoot = 0, timestamp = 0) =>
  touchInWindow(
    { nativeEvent: { pageX: 25, pageY: 305, screenX: 25, screenY: 365, timestamp } } as never,
    topOfRoot,
  );

// Also undoes the replaced `Platform.OS`, or the next test would run as Android.
afterEach(() => jest.restoreAllMocks());

test("counts from the top of the window, also in one of a sheet's own", () => {
  expect(touch(60)).toMatchObject({ x: 25, y: 365 });

  jest.replaceProperty(Platform, 'OS', 'android');
  expect(touch(74)).toMatchObject({ x: 25, y: 379 });
  // While a sheet's window is open, the 74 points above the root are not added.
  const close = openSheetWindow();
  expect(touch(74)).toMatchObject({ x: 25, y: 305 });
  close();
  expect(touch(74)).toMatchObject({ x: 25, y: 379 });
});

test('knows when a touch happened that is handled late, also after the phone has slept', () => {
  let touchClock = 5000;
  const handleAfter = (milliseconds: number) => {
    const timestamp = touchClock;
    jest.advanceTimersByTime(milliseconds);
    touchClock += milliseconds;
    return now() - touch(0, timestamp).time;
  };
  expect(handleAfter(0)).toBe(0);
  expect(handleAfter(400)).toBe(400);

  // Makes the module forget the clock difference. `touchClock` stands still during the next 60
  // seconds, so the old difference would date the next touch a minute too early.
  DeviceEventEmitter.emit('appStateDidChange', { app_state: 'background' });
  jest.advanceTimersByTime(60_000);
  DeviceEventEmitter.emit('appStateDidChange', { app_state: 'active' });
  // The prompt touch comes first, as the 400 ms of a late one can't be told from a difference of
  // the clocks.
  expect(handleAfter(0)).toBe(0);
  expect(handleAfter(400)).toBe(400);
});
