import { claimDataOf, Logger } from 'attendee-common';
import { AsyncTicketStorage } from '../offlineCache/AsyncTicketStorage';
import { createTicketApiClientAdapter } from '../orderApi/OrderApiClient';
import { TicketRepository } from './TicketRepository';

export interface UserTickets {
  repository: TicketRepository;
  userId: string;
}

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
    const [userId, ...others] = await new AsyncTicketStorage().getUserIds();
    return userId && others.length === 0 && claimDataOf(userId) ? ticketsOf(userId) : null;
  } catch (error) {
    Logger.log('TicketRepositoryProvider', 'findLastUserError', { error });
    return null;
  }
}
