import type { QueryKey } from '@tanstack/react-query';
import { claimDataOf, isAwaited, lookUpUserId, useAccount, useAuth, whileSameAccount } from 'attendee-common';
import { useOfflineTicketAccessV2 } from '../session/OfflineTicketAccessFeatureFlagProvider';
import { useTicketRepositoryContext } from '../session/TicketRepositoryProvider';
import { useTicketsConfig } from '../session/TicketsConfigProvider';
import { findLastUserTickets, ticketsOf } from '../ticketRepository/userTickets';

/** "v2": the repository over the offline cache. "v1": the legacy fetch. */
type OrderFlow = 'v1' | 'v2';

/** Which flow loads the orders now, and whether everything that it needs is known. */
export function useOrderFlow() {
  const auth = useAuth();
  const { enabled, ready } = useOfflineTicketAccessV2();
  const { isConnected } = useTicketsConfig().netInfo;
  const userTickets = useTicketRepositoryContext();
  const awaitsUser = isAwaited(useAccount());

  // The repository needs the user's id. If the host gives none, the legacy flow stands in: it reads both stores.
  const lacksUser = auth.loggedIn && !userTickets && !awaitsUser;
  const flow: OrderFlow = enabled && !lacksUser ? 'v2' : 'v1';
  const isUndecided = auth.loading || isConnected === null || !ready || (auth.loggedIn && awaitsUser);

  return {
    flow,
    isConnected,
    token: auth.token,
    /** The last part of every query key: no user's answers serve another. */
    userId: userTickets?.userId,
    /** For reading and pruning the offline cache, also while the host names no user. */
    findSavedTickets: async () => userTickets ?? findLastUserTickets(),
    lookUpAgainAfterFailure() {
      if (!userTickets) lookUpUserId().catch(() => undefined);
    },
    /** For a refetch that comes before the host has named the user, or before the screens know of another one. */
    async requireUserTickets() {
      if (userTickets && claimDataOf(userTickets.userId)) return userTickets;
      const userId = await whileSameAccount(lookUpUserId());
      if (!userId) throw new Error('Ticket repository context not found');
      return ticketsOf(userId);
    },
    authLoading: auth.loading,
    isUndecided,
    canFetch: auth.loggedIn && !isUndecided,
  };
}

/** For queries whose key is [name, order or list, flow, user]: a change of the flow takes no ticket off the screen. */
export const keepInOtherFlow =
  ([, subject, , userId]: QueryKey) =>
  <Shown>(shown: Shown | undefined, former?: { queryKey: QueryKey }) =>
    userId && former?.queryKey[1] === subject && former?.queryKey[3] === userId ? shown : undefined;

/** Never empty for a failure: screens tell by it that there was one, and a host's error may come without words. */
export const failureText = (error: Error | null): string | null => error && (error.message || String(error));
