/*
 * Mounts the tickets feature: a navigation container, the providers that its screens read from,
 * and a native stack with the feature's routes. The container takes the initial route and the
 * root's identifier, and several roots can be mounted at once. Every screen of the stack is
 * wrapped in a layout that decides whether it closes with the user's account. UpcomingOrdersUpdate
 * sits beside the stack and not in a screen, so it stays mounted whichever route is open, and
 * inside the providers, whose data it can use.
 */
import type { NavigationProp, RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import {
  AuthenticationProvider,
  type FeatureRootProps,
  FollowOrganizersProvider,
  initI18n,
  keepScreensInPlace,
  MixedNavigationContainer,
  SWIPE_BACK_FROM_EDGE,
} from 'attendee-common';
import type { ReactElement } from 'react';
import { UpcomingOrdersUpdate } from './data/orderQueries/UpcomingOrdersUpdate';
import { OfflineTicketAccessFeatureFlagProvider } from './data/session/OfflineTicketAccessFeatureFlagProvider';
import { OrdersProvider } from './data/session/OrdersProvider';
import { TicketRepositoryProvider } from './data/session/TicketRepositoryProvider';
import { TicketsConfigProvider } from './data/session/TicketsConfigProvider';
import { RefundRequest } from './hostedFlows/RefundRequest';
import { RefundRequestDetails } from './hostedFlows/RefundRequestDetails';
import { TicketChanges } from './hostedFlows/TicketChanges';
import { RequestRefund } from './legacyRefund/RequestRefund';
import { RequestRefundDetails } from './legacyRefund/RequestRefundDetails';
import { MyTickets } from './myTickets/MyTickets';
import { OrderDetails } from './orderDetails/OrderDetails';
import { useCloseWithAccount } from './screenFrame/useCloseWithAccount';
import type { TicketsRoutes } from './TicketsRoutes';
import { TicketDetails } from './ticketDetails/TicketDetails';
import { EditTicketInformation } from './ticketInformation/EditTicketInformation';

const Stack = createNativeStackNavigator<TicketsRoutes>();

export function TicketsRoot({ initialRoute, identifier }: FeatureRootProps) {
  // Runs during render and before the children, so that texts are ready when the first screen asks
  // for them.
  initI18n();
  return (
    <MixedNavigationContainer
      initialRoute={initialRoute}
      identifier={identifier}
      fullScreenPages={FULL_SCREEN_PAGES}
    >
      <AuthenticationProvider>
        <FollowOrganizersProvider identifier={identifier ?? ''}>
          <OrdersProvider>
            <TicketRepositoryProvider>
              <TicketsConfigProvider>
                <OfflineTicketAccessFeatureFlagProvider>
                  <TicketsStack />
                  <UpcomingOrdersUpdate />
                </OfflineTicketAccessFeatureFlagProvider>
              </TicketsConfigProvider>
            </TicketRepositoryProvider>
          </OrdersProvider>
        </FollowOrganizersProvider>
      </AuthenticationProvider>
    </MixedNavigationContainer>
  );
}

/**
 * The type accepts only route names, so renaming a route without changing this list fails to
 * compile. It may stand below the component because it is read at render time, when the module has
 * been evaluated.
 */
const FULL_SCREEN_PAGES: (keyof TicketsRoutes)[] = ['TicketChanges', 'RefundRequest'];

/** `getComponent` instead of `component`: a screen's code is evaluated when the screen is first shown. */
function TicketsStack() {
  // screenLayout applies to each route, so a new screen gets the account rule without any code of
  // its own. A screen without getId is reached by its name alone, whatever order its parameters
  // carry.
  return (
    <Stack.Navigator
      UNSTABLE_router={keepScreensInPlace}
      screenOptions={{ headerShown: false, ...SWIPE_BACK_FROM_EDGE }}
      screenLayout={screen => <ClosesWithAccount {...screen} />}
    >
      <Stack.Screen name="MyTickets" getComponent={() => MyTickets} />
      <Stack.Screen
        name="TicketDetails"
        getComponent={() => TicketDetails}
        // Another order gets a screen of its own: nothing of the one in sight passes to it.
        getId={({ params }) => params?.order_id}
      />
      <Stack.Screen
        name="RequestRefund"
        getComponent={() => RequestRefund}
        // What the user has typed for one order stays with it.
        getId={({ params }) => params?.order_id}
      />
      <Stack.Screen name="OrderDetails" getComponent={() => OrderDetails} />
      <Stack.Screen name="RequestRefundDetails" getComponent={() => RequestRefundDetails} />
      <Stack.Screen name="RefundRequestDetails" getComponent={() => RefundRequestDetails} />
      <Stack.Screen name="EditTicketInformation" getComponent={() => EditTicketInformation} />
      <Stack.Screen name="TicketChanges" getComponent={() => TicketChanges} />
      <Stack.Screen name="RefundRequest" getComponent={() => RefundRequest} />
    </Stack.Navigator>
  );
}

/**
 * The part of the layout's arguments that the account rule needs. The route may be any of the
 * stack, so its parameters can't be read without narrowing or a cast.
 */
interface OpenScreen {
  route: RouteProp<TicketsRoutes>;
  navigation: NavigationProp<TicketsRoutes>;
  children: ReactElement;
}

/**
 * An open order, and what was written about it, belongs to its user. A signed link may lead to somebody else's tickets,
 * so its screen decides for itself.
 */
function ClosesWithAccount({ route, navigation, children }: OpenScreen) {
  // MyTickets has no parameters, hence the empty object. Other routes may lack the field, which
  // then reads as undefined.
  const { sig } = (route.params ?? {}) as { sig?: string };
  // A signature counts on TicketDetails only; the same parameter on OrderDetails doesn't exempt
  // that screen. An empty one counts as none.
  const isSignedLink = route.name === 'TicketDetails' && Boolean(sig);
  // The hook runs for every screen and takes the decision as an argument, since hooks can't be
  // called conditionally. The argument is false for MyTickets and for TicketDetails with a
  // signature, and true for TicketDetails without one and for the other routes.
  useCloseWithAccount(navigation, route.name !== 'MyTickets' && !isSignedLink);
  return children;
}
