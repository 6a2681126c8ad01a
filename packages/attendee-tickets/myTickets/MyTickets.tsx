import { QueryClientProvider } from '@tanstack/react-query';
import { IdentifierContext, NativeNavigation, useAuth, useContainerFocus, useT } from 'attendee-common';
import { SafeAreaView, Text, ThemeProvider } from 'pellucine';
import { useContext, useEffect, useReducer, useState } from 'react';
import { StyleSheet } from 'react-native';
import { orderListClient } from '../data/orderQueries/orderListClient';
import { useOrderPages } from '../data/orderQueries/useOrderPages';
import { OrderType } from '../data/orders/orderTypes';
import { TICKETS_BACKGROUND } from '../screenFrame/ticketsBackground';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { MetricsTraceLabel, startTraceForTimeToInteract } from '../telemetry/devTracker';
import { AuthScreen } from './AuthScreen';
import { OfflineBanner, type ShownTickets } from './OfflineBanner';
import { PastTickets } from './PastTickets';
import { ScreenTitle } from './ScreenTitle';
import { Tabs } from './Tabs';
import { UpcomingTickets } from './UpcomingTickets';

type Route = TicketsScreenProps<'MyTickets'>['route'];

export function MyTickets({ route }: { route: Route }) {
  const t = useT();
  const { loading, loggedIn } = useAuth();
  // The host mounts the root behind another tab, too, so that the tickets are on the phone before the door.
  const isHidden = NativeNavigation.isHidden(useContext(IdentifierContext));
  const isInFront = useContainerFocus(!isHidden);
  const [hasBeenInFront, setHasBeenInFront] = useState(isInFront);
  if (isInFront && !hasBeenInFront) setHasBeenInFront(true);
  const name = t('My tickets');
  return (
    <ThemeProvider>
      <QueryClientProvider client={orderListClient}>
        <SafeAreaView edges={['top', 'right', 'bottom', 'left']} style={styles.screen}>
          <Text accessibilityRole="header" accessibilityLabel={name} style={styles.spokenName}>
            {name}
          </Text>
          {!hasBeenInFront && <SavedOrders />}
          {hasBeenInFront && !loading && (loggedIn ? <TicketBody route={route} /> : <AuthScreen />)}
        </SafeAreaView>
      </QueryClientProvider>
    </ThemeProvider>
  );
}

/** Saves them without a list, and at once: the user may put the phone away within seconds. */
function SavedOrders() {
  useOrderPages(OrderType.UPCOMING);
  useOrderPages(OrderType.PAST);
  return null;
}

function TicketBody({ route }: { route: Route }) {
  const [list, setList] = useReducer(keepKnownState, { state: 'loading' });
  useEffect(() => void startTraceForTimeToInteract(MetricsTraceLabel.TICKET_LIST), []);
  return (
    <>
      <ScreenTitle />
      <OfflineBanner {...list} />
      <Tabs
        upcomingTab={<UpcomingTickets route={route} offlineCallback={setList} />}
        pastTab={isDrawn => <PastTickets route={route} isDrawn={isDrawn} />}
      />
    </>
  );
}

/** "loading" says nothing new about the list, so the banner keeps what it knew. */
const keepKnownState = (last: ShownTickets, next: ShownTickets): ShownTickets =>
  next.state === 'loading' ? { ...next, state: last.state } : next;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: TICKETS_BACKGROUND },
  // Only screen readers notice it. They pass over what has no opacity.
  spokenName: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
