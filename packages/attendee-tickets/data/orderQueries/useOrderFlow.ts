import { useOfflineTicketAccessV2 } from '../session/OfflineTicketAccessFeatureFlagProvider';
import { useTicketRepositoryContext, useUserLookup } from '../session/TicketRepositoryProvider';
import { useTicketsConfig } from '../session/TicketsConfigProvider';
import { useAuth } from '../session/useAuth';

/** "v2": the repository over the offline cache. "v1": the legacy fetch. */
export type OrderFlow = 'v1' | 'v2';

/** Which way the orders take now, and whether all is known that it needs. */
export function useOrderFlow() {
  const auth = useAuth();
  const { enabled, ready } = useOfflineTicketAccessV2();
  const { isConnected } = useTicketsConfig().netInfo;
  const userTickets = useTicketRepositoryContext();
  const { isSettled, lookUpAgain } = useUserLookup();

  const flow: OrderFlow = enabled ? 'v2' : 'v1';
  const awaitsUser = auth.loggedIn && !userTickets && !isSettled;
  const isUndecided = auth.loading || isConnected === null || !ready || awaitsUser;

  return {
    flow,
    isConnected,
    token: auth.token,
    /** The last part of every query key: no user's answers serve another. */
    userId: userTickets?.userId,
    userTickets,
    /** While the host could not name the user, each try to read tickets asks it again. */
    async requireUserTickets() {
      const found = userTickets ?? (await lookUpAgain());
      if (!found) throw new Error('Ticket repository context not found');
      return found;
    },
    authLoading: auth.loading,
    isUndecided,
    canFetch: auth.loggedIn && !isUndecided,
  };
}

/** Never empty for a failure: screens tell by it that there was one, and a host's error may come without words. */
export const failureText = (error: Error | null): string | null => error && (error.message || String(error));
