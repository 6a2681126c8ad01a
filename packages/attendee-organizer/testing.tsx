import { render, screen } from '@testing-library/react-native';
import { METRICS, pass } from 'attendee-common/testing';
import type { ComponentProps } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { OrganizerProfile } from './OrganizerProfile';

type Props = ComponentProps<typeof OrganizerProfile>;

/** Mounts the root in the container "organizer" and lets its first requests end. */
export async function openOrganizer(props: Props) {
  render(<Root {...props} />);
  await pass();
}

/** The host gives the mounted root other props. */
export async function changeOrganizer(props: Props) {
  screen.rerender(<Root {...props} />);
  await pass();
}

const Root = (props: Props) => (
  <SafeAreaProvider initialMetrics={METRICS}>
    <OrganizerProfile identifier="organizer" {...props} />
  </SafeAreaProvider>
);
