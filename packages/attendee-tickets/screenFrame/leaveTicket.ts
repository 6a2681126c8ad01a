import type { TicketsScreenProps } from '../TicketsRoutes';

/** A link may have opened the ticket with nothing below it. */
export function leaveTicket(navigation: TicketsScreenProps<'TicketDetails'>['navigation']) {
  if (navigation.canGoBack()) navigation.goBack();
  else navigation.popTo('MyTickets');
}
