import './pipe';
import { render } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { SavedEventsStandaloneScreen } from './SavedEventsStandaloneScreen';

/** Mounts the root in the tab's container, and waits for its first responses. */
export async function openSavedTab() {
  render(<SavedEventsStandaloneScreen identifier="saved-tab" />, { wrapper: Phone });
  await pass();
}

/** Jest measures nothing, so the root's own safe area takes its metrics from this one. */
const Phone = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={METRICS}>{children}</SafeAreaProvider>
);

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
