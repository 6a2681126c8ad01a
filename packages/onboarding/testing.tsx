import { fireEvent, render, screen } from '@testing-library/react-native';
import { accountQueryClient } from 'attendee-common';
import { METRICS, pass, signIn } from 'attendee-common/testing';
import { Dimensions } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { host } from 'simulator/host';
import { backend, type Person } from 'simulator/services';
import { Onboarding, type OnboardingProps } from './Onboarding';

interface Options extends OnboardingProps {
  /** Nobody is signed in without one. */
  user?: Person;
}

/** Mounts the root in the container "onboarding", and lets its first requests end. */
export async function openOnboarding({ user, ...props }: Options = {}) {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ ...METRICS.frame, scale: 2, fontScale: 1 });
  accountQueryClient.clear();
  if (user) await signIn(user);
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <Onboarding identifier="onboarding" {...props} />
    </SafeAreaProvider>,
  );
  await pass(500);
}

export async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(500);
}

export const isClosed = () => host.callsOf('NativeNavigation', 'close').flat().includes('onboarding');

/** Lets the requests to an endpoint wait until the returned function is called. */
export function holdBack(endpoint: string) {
  backend.faults.set(endpoint, 'hang');
  return async () => {
    backend.faults.clear(endpoint);
    await pass(500);
  };
}
