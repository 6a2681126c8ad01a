/*
 * Composes title and message from optional parts; those that do not apply are falsy and are
 * filtered out before joining.
 */
import type { t as translate } from 'attendee-common';
import type { ClientEvent } from '../../data/orders/ClientOrder';
import { eventEnd } from '../../data/orders/eventEnd';
import { getFormattedDate, utcOffsetOfOnlineEvent } from '../../formatting/ticketDates';

/** An invitation to the event, for tickets that no picture can show. */
export function ticketShareText(event: ClientEvent, t: typeof translate): { title: string; message: string } {
  const { title, venueName, localizedAddressDisplay: address, isOnlineEvent, url } = event;
  const start = getFormattedDate(event.start, isOnlineEvent);
  const end = event.hideEndDate ? undefined : eventEnd(event);
  // Those who read it may live elsewhere.
  const offset = isOnlineEvent && utcOffsetOfOnlineEvent(event.start);
  // Joined with spaces, for example `From 7pm to 10:30pm (GMT+2)`; a missing end or offset leaves
  // no gap.
  const hours = [
    `${t('From')} ${start.time}`,
    end && `${t('to')} ${getFormattedDate(end, isOnlineEvent).time}`,
    offset && `(${offset})`,
  ];
  // Each part brings its own leading space or line break, so any of them can drop out. The venue
  // depends on the address, not on `isOnlineEvent`.
  const message = [
    t('Join me for an amazing event'),
    address && ` ${t('at')} ${venueName}`,
    ` \n\n${title}`,
    !event.hideStartDate && ` \n${start.dateTruncated} - ${hours.filter(Boolean).join(' ')}`,
    address && ` \n${address}`,
    ` \n\n${url}`,
  ];
  return {
    title: address ? `${title} @ ${venueName}` : title,
    message: message.filter(Boolean).join(''),
  };
}
