import {
  fireAndForget,
  Logger,
  network,
  onAccountChange,
  onUserId,
  storage,
  UserProfileModule,
  useAccountQuery,
  useAuth,
  useMixedFocusEffect,
  useStableCallback,
  whileSameAccount,
} from 'attendee-common';
import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { removeLegacyCopies } from '../legacyOrders/orderCopies';
import { AsyncTicketStorage } from '../offlineCache/AsyncTicketStorage';
import { userOfKey } from '../offlineCache/cacheKeys';
import { createTicketApiClientAdapter } from '../orderApi/OrderApiClient';
import { TicketRepository } from '../ticketRepository/TicketRepository';

interface UserTickets {
  repository: TicketRepository;
  userId: string;
}

interface UserLookup {
  userTickets: UserTickets | null;
  /** Whether the host has answered who is signed in, has failed to, or is taking too long. */
  isSettled: boolean;
  lookUpAgain(): Promise<UserTickets | null>;
  lookUpAgainAfterFailure(): void;
}

const UserLookupContext = createContext<UserLookup>({
  userTickets: null,
  isSettled: false,
  lookUpAgain: async () => null,
  lookUpAgainAfterFailure() {},
});

/** Makes the ticket repository of whoever is signed in. */
export function TicketRepositoryProvider({ children }: { children: ReactNode }) {
  const { loggedIn } = useAuth();
  const lookup = useAccountQuery({
    queryKey: ['ticketsUserId'],
    queryFn: readUserId,
    enabled: loggedIn,
    staleTime: Number.POSITIVE_INFINITY,
    retry: false,
  });
  const userId = loggedIn ? lookup.data : undefined;

  // Without a user id no ticket is saved, so a failure is not left to stand.
  const hasFailed = loggedIn && lookup.isError;
  const lookUpAgainAfterFailure = useStableCallback(() => {
    if (hasFailed) lookup.refetch();
  });
  useEffect(() => network.subscribe(lookUpAgainAfterFailure), [lookUpAgainAfterFailure]);
  useEffect(() => UserProfileModule.subscribe(lookUpAgainAfterFailure), [lookUpAgainAfterFailure]);
  useMixedFocusEffect(lookUpAgainAfterFailure);

  // The legacy flow needs no user id, so a silent host must not keep its tickets back.
  const isOverdue = useIsOverdue(loggedIn && !lookup.isFetched);

  // One repository for each user: it shares what several lists read at the same time.
  const userTickets = useMemo(() => ticketsOf(userId), [userId]);
  const lookUpAgain = async () => ticketsOf((await lookup.refetch()).data);

  return (
    <UserLookupContext
      value={{ userTickets, isSettled: lookup.isFetched || isOverdue, lookUpAgain, lookUpAgainAfterFailure }}
    >
      {children}
    </UserLookupContext>
  );
}

/** Null until the user is known, and while nobody is signed in. */
export const useTicketRepositoryContext = (): UserTickets | null => useContext(UserLookupContext).userTickets;

export const useUserLookup = (): UserLookup => useContext(UserLookupContext);

/**
 * The offline cache of the last user, while the host has said nothing since the app started. Somebody else may be
 * signed in by now, so nothing may be added to it.
 */
export async function findLastUserTickets(): Promise<UserTickets | null> {
  try {
    const [userId, ...others] = await readCachedUserIds();
    return userId && others.length === 0 && storage.isReadableFor(userId) ? ticketsOf(userId) : null;
  } catch (error) {
    Logger.log('TicketRepositoryProvider', 'findLastUserError', { error });
    return null;
  }
}

const LOOKUP_TIMEOUT_MS = 1000;

function useIsOverdue(isWaiting: boolean): boolean {
  const [isOverdue, setIsOverdue] = useState(false);
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => setIsOverdue(true), LOOKUP_TIMEOUT_MS);
    return () => {
      clearTimeout(timer);
      setIsOverdue(false);
    };
  }, [isWaiting]);
  return isOverdue;
}

const ticketsOf = (userId: string | undefined): UserTickets | null =>
  userId
    ? { userId, repository: new TicketRepository(createTicketApiClientAdapter(), new AsyncTicketStorage()) }
    : null;

async function readUserId(): Promise<string> {
  const id = (await whileSameAccount(UserProfileModule.getUser()))?.id;
  if (!id) throw new Error('The host names no user');
  // This lookup may succeed where the account scope's has failed, and saved tickets open only for their owner.
  fireAndForget('TicketRepositoryProvider', () => storage.setOwner(id));
  clearOfflineCache({ except: id });
  return id;
}

// Listens from the start, as users may also sign out while no tickets root is mounted.
onAccountChange(() => {
  removeLegacyCopies();
  clearOfflineCache();
});

// Another user may have signed out while the app was not running.
onUserId(userId => {
  if (userId) clearOfflineCache({ except: userId });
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
