/** `react-native` in the browser: react-native-web, and what libraries expect beyond it. */
export * from 'react-native-web';
export { default as unstable_TextAncestorContext } from 'react-native-web/dist/exports/Text/TextAncestorContext.js';
export { Alert } from '../device/alert';
export { AppState } from '../device/appState';
export { BackHandler } from '../device/backButton';
export { FlatList } from '../device/FlatList';
export { Text, TextInput, useWindowDimensions } from '../device/fontScale';
export { Keyboard } from '../device/keyboard';
export { Linking } from '../device/linking';
export { NativeEventEmitter } from '../device/nativeEventEmitter';
export { findNodeHandle, requireNativeComponent, UIManager } from '../device/nativeViews';
export { RefreshControl } from '../device/RefreshControl';
export { ScrollView } from '../device/ScrollView';
export { StatusBar } from '../device/statusBar';

import { NativeModules, View } from 'react-native-web';

/**
 * Looks modules up by name among those that react-native-web provides.
 */
export const TurboModuleRegistry = {
  // Null tells a library that the module is absent, so that it can do without it.
  get: (name: string) => (NativeModules as Record<string, unknown>)[name] ?? null,
  // React Native throws here for an absent module. The empty object lets a library that asks while
  // loading go on.
  getEnforcing: (name: string) => (NativeModules as Record<string, unknown>)[name] ?? {},
};

/** The host pins the app to light, also on a dark phone. */
export const useColorScheme = () => 'light';

/**
 * Every native component becomes a plain View, whatever its name.
 */
export const codegenNativeComponent = () => View;
export const codegenNativeCommands = () => ({});
/**
 * Picks the light colour to agree with useColorScheme: { light: 'white', dark: 'black' } gives
 * 'white'.
 */
export const DynamicColorIOS = ({ light }: { light: string }) => light;
/**
 * The durations exist so that callers can pass them, but show displays nothing.
 */
export const ToastAndroid = { SHORT: 0, LONG: 1, show() {} };
