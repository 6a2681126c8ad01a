import { useIsInView } from 'attendee-common';
import { Platform, StatusBar } from 'react-native';

/** The brightness of what lies under the status bar. */
export const Mode = { Dark: 'Dark', Light: 'Light' } as const;
export type Mode = keyof typeof Mode;

export function StatusBarSettings({ mode }: { mode: Mode }) {
  // The status bar is the same for all containers, and this screen stays mounted below the next one.
  const isInView = useIsInView();
  if (Platform.OS !== 'ios' || !isInView) return null;
  return <StatusBar barStyle={mode === Mode.Dark ? 'light-content' : 'dark-content'} />;
}
