import { Platform, StatusBar } from 'react-native';

/** The brightness of what lies under the status bar. */
export const Mode = { Dark: 'Dark', Light: 'Light' } as const;
export type Mode = keyof typeof Mode;

export function StatusBarSettings({ mode }: { mode: Mode }) {
  if (Platform.OS !== 'ios') return null;
  return <StatusBar barStyle={mode === Mode.Dark ? 'light-content' : 'dark-content'} />;
}
