import { render } from '@testing-library/react-native';
import { METRICS, pass } from 'attendee-common/testing';
import type { ComponentProps } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Guides } from './Guides';

/** Mounts the root in the container "guides" and lets its first requests end. */
export async function openGuides(props: ComponentProps<typeof Guides>) {
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <Guides identifier="guides" {...props} />
    </SafeAreaProvider>,
  );
  await pass();
}
