/*
 * Gathers the parameters of the review screen from the change so far and the chosen ticket. One
 * part is text for display: the lines from and to, and the costs. The other is the transfer
 * request, which takes ids and amounts as the inventory gave them, without formatting.
 */
import type { ScreenText } from 'attendee-common';
import { isADateChange } from '../ChangeProcess';
import type { ChangesRoutes } from '../ChangesRoutes';
import type { TransferTicket } from '../data/transfers/transferRecords';
import { formatEventDate } from '../formatting/dateTexts';
import { formatAmountOwed, formatPrice } from '../formatting/formatPrice';
import { isMoreExpensive, toCost } from './inventory';

type Change = ChangesRoutes['NewItemSelection'];

/** Everything that the review shows and sends. */
export function toReviewParams(
  change: Change,
  ticket: TransferTicket,
  t: ScreenText,
): ChangesRoutes['ReviewChanges'] {
  const { order, process, selectedEvent } = change;
  // The first original item supplies the attendee, the ticket type and the currency that all
  // amounts are formatted in.
  const [item] = change.originalItems;
  const { currency } = item.gross;
  // The spread fills in from and to, comparing events for a date change and tickets otherwise. The
  // total has no plus sign, unlike the price in the ticket lines.
  return {
    order,
    process,
    moreExpensive: isMoreExpensive(ticket),
    originalTicket: { order, attendee: item.id, event: change.originalEvent.id, type: item.type },
    ...(isADateChange(process) ? eventLines(change, t) : ticketLines(change, ticket, t)),
    costs: {
      admissionType: ticket.ticket_type,
      name: item.attendee,
      costs: toCost(ticket, currency),
      total: formatPrice(ticket.amount_owed, currency),
    },
    transferParams: {
      order,
      attendee: item.id,
      body: {
        eid: selectedEvent.id,
        ticket_id_with_discount_id: ticket.id_with_discount_id,
        team_token: false,
        discount: ticket.discount_id,
        price_difference: ticket.price_difference,
        transfer_fee: ticket.transfer_fee,
      },
    },
  };
}

/**
 * The original date goes through formatEventDate, so an online event is shown on the device's
 * clock.
 */
const eventLines = ({ originalEvent, selectedEvent }: Change, t: ScreenText) => ({
  from: { title: t('Original event'), subtitle: originalEvent.name, footer: formatEventDate(originalEvent) },
  to: { title: t('New event'), subtitle: selectedEvent.name, footer: selectedEvent.start.local },
});

/**
 * The attendee is the same on both lines; only the ticket changes. A ticket of $20.00 with 5.00
 * owed reads "Guest • $20.00" and "Guest • +$5.00", and a credit of 5.00 ends in "-$5.00".
 */
function ticketLines({ originalItems: [item] }: Change, ticket: TransferTicket, t: ScreenText) {
  const { name, attendee, gross } = item;
  const owed = formatAmountOwed(ticket.amount_owed, gross.currency);
  return {
    from: { title: t('Original ticket'), subtitle: name, footer: `${attendee} • ${gross.display}` },
    to: { title: t('New ticket'), subtitle: ticket.ticket_type, footer: `${attendee} • ${owed}` },
  };
}
