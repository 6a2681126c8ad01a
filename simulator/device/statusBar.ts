import { useEffect } from 'react';
import type { StatusBarProps } from 'react-native';
import { StatusBar as WebStatusBar } from 'react-native-web';
import { phonePlatform } from './phone';
import { watched } from './watched';

/** Those of all roots. The last one decides how the phone's status bar looks. */
export const mountedStatusBars = watched<readonly StatusBarProps[]>([]);

function MountedStatusBar({ barStyle }: StatusBarProps) {
  useEffect(() => {
    const mounted = { barStyle };
    mountedStatusBars.set([...mountedStatusBars.get(), mounted]);
    return () => mountedStatusBars.set(mountedStatusBars.get().filter(other => other !== mounted));
  }, [barStyle]);
  return null;
}

/** Only Android tells the app how high it is. */
export const StatusBar = Object.assign(MountedStatusBar, WebStatusBar, {
  currentHeight: phonePlatform === 'android' ? 24 : undefined,
});
