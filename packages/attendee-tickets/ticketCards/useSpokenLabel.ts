/*
 * Gathers what a card tells into one label: date, time, number of tickets, title, place, open
 * questions, and last the invitation or the friends. Parts that don't apply are false or empty and
 * drop out when joined.
 */
import { useEventFriendsContext, useT } from 'attendee-common';
import type { ClientEvent, ClientOrder } from '../data/orders/ClientOrder';
import { getEventLocation } from '../formatting/eventLocation';
import { getFormattedDate } from '../formatting/ticketDates';
import { useSocialGraphIntro } from './useSocialGraphIntro';

/** The whole card in one sentence, for screen readers. */
export function useSpokenLabel({ event }: ClientOrder, includeIntroduction: boolean): string {
  const t = useT();
  const { friends, total } = useEventFriendsContext();
  const { shouldShowSocialGraphIntro } = useSocialGraphIntro();

  // The invitation takes precedence over the friends, as on the large card. The number spoken is
  // `total`, not the length of `friends`, which merely mustn't be empty.
  const parts = [
    // In a function of its own: its dates aren't formatted again when the friends arrive.
    ...describeEvent(event, t),
    includeIntroduction && shouldShowSocialGraphIntro
      ? t('See if friends are going')
      : total > 0 &&
        friends.length > 0 &&
        t('{count, plural, one {# friend going} other {# friends going}}', {
          count: total,
          _context: 'Amount of friends attending an upcoming event.',
        }),
  ];
  // Dropping the empty parts first avoids stray commas: 'A', false, 'B' gives 'A, B'.
  return parts.filter(Boolean).join(', ');
}

function describeEvent(event: ClientEvent, t: ReturnType<typeof useT>) {
  // The fallbacks below use `||`, so an empty text is also replaced by words.
  const start = getFormattedDate(event.start, event.isOnlineEvent);
  return [
    start.dateTruncated || start.dayMonth || t('Date unavailable'),
    start.day12FormatWithPeriod || t('Time unavailable'),
    event.numberOfBarcodes > 0 &&
      t(event.numberOfBarcodes === 1 ? '{count} ticket' : '{count} tickets', {
        count: event.numberOfBarcodes,
        _context: 'Number of tickets/barcodes for the event',
      }),
    event.title,
    getEventLocation(event, t),
    event.shouldShowOrderForm && t('Info needed', { _context: 'Text for info needed badge' }),
  ];
}
