/*
 * Decides what someone opening an order sees: a placeholder while the sign-in state loads, the
 * sign-in form if they have neither an account session nor a signature, and otherwise the tickets.
 * All three are drawn inside one theme and one query cache. The route's parameters are turned into
 * the screen's props here.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { createAccountQueryClient, useAuth, useT } from 'attendee-common';
import { SafeAreaView, ThemeProvider } from 'pellucine';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AuthScreen } from '../myTickets/AuthScreen';
import { TICKETS_BACKGROUND } from '../screenFrame/ticketsBackground';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { MetricsTraceLabel, startTraceForTimeToInteract } from '../telemetry/devTracker';
import { LoadingTicket } from './LoadingTicket';
import { TicketDetailsScreen } from './TicketDetailsScreen';

/**
 * Created once, outside the component, so cached answers survive re-renders and remounts.
 */
const queryClient = createAccountQueryClient();

/** One order's tickets, for whoever bought them or holds a signed link to them. */
export function TicketDetails({ route, navigation }: TicketsScreenProps<'TicketDetails'>) {
  const t = useT();
  const { order_id = '', needsAdditionalInfo, sig } = route.params ?? {};
  const { loading, loggedIn } = useAuth();
  // Runs again when `loggedIn` turns true, so time spent on the sign-in form is not measured. A
  // visitor with only a signed link starts no trace.
  useEffect(() => {
    if (loggedIn) startTraceForTimeToInteract(MetricsTraceLabel.TICKET_DETAIL);
  }, [loggedIn]);

  // `loading` is tested first, or the sign-in form could flash before the session is known. The
  // `key` remounts the screen for another order, so no state carries over.
  return (
    <ThemeProvider>
      <QueryClientProvider client={queryClient}>
        <View style={styles.screen}>
          <Text accessibilityRole="header" style={styles.title}>
            {t('Ticket details')}
          </Text>
          {loading ? (
            <LoadingTicket />
          ) : !loggedIn && !sig ? (
            <SafeAreaView edges={['top', 'right', 'bottom', 'left']} style={styles.screen}>
              <AuthScreen />
            </SafeAreaView>
          ) : (
            <TicketDetailsScreen
              key={order_id}
              order_id={order_id}
              needsAdditionalInfo={needsAdditionalInfo === 'true'}
              sig={sig}
              loggedIn={loggedIn}
              navigation={navigation}
            />
          )}
        </View>
      </QueryClientProvider>
    </ThemeProvider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: TICKETS_BACKGROUND },
  // Only screen readers notice it. They pass over what has no opacity.
  title: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
