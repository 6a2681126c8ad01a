import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import {
  AuthenticationProvider,
  createAccountQueryClient,
  MixedNavigationContainer,
  platformApi,
} from 'attendee-common';
import { type ReactNode, useState } from 'react';
import { host } from 'simulator/host';
import { forgetOpenedOrders } from './data/orders/openedOrders';
import { OfflineTicketAccessFeatureFlagProvider } from './data/session/OfflineTicketAccessFeatureFlagProvider';
import { OrdersProvider } from './data/session/OrdersProvider';
import './data/session/removeFormerUsers';
import { TicketRepositoryProvider } from './data/session/TicketRepositoryProvider';
import { TicketsConfigProvider } from './data/session/TicketsConfigProvider';

const Stack = createNativeStackNavigator<{ MyTickets: undefined }>();

/** What a tickets screen stands in, for `render` and `renderHook`. Each mount is a new start of the app. */
export function TicketsScreen({ children }: { children: ReactNode }) {
  const [queryClient] = useState(() => {
    forgetOpenedOrders();
    return createAccountQueryClient();
  });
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

/** Chooses between the repository over the offline cache and the legacy fetch. */
export function chooseOfflineAccess(enabled: boolean) {
  host.state.featureFlags.enable_offline_ticket_access_v2 = enabled;
}

/** The platform's next response is made at once, and comes when the returned function is called. */
export function holdResponse() {
  const get = platformApi.get;
  let release = () => {};
  const released = new Promise<void>(resolve => {
    release = resolve;
  });
  jest.spyOn(platformApi, 'get').mockImplementationOnce(async (...request) => {
    const response = await get(...request);
    await released;
    return response;
  });
  return release;
}
