import { render } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import type { ComponentProps } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { OrganizerProfile } from './OrganizerProfile';

/** Mounts the root in the container "organizer" and lets its first requests end. */
export async function openOrganizer(props: ComponentProps<typeof OrganizerProfile>) {
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <OrganizerProfile identifier="organizer" {...props} />
    </SafeAreaProvider>,
  );
  await pass();
}

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
