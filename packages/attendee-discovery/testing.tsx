import { render } from '@testing-library/react-native';
import { pass, sendFocus } from 'attendee-common/testing';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { backend } from 'simulator/services';
import { Discovery, type DiscoveryProps } from './Discovery';

export const DISCOVER = 'discover';

/** One app open: mounts the real root in a focused container and waits for its first responses. */
export async function openDiscover(props: DiscoveryProps = {}, { hasFocus = true } = {}) {
  const { rerender, unmount } = render(<Discovery identifier={DISCOVER} {...props} />, { wrapper: Phone });
  await pass();
  await focusDiscover(hasFocus);
  return {
    unmount,
    /** The host passes another link to the mounted root. */
    async openLink(link: DiscoveryProps) {
      rerender(<Discovery identifier={DISCOVER} {...link} />);
      await pass();
    },
  };
}

/** Jest measures nothing, so the root's own safe area takes its metrics from this one. */
export const Phone = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={METRICS}>{children}</SafeAreaProvider>
);

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export async function focusDiscover(hasFocus: boolean) {
  sendFocus(DISCOVER, hasFocus);
  await pass();
}

/** Waits for the analytics batch to leave; returns the properties of each event with this name so far. */
export async function trackedEvents(name: string) {
  await pass(11_000);
  return backend.analytics.named(name);
}
