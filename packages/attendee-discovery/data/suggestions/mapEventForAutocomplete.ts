/*
 * Turns an autocomplete completion into the event model used across Discover. Absent texts become
 * empty and absent flags false, while the start is combined from its date, time and time zone. The
 * bookmark state comes from the caller, because the completion doesn't carry one.
 */
import { formatDateAndTimeToUtc } from 'attendee-common';
import type { DiscoveryEvent } from '../../events/model/DiscoveryEvent';
import { isExternalTicketing } from '../../events/model/mapEvent';
import type { AutocompleteEvent } from './readAutocompleteResponse';

/** Just enough of an event to open it. */
export function mapEventForAutocomplete(event: AutocompleteEvent, isBookmarked: boolean): DiscoveryEvent {
  return {
    eventId: event.id,
    id: { organicId: event.id },
    name: event.name ?? '',
    startDate: formatDateAndTimeToUtc(event.start_date, event.start_time, event.timezone),
    startTimezone: event.timezone,
    isOnline: event.is_online_event ?? false,
    venue: event.primary_venue,
    numChildren: event.num_children,
    isBookmarked,
    isFree: event.is_free ?? false,
    isExternalTicketing: isExternalTicketing(event.tickets_by),
    ticketsUrl: event.tickets_url ?? '',
  };
}
