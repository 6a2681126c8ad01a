import { type MutationFilters, useMutationState } from '@tanstack/react-query';
import { accountQueryClient } from 'attendee-common';
import type { OriginalTicket } from '../order/ChangesOrder';

/** Whether the page for paying was opened for the ticket, also by a flow that the user has left since. */
export const useMayBePaid = (ticket: OriginalTicket) =>
  useMutationState({ filters: started(ticket) }, accountQueryClient).length > 0;

/** The ticket of the order for which the page was opened last. */
export function findLastStarted(order: string, since: number) {
  const last = accountQueryClient
    .getMutationCache()
    .findAll({ ...started({ order }), predicate: ({ state }) => state.submittedAt >= since })
    .at(-1);
  return (last?.state.variables as { originalTicket: OriginalTicket } | undefined)?.originalTicket;
}

const started = (ticket: Partial<OriginalTicket>): MutationFilters => ({
  mutationKey: startKey(ticket),
  status: 'success',
});

export const startKey = (ticket: Partial<OriginalTicket>) => ['changes', 'start', ticket];
