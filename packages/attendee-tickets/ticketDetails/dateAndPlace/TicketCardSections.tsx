/*
 * Lays out an order's event as a row for its start and end, a divider and a section for its
 * location. Hidden or absent parts are left out by withholding props, so the section component
 * needs no knowledge of events. Links lead on to the calendar and to the map apps.
 */
import { fireAndForget, usePressGuard, useT } from 'attendee-common';
import { Divider, HStack, VStack } from 'pellucine';
import type { ClientEvent, ClientOrder } from '../../data/orders/ClientOrder';
import { eventEnd } from '../../data/orders/eventEnd';
import type { DateRecord } from '../../data/orders/OrderResponse';
import { getOrderResponseEventLocation } from '../../formatting/eventLocation';
import { getFormattedDate } from '../../formatting/ticketDates';
import { LinkButton } from '../../screenFrame/LinkButton';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { MapAppSelector } from '../mapApps/MapAppSelector';
import { Calendar, calendarEventRecord } from './Calendar';
import { getEventTimesForDisplay } from './getEventTimesForDisplay';
import { TicketDetailCardSection } from './TicketDetailCardSection';

interface Props {
  /** The start; its texts are empty where there is none. */
  date: DateRecord;
  /**
   * Only steers how dates and times are formatted; the location section doesn't look at it.
   */
  isOnlineEvent: boolean;
  orderDetail: ClientOrder;
  shouldHideInSharedImage: boolean;
}

/** When and where an order's event takes place. */
export function TicketCardSections({ date, isOnlineEvent, orderDetail, shouldHideInSharedImage }: Props) {
  const t = useT();
  const { event } = orderDetail;
  const end = eventEnd(event);
  // An empty text for the start swaps in "Date unavailable" and drops the calendar link.
  const day = (moment: DateRecord) => getFormattedDate(moment, isOnlineEvent).shortenedFullDate;
  const startDay = day(date);
  // The end is the last entry even when it is hidden, as an empty text. So of "Check-in: 6:30pm",
  // "7:00pm", "10:30pm" the first two stand under the start and the last under the end.
  const times = getEventTimesForDisplay(event, date, isOnlineEvent, t);
  // A second press while the first is under way does not add the event twice.
  const schedule = usePressGuard(() => addToCalendar(event));

  // The row goes only when both dates are hidden. With just the start hidden, its section keeps
  // the title and the end stays in the right-hand column.
  return (
    <VStack space="lg">
      {!(event.hideStartDate && event.hideEndDate) && (
        <HStack space="md">
          <TicketDetailCardSection
            title={t('Date and time', { _context: 'Title for date and time section' })}
            {...(!event.hideStartDate && {
              dateContent: [startDay || t('Date unavailable')],
              timeContent: times.slice(0, -1),
              link: startDay !== '' && (
                <LinkButton
                  text={t('Add to calendar', { _context: 'Button text to add to calendar' })}
                  onPress={schedule}
                  hitSlop={10}
                />
              ),
            })}
            shouldHideInSharedImage={shouldHideInSharedImage}
          />
          <TicketDetailCardSection
            title=""
            {...(end && !event.hideEndDate && { dateContent: [day(end)], timeContent: times.slice(-1) })}
            shouldHideInSharedImage={shouldHideInSharedImage}
          />
        </HStack>
      )}
      <Divider />
      <TicketDetailCardSection
        title={t('Location', { _context: 'Title for location section' })}
        locationContent={[getOrderResponseEventLocation(event, t)]}
        link={event.venueName !== '' && <MapLink event={event} />}
        shouldHideInSharedImage={shouldHideInSharedImage}
      />
    </VStack>
  );
}

function MapLink({ event }: { event: ClientEvent }) {
  const t = useT();
  return (
    <MapAppSelector latitude={event.latitude} longitude={event.longitude} venueName={event.venueName}>
      {({ onPress }) => (
        <LinkButton text={t('View map', { _context: 'Button text to view map' })} onPress={onPress} />
      )}
    </MapAppSelector>
  );
}

/**
 * Counts the attempt before the host is asked, so a refusal is counted too. Nothing waits for the
 * outcome, and the card doesn't change.
 */
function addToCalendar(event: ClientEvent) {
  trackEvent({ action: HEAP_EVENTS.ADD_TO_CALENDAR_ATTEMPT });
  fireAndForget('addToCalendar', () => new Calendar().schedule(calendarEventRecord(event)));
}
