import { DeviceEventEmitter, Platform, StatusBar } from 'react-native';
import { now } from './PressJudge';
import { openSheetWindow, touchInWindow } from './touchInWindow';

interface Given {
  /** Where the root begins, as the phone measures it. */
  top?: number;
  timestamp?: number;
}

/** A touch on a control that lies 300 points below the top of the root, or of a modal screen on iOS. */
function touch({ top = 0, timestamp = 0 }: Given) {
  const target = {
    measure: (onMeasured: (...frame: number[]) => void) => onMeasured(0, 0, 10, 10, 20, 300),
    measureInWindow: (onMeasured: (...frame: number[]) => void) => onMeasured(20, 300 + top, 10, 10),
  };
  const place = { pageX: 25, pageY: 305, screenX: 25, screenY: 365 };
  return touchInWindow({ target, nativeEvent: { ...place, timestamp } } as never);
}

afterEach(() => jest.restoreAllMocks());

test("counts from the top of the window, also in one of a sheet's own", () => {
  expect(touch({})).toMatchObject({ x: 25, y: 365 });

  jest.replaceProperty(Platform, 'OS', 'android');
  jest.replaceProperty(StatusBar, 'currentHeight', 24);
  expect(touch({ top: 50 })).toMatchObject({ x: 25, y: 379 });
  const close = openSheetWindow();
  expect(touch({ top: 50 })).toMatchObject({ x: 25, y: 305 });
  close();
  expect(touch({ top: 50 })).toMatchObject({ x: 25, y: 379 });
});

test('knows when a touch happened that is handled late, also after the phone has slept', () => {
  let touchClock = 5000;
  const handleAfter = (milliseconds: number) => {
    const timestamp = touchClock;
    jest.advanceTimersByTime(milliseconds);
    touchClock += milliseconds;
    return now() - touch({ timestamp }).time;
  };
  expect(handleAfter(0)).toBe(0);
  expect(handleAfter(400)).toBe(400);

  DeviceEventEmitter.emit('appStateDidChange', { app_state: 'background' });
  jest.advanceTimersByTime(60_000);
  DeviceEventEmitter.emit('appStateDidChange', { app_state: 'active' });
  expect(handleAfter(0)).toBe(0);
  expect(handleAfter(400)).toBe(400);
});
