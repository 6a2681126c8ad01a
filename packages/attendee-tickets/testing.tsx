import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';
import {
  AuthenticationProvider,
  createAccountQueryClient,
  MixedNavigationContainer,
  type NetworkStatus,
  network,
} from 'attendee-common';
import { type ReactNode, useState } from 'react';
import { host } from 'simulator/host';
import { backend, type Person } from 'simulator/services';
import { OfflineTicketAccessFeatureFlagProvider } from './data/session/OfflineTicketAccessFeatureFlagProvider';
import { OrdersProvider } from './data/session/OrdersProvider';
import { TicketRepositoryProvider } from './data/session/TicketRepositoryProvider';
import { TicketsConfigProvider } from './data/session/TicketsConfigProvider';

const Stack = createNativeStackNavigator<{ MyTickets: undefined }>();

/** What a tickets screen stands in, for `render` and `renderHook`. Each mount is a new start of the app. */
export function TicketsScreen({ children }: { children: ReactNode }) {
  const [queryClient] = useState(() => createAccountQueryClient());
  return (
    <MixedNavigationContainer identifier="tickets">
      <AuthenticationProvider>
        <OrdersProvider>
          <TicketRepositoryProvider>
            <TicketsConfigProvider>
              <OfflineTicketAccessFeatureFlagProvider>
                <QueryClientProvider client={queryClient}>
                  <Stack.Navigator>
                    <Stack.Screen name="MyTickets">{() => children}</Stack.Screen>
                  </Stack.Navigator>
                </QueryClientProvider>
              </OfflineTicketAccessFeatureFlagProvider>
            </TicketsConfigProvider>
          </TicketRepositoryProvider>
        </OrdersProvider>
      </AuthenticationProvider>
    </MixedNavigationContainer>
  );
}

/** Lets everything happen that needs no more than this time. Screens draw, and go on, only between the steps. */
export async function pass(milliseconds = 50) {
  for (let step = 0; step < 10; step++) {
    await act(() => jest.advanceTimersByTimeAsync(milliseconds / 10));
  }
}

export async function signIn(person: Person) {
  host.signIn(person);
  await pass();
}

export async function signOut() {
  host.signOut();
  await pass();
}

/** The phone's connection; null while the phone can't tell. */
export async function setConnected(isConnected: boolean | null) {
  backend.online = isConnected !== false;
  status = { isConnected, isInternetReachable: isConnected };
  await act(async () => {
    for (const listener of [...listeners]) listener();
  });
  await pass();
}

/** Chooses between the repository over the offline cache and the legacy fetch. */
export function chooseOfflineAccess(enabled: boolean) {
  host.state.featureFlags.enable_offline_ticket_access_v2 = enabled;
}

const connected: NetworkStatus = { isConnected: true, isInternetReachable: true };
let status = connected;
const listeners = new Set<() => void>();

beforeEach(() => {
  status = connected;
  jest.spyOn(network, 'status').mockImplementation(() => status);
  jest.spyOn(network, 'subscribe').mockImplementation(onChange => {
    listeners.add(onChange);
    return () => void listeners.delete(onChange);
  });
});
