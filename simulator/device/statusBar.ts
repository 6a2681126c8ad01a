import { useEffect, useState } from 'react';
import type { StatusBarProps, StatusBarStyle } from 'react-native';
import { StatusBar as WebStatusBar } from 'react-native-web';
import { phonePlatform } from './phone';
import { watched } from './watched';

/** What the mounted status bars ask for. The last one to be mounted decides. */
const barStyles = new Map<symbol, StatusBarStyle>();
export const shownBarStyle = watched<StatusBarStyle>('default');

function SimulatedStatusBar({ barStyle = 'default' }: StatusBarProps) {
  const [id] = useState(Symbol);
  useEffect(() => {
    barStyles.set(id, barStyle);
    showLastStyle();
  }, [id, barStyle]);
  useEffect(
    () => () => {
      barStyles.delete(id);
      showLastStyle();
    },
    [id],
  );
  return null;
}

const showLastStyle = () => shownBarStyle.set([...barStyles.values()].at(-1) ?? 'default');

/** Only Android tells the app how high it is. */
export const StatusBar = Object.assign(SimulatedStatusBar, WebStatusBar, {
  currentHeight: phonePlatform === 'android' ? 24 : undefined,
});
