import { followAccount, Logger, mayShowDataOf, storage, useAccount, useAuth } from 'attendee-common';
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { removeLegacyCopies } from '../legacyOrders/orderCopies';
import { AsyncTicketStorage } from '../offlineCache/AsyncTicketStorage';
import { userOfKey } from '../offlineCache/cacheKeys';
import { createTicketApiClientAdapter } from '../orderApi/OrderApiClient';
import { TicketRepository } from '../ticketRepository/TicketRepository';

interface UserTickets {
  repository: TicketRepository;
  userId: string;
}

const UserTicketsContext = createContext<UserTickets | null>(null);

/** Makes the ticket repository of whoever is signed in. */
export function TicketRepositoryProvider({ children }: { children: ReactNode }) {
  const { loggedIn } = useAuth();
  const account = useAccount();
  const userId = loggedIn && account.status === 'user' ? account.id : undefined;
  // One repository for each user: it shares what several lists read at the same time.
  const userTickets = useMemo(() => (userId ? ticketsOf(userId) : null), [userId]);
  return <UserTicketsContext value={userTickets}>{children}</UserTicketsContext>;
}

/** Null until the user is known, and while nobody is signed in. */
export const useTicketRepositoryContext = (): UserTickets | null => useContext(UserTicketsContext);

export const ticketsOf = (userId: string): UserTickets => ({
  userId,
  repository: new TicketRepository(createTicketApiClientAdapter(), new AsyncTicketStorage()),
});

/**
 * The offline cache of the last user, while the host has named nobody since the app started. Somebody else may be
 * signed in by now, so nothing may be added to it.
 */
export async function findLastUserTickets(): Promise<UserTickets | null> {
  try {
    const [userId, ...others] = await readCachedUserIds();
    return userId && others.length === 0 && mayShowDataOf(userId) ? ticketsOf(userId) : null;
  } catch (error) {
    Logger.log('TicketRepositoryProvider', 'findLastUserError', { error });
    return null;
  }
}

// Listens from the start: users also sign out while no tickets root is mounted, or while the app is not running.
followAccount((account, change) => {
  if (change === 'left') removeLegacyCopies();
  if (account.status === 'user') clearOfflineCache({ except: account.id });
  else if (change === 'left') clearOfflineCache();
});

/** The host no longer names a user who has left, so the ids are taken from the keys. */
async function clearOfflineCache({ except }: { except?: string } = {}) {
  try {
    const userIds = (await readCachedUserIds()).filter(userId => userId !== except);
    const cache = new AsyncTicketStorage();
    await Promise.all(userIds.map(userId => cache.clearUserCache(userId)));
  } catch (error) {
    Logger.log('TicketRepositoryProvider', 'clearUserCacheError', { error });
  }
}

const readCachedUserIds = async () => [
  ...new Set((await storage.getAllKeys()).flatMap(key => userOfKey(key) || [])),
];
