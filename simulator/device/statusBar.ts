import { StatusBar as WebStatusBar } from 'react-native-web';
import { phonePlatform } from './phone';

/** Only Android tells the app how high it is. */
export const StatusBar = Object.assign(() => null, WebStatusBar, {
  currentHeight: phonePlatform === 'android' ? 24 : undefined,
});
