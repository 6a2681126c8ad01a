import { NativeModules } from 'react-native';

/**
 * The native halves of the device libraries, as an ordinary phone answers them. A test that needs another
 * answer spies on the facility that attendee-common makes of them, such as `permissions` or `network`.
 */
Object.assign(NativeModules, {
  RNLocalize: {
    getLocales: () => [{ languageCode: 'en', countryCode: 'US', languageTag: 'en-US', isRTL: false }],
    getTimeZone: () => new Intl.DateTimeFormat().resolvedOptions().timeZone,
    uses24HourClock: () => false,
    usesMetricSystem: () => false,
  },
  RNCNetInfo: {
    configure() {},
    getCurrentState: async () => ({
      type: 'wifi',
      isConnected: true,
      isInternetReachable: true,
      details: {},
    }),
    addListener() {},
    removeListeners() {},
  },
  RNDeviceInfo: {
    appVersion: '9.1.0',
    buildNumber: '1',
    isTablet: false,
    getUniqueId: async () => 'test-device',
    addListener() {},
    removeListeners() {},
  },
  RNPermissions: {
    check: async () => 'denied',
    request: async () => 'granted',
    requestMultiple: async (names: string[]) => Object.fromEntries(names.map(name => [name, 'granted'])),
    checkNotifications: async () => ({ status: 'denied', settings: {} }),
    requestNotifications: async () => ({ status: 'granted', settings: {} }),
    openSettings: async () => {},
  },
  RNCGeolocation: {
    setConfiguration() {},
    requestAuthorization: (granted: () => void) => granted(),
    getCurrentPosition: (_options: object, found: (position: object) => void) =>
      found({ coords: { latitude: 37.7749, longitude: -122.4194 }, timestamp: Date.now() }),
    addListener() {},
    removeListeners() {},
  },
  RNShare: {
    getConstants: () => ({}),
    // True leads only to a storage permission that no supported Android version needs.
    isBase64File: async () => false,
    open: async () => ({ success: true, message: '' }),
  },
  RNMapsAirModule: {},
  RNCWebViewModule: { shouldStartLoadWithLockIdentifier() {} },
});

// Its animations take commands, which only a native view could.
jest.mock('lottie-react-native/lib/commonjs/specs/LottieAnimationViewNativeComponent', () => ({
  ...jest.requireActual<object>('lottie-react-native/lib/commonjs/specs/LottieAnimationViewNativeComponent'),
  __esModule: true,
  Commands: { play() {}, reset() {}, pause() {}, resume() {} },
}));

// It looks for the view on the phone's screen, and tests draw none.
jest.mock('react-native-view-shot', () => ({ captureRef: async () => 'iVBORw0KGgo=' }));
