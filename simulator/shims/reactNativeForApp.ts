/** `react-native` for the app's own files: the same, on a `Platform` that poses as a phone. */
export * from './reactNative';

import { AccessibilityInfo as WebAccessibilityInfo, Platform as WebPlatform } from 'react-native-web';
import { phonePlatform } from '../device/phone';

type Choices<T> = { ios?: T; android?: T; native?: T; default?: T };

export const Platform = {
  ...WebPlatform,
  OS: phonePlatform,
  get Version() {
    return phonePlatform === 'android' ? simulator.device.settings.apiLevel : '17.4';
  },
  isPad: false,
  select: <T>(choices: Choices<T>): T | undefined =>
    phonePlatform in choices
      ? choices[phonePlatform]
      : 'native' in choices
        ? choices.native
        : choices.default,
};

/** A browser always says that a screen reader is on. */
export const AccessibilityInfo = {
  ...WebAccessibilityInfo,
  isScreenReaderEnabled: () => Promise.resolve(false),
};
