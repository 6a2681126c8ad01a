/*
 * Builds the lines that name a ticket's holder, followed by the ticket's position or by the number
 * of tickets.
 */
import type { t as translate } from 'attendee-common';
import type { ClientAttendee } from '../data/orders/ClientOrder';
import { getFullName } from '../orderActions/getFullName';

/** "Ada Lovelace · Ticket 2 of 3" */
export const ticketOfLabel = (
  holder: ClientAttendee | undefined,
  number: number,
  total: number,
  t: typeof translate,
): string => `${nameOf(holder)} · ${t('Ticket')} ${number} ${t('of')} ${total}`;

/** "Ada Lovelace · 3 Tickets". Not translated. */
export const ticketCountLabel = (holder: ClientAttendee | undefined, total: number): string =>
  `${nameOf(holder)} · ${total} ${total > 1 ? 'Tickets' : 'Ticket'}`;

/**
 * Without a name the label keeps its separator and begins with it: ` · 3 Tickets`.
 */
const nameOf = (holder: ClientAttendee | undefined) => getFullName(holder?.profile) ?? '';
