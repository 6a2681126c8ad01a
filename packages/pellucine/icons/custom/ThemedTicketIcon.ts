/*
 * Draws the ticket outline that TicketIcon also uses, without that icon's fixed fill.
 */
import { customIcon } from '../customIcon';
import { ticketShape } from './ticketShape';

export const ThemedTicketIcon = customIcon(ticketShape);
