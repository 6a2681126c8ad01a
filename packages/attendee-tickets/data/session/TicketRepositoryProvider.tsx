import { useAccount, useAuth } from 'attendee-common';
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { ticketsOf, type UserTickets } from '../ticketRepository/userTickets';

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
