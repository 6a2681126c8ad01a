/*
 * Asks the platform for one order, its event and the event's logo in a single request, and cuts
 * the untyped answer down to the texts that the refund flow shows. The answer goes through
 * toOrderTexts, which has formatStart word the date. What the request or the mapping throws ends
 * in handleError, whose result is returned in place of the texts.
 */
import {
  asRecord,
  asText,
  asTextOrDigits,
  formatLocalDate,
  formatLocalTime,
  pathSegment,
  platformApi,
  readDate,
  required,
} from 'attendee-common';
import { type Failure, handleError } from '../data/refundService/handleError';
import { formatEventDateTime } from '../dates/eventDates';
import type { IntegrableRefundProps } from '../refundRecords';

export type OrderTexts = Pick<IntegrableRefundProps, 'event' | 'payment'>;

/** What the flow says about an order of the user. Never rejects. */
export async function fetchOrderTexts(orderId: string): Promise<OrderTexts | Failure> {
  try {
    return toOrderTexts(
      await platformApi.get(`/orders/${pathSegment(orderId)}/`, { expand: 'event,event.logo' }),
    );
  } catch (error) {
    return handleError(error);
  }
}

function toOrderTexts(response: unknown): OrderTexts {
  // The order, its event and its id go through `required`; the other fields fall back to an empty
  // text.
  const order = required(asRecord(response), 'order');
  const event = required(asRecord(order.event), 'event');
  return {
    event: {
      title: asText(asRecord(event.name)?.text) ?? '',
      image: asText(asRecord(event.logo)?.url) ?? '',
      date: formatStart(event),
      order: required(asTextOrDigits(order.id), 'id'),
    },
    payment: { name: asText(order.name) ?? '', email: asText(order.email) ?? '' },
  };
}

/** The time at the venue; for an online event the user's own. */
function formatStart({ start, online_event }: { start?: unknown; online_event?: unknown }): string {
  const { local, utc } = asRecord(start) ?? {};
  // An online event whose `utc` can't be read falls through to the venue's time.
  const online = online_event === true ? readDate(asText(utc)) : undefined;
  if (online) return `${formatLocalDate(online)} · ${formatLocalTime(online)}`;
  return asText(local) ? formatEventDateTime({ local: String(local) }) : '';
}
